/*
 * Gives ReelPanelAdapter its exceptions by machine name: those that CheckSkipLimit picks out, and
 * those with a scale or height of their own.
 */
namespace Game.Framework.Engine.Adapters;

/// <summary>Fits panels of the configurable framework.</summary>
public class NewFrameworkViewAdapter_H : ReelPanelAdapter
{
    protected override bool CheckSkipLimit(string machine) => machine is "zazozizazu" or "rizozozevovo" or "zazozizazu2"
        or "zezuriduvazevuri2" or "zerudavurur2" or "vazidizorudovir" or "virizoriviza";

    /// <summary>
    /// Null means no own value: "zezorividirer" has scale 0.97 but no y.
    /// </summary>
    protected override (float? scale, float? y) Special(string machine) => machine switch
    {
        "rozevadavez" => (0.92f, -3.97f),
        "zezorividirer" => (0.97f, null),
        "ruvedudedevuda" => (1.08f, -5.33f),
        "revadizezeror" => (1.05f, -5.08f),
        "ruzedevezav" => (1.02f, -18.11f),
        "dovorurara" => (0.975f, -8),
        "vivodorid" => (0.97f, 8.6f),
        _ => (null, null),
    };
}
