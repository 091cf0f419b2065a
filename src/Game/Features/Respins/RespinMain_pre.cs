namespace Game.Features.Respins;

/// <summary>The show of a symbol that is held while the others spin again. It tells its owner of the end of the show, and then of its own.</summary>
public class RespinMain_pre : ViewBase
{
    const float Pause = 2;

    /// <summary>Frames of one pass, and passes.</summary>
    public int m_AnimMaxCount = 16, m_AnimAll = 2;

    /// <summary>The machine's picture of the frames, for other symbols than the best ones and wilds.</summary>
    public string m_Icon = "";

    /// <summary>Says where the frames lie in that picture.</summary>
    public Atlas? m_speedUpAtlas;

    public Sprite SpecAnimImg = null!;

    readonly AnimHandle m_SpeedUpAnim = new() { AnimPlaySpeed = 9 };
    Node? m_Father;

    public void Init(int icon, Node father)
    {
        m_Father = father;
        m_Icon = icon switch { 8 => "icon_8_Anim", 9 => "icon_9_Anim", 11 => "WildAnim", _ => m_Icon };
        if (MachineFrames.InitWildAnimRes(m_Icon, m_speedUpAtlas, optional: true) is { } frames)
            m_SpeedUpAnim.Load(SpecAnimImg, frames);
    }

    protected override void OnStart() => StartAdmin();

    /// <summary>Shows it once more, in a moment.</summary>
    public void StartAdmin() => Invoke(nameof(Play), Pause);

    void Play()
    {
        if (m_SpeedUpAnim.IsPlayingAnim)
            return;
        SpecAnimImg.Enabled = true;
        m_SpeedUpAnim.PlayPasses(m_AnimMaxCount, m_AnimAll, F_PlayAnimEnd);
    }

    protected override void OnFrame() => m_SpeedUpAnim.F_Update();

    void F_PlayAnimEnd()
    {
        SpecAnimImg.SpriteName = Slots.V_Respin == "2" ? m_AnimMaxCount.ToString() : "01";
        Invoke(nameof(TellEnd), Pause);
        m_Father?.Send("FirstEndRespin");
    }

    void TellEnd() => m_Father?.Send("EndRespin");
}
