using Game.Features;

namespace Game.Classic.Reels;

/// <summary>Flashes once over a symbol that has just landed and counts for a feature, then goes.</summary>
public class firstSpeedUpAnim_pre : ViewBase
{
    const string Gold = "firstSpeedUpGold";

    /// <summary>Seconds before it shows: the reel has yet to land.</summary>
    public float m_DelayPlayAnimTime = 0.3f;

    public Atlas? m_speedUpAtlas, m_speedUpAtlas2;
    public Sprite SpecAnimImg = null!;

    readonly AnimHandle m_SpeedUpAnim = new();
    int m_AnimMaxCount = 7;
    float m_DelayPlayAnimGo;
    bool m_DelayPlayAnim;

    /// <summary>Takes the picture that suits the symbol in a cell.</summary>
    public void F_Init(int pos)
    {
        SetLength(Slots.V_FirstSpeedUpAnimNameNew != "" ? 12 : 8);
        int symbol = Slots.WILDAminSlotsIcon.ElementAtOrDefault(pos);
        string picture = symbol switch { 13 => "firstSpeedUp", 12 => "firstSpeedUp2", _ => $"icon_{symbol}_Anim" };
        Atlas? found = MachineFrames.InitWildAnimRes(picture, m_speedUpAtlas2, optional: true);
        if (found is null && symbol is 12 or 13)
        {
            picture = symbol == 13 ? "ScatterAnim" : "BonusAnim";
            found = MachineFrames.InitWildAnimRes(picture, m_speedUpAtlas2);
            SetLength(16);
        }
        if (found is null)
            return;
        if (Slots.V_FreeSpinIconName != "" && Slots.V_InFreeSpin)
            picture += "Free";
        m_SpeedUpAnim.Load(SpecAnimImg, MachineFrames.InitWildAnimRes(picture, m_speedUpAtlas));
        SpecAnimImg.Node.Position = DB.m_RewardConfig.F_GetPosByIconIndex(pos) with { Z = -10 };
        SpecAnimImg.Node.Scale = new(MachineFrames.SizeOf(symbol) / MachineFrames.SymbolSize);
    }

    /// <summary>Sets the pace, and the end just before the frames would begin anew.</summary>
    void SetLength(int framesPerSecond) => (m_SpeedUpAnim.AnimPlaySpeed, m_AnimMaxCount) = (framesPerSecond, framesPerSecond - 1);

    public void StartAnim(int PosNum)
    {
        if (Slots.WILDAminSlotsIcon.ElementAtOrDefault(PosNum) == 11)
            return;
        if (Slots.GoldSelectIcon.Contains(PosNum.ToString()))
            Change(Gold);
        else if (SpecAnimImg.Atlas?.Name == Gold)
            Change("firstSpeedUp");
        m_DelayPlayAnim = SpecAnimImg.Atlas != null;
    }

    void Change(string picture)
    {
        Atlas? frames = MachineFrames.InitWildAnimRes(picture, m_speedUpAtlas, optional: true)
            ?? MachineFrames.InitWildAnimRes(MachineFrames.NameOf(picture == Gold ? MachineFrames.GoldScatter : 13), m_speedUpAtlas);
        m_SpeedUpAnim.F_ReSet();
        SetLength(12);
        m_SpeedUpAnim.Load(SpecAnimImg, frames);
    }

    protected override void OnFrame()
    {
        if (m_DelayPlayAnim && (m_DelayPlayAnimGo += World.Delta) > m_DelayPlayAnimTime)
        {
            m_DelayPlayAnim = false;
            SpecAnimImg.Enabled = true;
            m_SpeedUpAnim.PlayPasses(m_AnimMaxCount, 1, () => Node.Destroy());
        }
        m_SpeedUpAnim.F_Update();
    }
}
