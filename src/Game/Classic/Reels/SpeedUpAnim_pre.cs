using System.Numerics;
using Game.Features;

namespace Game.Classic.Reels;

/// <summary>Lies over a whole reel while it turns longer than the others because a feature may land there.</summary>
public class SpeedUpAnim_pre : ViewBase
{
    /// <summary>Before the symbols.</summary>
    const float Front = -20;

    /// <summary>Frames after which the animation begins anew.</summary>
    public int m_AnimMaxCount = 15;

    public Atlas? m_speedUpAtlas;
    public Sprite SpecAnimImg = null!;

    /// <summary>Show an effect in place of the machine's own frames.</summary>
    public bool m_IfPlayEff;

    /// <summary>The effects to choose from; the first is that of machines without anything of their own.</summary>
    public List<Template> SpeedEffList = [];

    readonly AnimHandle m_SpeedUpAnim = new() { AnimPlaySpeed = 15 };
    Node? tempEff;

    /// <param name="rowNum">The reel.</param>
    public void F_Init(int rowNum)
    {
        Vector3 cell = DB.m_RewardConfig.F_GetPosByIconIndex(Slots.V_AddIconEachRow[rowNum]);
        Atlas? frames = MachineFrames.InitWildAnimRes(Slots.V_SpeedUpAnimName, m_speedUpAtlas, optional: true);
        if (Slots.V_SpeedUpType != "" || frames is null)
            m_IfPlayEff = true;
        else
        {
            SpecAnimImg.Node.Position = new(cell.X, cell.Y + (int)((Slots.V_IconEachRow[rowNum] - 1) * 0.5f * Slots.V_RowPexW), Front);
            m_SpeedUpAnim.Load(SpecAnimImg, frames);
        }
        if (m_IfPlayEff)
            CreateEffect(Slots.V_SpeedUpType == "" ? 0 : int.Parse(Slots.V_SpeedUpType) - 1, cell.X, GetPlace(Slots.V_SlotPanel, rowNum));
    }

    void CreateEffect(int kind, float x, (float Y, float Height) place)
    {
        tempEff = SpeedEffList.ElementAtOrDefault(kind)?.Create(Node);
        if (tempEff is null)
            return;
        tempEff.Name = "SpeedEff";
        tempEff.Position = new(x, place.Y, Front);
        tempEff.Scale = new(1, place.Height, 1);
        tempEff.SetActive(false);
    }

    /// <summary>Where reels differ in height, the outer ones are shorter.</summary>
    static (float Y, float Height) GetPlace(EM_SlotPanelType panel, int reel) => panel != EM_SlotPanelType.ThreeFourFiveFourThree ? (0, 1)
        : reel switch { 0 or 4 => (20, 0.6f), 1 or 3 => (10, 0.8f), _ => (0, 1) };

    public void F_StartAnim()
    {
        if (m_IfPlayEff)
            tempEff?.SetActive(true);
        else if (!m_SpeedUpAnim.IsPlayingAnim)
        {
            SpecAnimImg.Enabled = true;
            m_SpeedUpAnim.PlayPasses(m_AnimMaxCount, int.MaxValue);
        }
    }

    public void F_StopAnim()
    {
        if (m_IfPlayEff)
        {
            tempEff?.SetActive(false);
            return;
        }
        SpecAnimImg.Enabled = false;
        m_SpeedUpAnim.F_StopPlayAnim();
    }

    protected override void OnFrame() => m_SpeedUpAnim.F_Update();
}
