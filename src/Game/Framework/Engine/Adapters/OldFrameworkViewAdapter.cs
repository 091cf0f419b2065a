/*
 * Answers ReelPanelAdapter's two questions about a machine from fixed lists of names, and holds no
 * state.
 */
namespace Game.Framework.Engine.Adapters;

/// <summary>Fits panels of the classic framework.</summary>
public class OldFrameworkViewAdapter : ReelPanelAdapter
{
    /// <summary>
    /// None of these four has an entry in Special, so they get no own scale or height there.
    /// </summary>
    protected override bool CheckSkipLimit(string machine) => machine is "zazozizazu" or "zazozizazu2" or "dudozirud" or "ruzerizav";

    /// <summary>
    /// Names are compared whole, so a numbered machine needs its own entry: "direzizovuvezuvo"
    /// gives 0.9 and 4.41, "direzizovuvezuvo2" gives 0.93 and 11.05. An unlisted name gives null
    /// for both, and many listed ones set the scale only.
    /// </summary>
    protected override (float? scale, float? y) Special(string machine) => machine switch
    {
        "zazovade2" => (0.9f, 3.07f),
        "dedizoridi2" => (0.94f, -9.12f),
        "ririreravavev2" or "vozididi" => (0.95f, null),
        "zazurivedida" or "zovevururera" or "zuvadidedovo" or "vizirivizuzor" => (0.98f, null),
        "rozovideziri3" => (0.95f, 2.96f),
        "rudevuravora" => (0.97f, null),
        "vizuruzozuve" or "rodazedezedeveru" => (0.98f, null),
        "dedazavizezer" => (0.95f, null),
        "zavezodarozovor" => (0.94f, null),
        "zavizudiduro" => (0.98f, 4.64f),
        "rorezivadiraz" => (0.9f, 4.41f),
        "rivaduvedure" => (0.96f, null),
        "vedivovadaru2" => (0.98f, null),
        "raziziverad" => (0.985f, null),
        "rododirudi2" or "rurududiredive" => (0.98f, null),
        "zavudariroruvud3" => (0.94f, -12.8f),
        "dedozevezeva" => (0.95f, null),
        "direzizovuvezuvo" or "zevavoridurer" or "riraruzozed" => (0.9f, 4.41f),
        "dovidodivoveri" => (0.89f, null),
        "direzizovuvezuvo2" or "zevavoridurer2" or "riraruzozed2" or "rorezivadiraz2" => (0.93f, 11.05f),
        _ => (null, null),
    };
}
