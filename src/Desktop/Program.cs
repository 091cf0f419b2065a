using Desktop;
using Desktop.Audio;
using Desktop.X11;
using Engine;
using Engine.Content;
using Engine.Scripting;
using Game.Core;
using Game.Net;
using Raylib_cs;
using Server;

Options options;
ContentFolder content;
try
{
    options = Options.Read(args);
    if (Display.Problem() is { } problem)
        throw new IOException(problem);
    content = ContentFolder.Find();
}
catch (Exception error) when (error is FormatException or IOException)
{
    Console.Error.WriteLine(error is FormatException ? $"{error.Message}\n\n{Options.Usage}" : error.Message);
    return 2;
}

Log.Received += (text, trace, level) =>
{
    if (level != LogLevel.Info || options.Log)
        Console.Error.WriteLine(trace.Length == 0 ? text : $"{text}\n{trace}");
};

// a script begins as a new player and leaves the real one's progress alone
string? passing = options.Script != null && options.Data == null ? Directory.CreateTempSubdirectory("coral-crown-").FullName : null;
string data = options.Data ?? passing
    ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "coral-crown");

Raylib.SetTraceLogLevel(TraceLogLevel.None);
using Speakers? speakers = options.Mute ? null : Speakers.Open();
if (speakers is null && !options.Mute)
    Log.Warning("There is no sound card: the game plays silently.");

var world = new World
{
    DataFolder = Path.Combine(data, "game"),
    BuiltInFolder = content.Built,
    Settings = new Settings(Path.Combine(data, "settings.txt")),
};
world.Sounds.Output = speakers as IAudio ?? new Silence();
if (Package.Open(Path.Combine(content.Built, "base.ab")) is { } package)
    Assets.Add(package);

if (options.Server is null)
{
    var server = new GameServer(new() { Folder = Path.Combine(data, "server"), Packages = content.Built, Content = content.Written, Log = Log.Warning });
    WebCall.Client = new HttpClient(new LocalHandler(server));
}

using var window = new Window("Coral Crown Reels", world.ScreenSize, options.Size);
Startup.Begin(world, options.Scene ?? "Gallery");
var loop = new GameLoop(world, window, options.Fast);
int result = 0;
if (options.Script is null)
    while (loop.Running)
        loop.Step();
else
    result = PlayScript(options.Script);

world.Settings.Save();
if (passing != null)
    Directory.Delete(passing, recursive: true);
return result;

int PlayScript(string file)
{
    var script = new Script(new Pilot(world, () =>
    {
        if (!loop.Running)
            throw new OperationCanceledException();
        loop.Step();
    }));
    Startup.AddSteps(script);
    script.Steps["picture"] = ("FILE", words => loop.SavePicture(words[0]));
    try
    {
        script.Run(File.ReadLines(file));
        return 0;
    }
    catch (OperationCanceledException)
    {
        return 0;
    }
    catch (Exception error) when (error is PilotException or IOException)
    {
        Console.Error.WriteLine($"{file}: {error.Message}");
        return 1;
    }
}
