namespace Game.Resources.ABFW;

/// <summary>Where packages that depend on each other are built to and read from.</summary>
public static class PathTools
{
    public const string AB_RESOURCES = "AB_Res";

    /// <summary>The folder of what packages are made of.</summary>
    public static string GetABResourcesPath() => $"{GetPlatfromPath()}/{AB_RESOURCES}";

    public static string GetPlatfromPath() => World.Current.BuiltInFolder;

    /// <summary>One build serves every desktop.</summary>
    public static string GetPlatfromName() => "";

    public static string GetABOutPath() => $"{GetPlatfromPath()}/{GetPlatfromName()}";

    public static string GetWWWPath() => GetABOutPath();
}
