namespace Game.Classic.Console;

/// <summary>An effect on a spin button that waits for the player.</summary>
[Unused("for templates; none needs it now")]
public class WaitSpin_pre : Component
{
    public Template SpinEff = null!;

    Node? m_IconEff;

    public void F_StartPlay()
    {
        if (m_IconEff.Exists())
            return;
        m_IconEff = SpinEff.Create(Node);
        m_IconEff.Name = "SpinEff";
        m_IconEff.Position = new(7, 0, 0);
        m_IconEff.Scale = new(0.65f, 1, 1);
    }

    public void F_StopPlay()
    {
        m_IconEff?.Destroy();
        m_IconEff = null;
    }
}
