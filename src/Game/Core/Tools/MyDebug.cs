namespace Game.Core.Tools;

/// <summary>Log lines that can be read on the screen, where a scene has room for them; a touch takes a line away.</summary>
public static class MyDebug
{
    public static bool isDebug = true;

    public static void Log(object info)
    {
        Engine.Log.Info(info.ToString() ?? "");
        if (isDebug && DebugManger.instance.OrNull() is { } lines)
            lines.MyDebug(info.ToString() ?? "");
    }

    public static void DestroyText(Node line) => line.Destroy();
}
