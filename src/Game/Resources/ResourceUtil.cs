namespace Game.Resources;

/// <summary>Looks for an atlas's picture in an open module each time its object appears.</summary>
[Unused("atlases come and go with their packages")]
public class ResourceUtil : ViewBase
{
    /// <summary>The module's file.</summary>
    public string moduleName = "";

    public string PicName = "";
    public Atlas? PicMatwrial;

    protected override void OnEnable()
    {
        if (PicMatwrial != null && ModulesResManager.Instance.F_GetTextureInResPack(moduleName, PicName) is { } texture)
            PicMatwrial.Texture = texture;
    }
}
