namespace Game.Resources.ABFW;

public static class ABDefine
{
    /// <summary>The text that lists, row by row, a package and those it depends on.</summary>
    public const string ASSETBUNDLE_MANIFEST = "AssetBundleManifest";
}
