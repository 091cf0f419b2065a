namespace Game.Core;

public static class Platform
{
    public const string IOS_NAME = "iOS", ANDROID_NAME = "Android", WP8_NAME = "WP8", UTILS_JAVA_CLASS = "com.zt.Utils";

    public static string GetSystemTime() => World.Current.WallClock().ToString();
}
