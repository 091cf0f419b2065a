namespace Game.Resources;

/// <summary>What one feature module holds, for the views that it belongs to.</summary>
public partial class ModuleTextureHelper : ViewBase
{
    public Clip? GetAudioClip(string ResName) => null;
}
