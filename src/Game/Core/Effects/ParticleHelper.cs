namespace Game.Core.Effects;

/// <summary>Gives the particles of its object a picture from the package of the machine being played.</summary>
[Unused("for templates; none needs it now")]
public class ParticleHelper : ViewBase
{
    public string PicName = "";

    protected override void OnEnable() => Refresh();

    public void Refresh()
    {
        if (Machine is not { } machine || Node.Get<Particles>() is not { } particles
            || Files.F_GetTextureInResPack(machine.name, PicName, isCacha: false) is not { } texture)
            return;
        particles.Atlas = Atlas.OfWhole(PicName, texture);
        particles.Sprites = particles.Atlas.Sprites[0].Name;
    }
}
