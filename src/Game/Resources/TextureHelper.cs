namespace Game.Resources;

/// <summary>Gives an atlas its built-in picture while its object is there.</summary>
[Unused("atlases come and go with their packages")]
public class TextureHelper : ViewBase
{
    public Atlas? material;

    /// <summary>Path of the picture; empty is the one in the atlas's name.</summary>
    public string textPath = "";

    protected override void OnStart()
    {
        if (material is null)
            return;
        if (Assets.Texture(textPath == "" ? "_Prefabs/Textures/" + material.Name : textPath) is { } texture)
            material.Texture = texture;
    }

    protected override void OnDestroy()
    {
        material?.Texture = null;
    }
}
