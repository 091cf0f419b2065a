using System.Numerics;
using Game.Core;

namespace Desktop;

/// <summary>What the player wrote behind the program's name.</summary>
sealed record Options
{
    /// <summary>What drivers draw at most, in pixels from side to side.</summary>
    const int LargestSide = 16384;

    /// <summary>All that need nothing from a scene before them.</summary>
    static readonly string[] s_firstScenes = ["UserLogin", "Scence", "FirstGuideScene", "Popups", "Gallery", "Gallery-s", "Reels", "Tools", "Servers"];

    public static string Usage => $"""
        --script FILE     play by itself, as the file says
        --fast            a script's game time passes as fast as the machine can
        --size WxH        size of the window
        --scene NAME      begin with this scene: {string.Join(", ", s_firstScenes)},
                          which chooses a server and switches for developers
        --server URL      play on another server than the built-in one
        --serve PORT      be such a server, without a window
        --key FILE        what purchases and logins are signed with, when several users of a computer share a server
        --edition N       play another edition: 300 is Brass Bell Reels, 900 Mirethvale Reel; all numbers are
                          {string.Join(", ", DBManager.Editions)}
        --data FOLDER     where the game keeps the player's progress
        --tester          the store can fail, and machines have a panel that plays their features at will; with --server
                          the panel is that server's option
        --mute            no sound
        --log             write the whole log to the terminal
        """;

    public string? Script { get; private set; }
    public bool Fast { get; private set; }
    public Vector2? Size { get; private set; }
    public string? Scene { get; private set; }
    public string? Server { get; private set; }
    public int? Serve { get; private set; }
    public string? Key { get; private set; }
    public string? Edition { get; private set; }
    public string? Data { get; private set; }
    public bool Tester { get; private set; }
    public bool Mute { get; private set; }
    public bool Log { get; private set; }
    public bool Help { get; private set; }

    /// <exception cref="FormatException">The message says what is wrong.</exception>
    public static Options Read(string[] words)
    {
        var options = new Options();
        for (int i = 0; i < words.Length; i++)
        {
            string name = words[i];
            string Value() => ++i < words.Length && words[i] != "" ? words[i] : throw new FormatException($"{name} needs a value");
            switch (name)
            {
                case "--script": options.Script = ReadFile(Value()); break;
                case "--fast": options.Fast = true; break;
                case "--size": options.Size = ReadSize(Value()); break;
                case "--scene": options.Scene = ReadScene(Value()); break;
                case "--server": options.Server = ReadAddress(Value()); break;
                case "--serve": options.Serve = ReadPort(Value()); break;
                case "--key": options.Key = Value(); break;
                case "--edition": options.Edition = ReadOneOf(DBManager.Editions, Value(), "edition"); break;
                case "--data": options.Data = Value(); break;
                case "--tester": options.Tester = true; break;
                case "--mute": options.Mute = true; break;
                case "--log": options.Log = true; break;
                case "--help": options.Help = true; break;
                default: throw new FormatException($"there is no option {name}");
            }
        }
        return options;
    }

    static string ReadFile(string name) => File.Exists(name) ? name : throw new FormatException($"there is no file {name}");

    public static string ReadScene(string name) => ReadOneOf(s_firstScenes, name, "scene to begin with");

    static string ReadOneOf(string[] all, string text, string kind) =>
        all.Contains(text) ? text : throw new FormatException($"{text} is no {kind}; there are {string.Join(", ", all)}");

    static string ReadAddress(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out Uri? address) && address.Scheme is "http" or "https"
            ? text : throw new FormatException($"{text} isn't an address like http://localhost:8080");

    static int ReadPort(string text) =>
        ushort.TryParse(text, out ushort port) && port > 0 ? port : throw new FormatException($"{text} isn't a port like 8080");

    public static Vector2 ReadSize(string text) =>
        text.Split('x') is [var width, var height] && int.TryParse(width, out int w) && int.TryParse(height, out int h)
            && w is > 0 and <= LargestSide && h is > 0 and <= LargestSide ? new(w, h) : throw new FormatException($"{text} isn't a size like 1280x720");
}
