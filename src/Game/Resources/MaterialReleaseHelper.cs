namespace Game.Resources;

/// <summary>Takes the picture of an atlas away together with its object.</summary>
[Unused("atlases come and go with their packages")]
public class MaterialReleaseHelper : ViewBase
{
    public Atlas? mat;

    protected override void OnDestroy()
    {
        if (mat.Exists())
            mat.Texture = null;
    }
}
