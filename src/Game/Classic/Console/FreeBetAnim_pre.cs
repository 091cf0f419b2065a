using Game.Features;

namespace Game.Classic.Console;

/// <summary>A symbol on the reels that comes to life once.</summary>
public class FreeBetAnim_pre : ViewBase
{
    public Sprite WildSpr = null!;

    /// <summary>How the frames lie in the machine's picture.</summary>
    public Atlas? WildAtlas;

    public int m_AnimMaxCount = 16;

    /// <summary>The symbol.</summary>
    public int m_index;

    readonly AnimHandle m_SpeedUpAnim = new() { AnimPlaySpeed = 8 };

    protected override void OnStart()
    {
        m_SpeedUpAnim.Load(WildSpr, MachineFrames.InitWildAnimRes(m_index == 8 ? "icon_8_Anim" : "icon_9_Anim", WildAtlas, optional: true));
        WildSpr.Size = new(256);
        m_SpeedUpAnim.PlayPasses(m_AnimMaxCount, 1, () => Node.Destroy());
    }

    protected override void OnFrame() => m_SpeedUpAnim.F_Update();
}
