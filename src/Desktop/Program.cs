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
    if (options.Help)
    {
        Console.WriteLine(Options.Usage);
        return 0;
    }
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
Raylib.SetTraceLogLevel(TraceLogLevel.None);

using var data = new DataFolder(options);
using Speakers? speakers = options.Mute ? null : Speakers.Open();
if (speakers is null && !options.Mute)
    Log.Warning("There is no sound card: the game plays silently.");

var world = new World { DataFolder = data.Game, BuiltInFolder = content.Built, Settings = new Settings(data.Settings) };
world.Sounds.Output = speakers as IAudio ?? new Silence();
if (Package.Open(Path.Combine(content.Built, "base.ab")) is { } package)
    Assets.Add(package);
if (options.Server is null)
    WebCall.Client = new HttpClient(new LocalHandler(new GameServer(new()
    {
        Folder = data.Server,
        Packages = content.Built,
        Content = content.Written,
        Log = Log.Warning,
    })));
StringInfoConfig.Edition = options.Edition;
string? scene = options.Scene ?? (Assets.Scene("UserLogin") is null ? "Gallery" : null);        // the gallery, until there is a login
Startup.Begin(world, scene, options.Server);

using var window = new Window("Coral Crown Reels", world.ScreenSize, options.Size);
if (Assets.Texture("Icon") is { } icon)
    Window.SetIcon(icon);
var loop = new GameLoop(world, window, options.Script != null, options.Fast);
int result = 0;
if (options.Script is { } file)
    result = PlayScript(file);
else
    while (loop.Running)
        loop.Step();
world.Settings.Save();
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
    }
    catch (OperationCanceledException)
    {
        // the player has closed the window
    }
    catch (Exception error) when (error is PilotException or IOException)
    {
        Console.Error.WriteLine($"{file}: {error.Message}");
        return 1;
    }
    return 0;
}
