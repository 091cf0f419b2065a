using System.Text.RegularExpressions;
using Content;

namespace Tests.Content;

/// <summary>
/// A sound that is missing is only silent, so nobody would notice: the names in code are looked up here, those in templates by the content
/// check.
/// </summary>
public sealed partial class SoundNameTests
{
    [Fact]
    public void Every_sound_that_code_names_exists()
    {
        string root = ContentCheckTests.Root;
        HashSet<string> sounds = new[] { "base.ab", "ms3/pearlpalace.ab" }.SelectMany(package => Archive.Read(Path.Combine(root, ".build/content", package)))
            .Where(entry => entry.Name.StartsWith("sound/")).Select(entry => Path.GetFileNameWithoutExtension(entry.Name)).ToHashSet();

        IEnumerable<string> missing = from file in Directory.GetFiles(Path.Combine(root, "src/Game"), "*.cs", SearchOption.AllDirectories)
                                      from Match call in PlayingCalls().Matches(File.ReadAllText(file))
                                      from Match name in Names().Matches(call.Value)
                                      where !sounds.Contains(Path.GetFileName(name.Groups[1].Value))
                                      select $"{Path.GetFileName(file)}: {name.Value}";

        Assert.None(missing);
    }

    [GeneratedRegex(@"(PlaySound|PlayModuleResSound|AudioClip|AudioClipInResPack|FindClip|MachineArt\.Play|MachineArt\.Clip)\([^;{]*?\)[;,.) ?]")]
    private static partial Regex PlayingCalls();

    /// <summary>What begins with a line is only the end of a name.</summary>
    [GeneratedRegex("(?<!\\$)\"([^\\W_][\\w/.-]+)\"")]
    private static partial Regex Names();
}
