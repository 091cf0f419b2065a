using System.Numerics;
using Game.Features;

namespace Game.Classic.SpinBonuses;

/// <summary>The spin bonus whose boxes fly out of a symbol in two waves; the player opens several.</summary>
public class SpinBonusNew_pre : SpinBonusGame
{
    /// <summary>Seconds before each wave and for each pick.</summary>
    const float m_waitMax = 1;

    public Sprite NoticeTitle = null!, SpinBonusMain = null!, SpecAnimImg = null!;
    public Label LifeText = null!, WinText = null!;

    int m_OpenTime;
    long m_GetGoldNum;

    int m_CanOpenTime => Math.Min(Slots.v_SpinBonusNum, Values.Count);

    protected override void ShowAlert(string Parameter)
    {
        if (MachineArt.ShowInPopup(NoticeTitle, "PickTitle"))
            NoticeTitle.Size = new(500, 60);
        if (MachineArt.ShowInPopup(Notice, "Pick"))
            Notice.Size = new(753, 376.5f);
        MachineArt.ShowInPopup(SpinBonusMain, "SpinBonusMain");
        SpinBonusMain.Node.Position = Point(new(Slots.V_SpinBonusMain, ',', "Main"));
        SpecAnimImg.Node.Position = Point(new(Slots.V_SpinBonusAnim, ',', "Anim"));
        SpecAnimImg.Atlas = MachineFrames.InitWildAnimRes("SpinBonusAnim", SpecAnimImg.Atlas, optional: true)
            ?? MachineFrames.InitWildAnimRes(Slots.V_SpinBonus, SpecAnimImg.Atlas);
    }

    static Vector3 Point(Fields point) => new(point.Float(0), point.Float(1), point.Float(2));

    protected override void OnStart()
    {
        PlayMusic(loop: true);
        ShowScore();
        StartRoutine(Deal());
    }

    void ShowScore() => (LifeText.Text, WinText.Text) = ($"{m_CanOpenTime - m_OpenTime}", $"{m_GetGoldNum:n0}");

    IEnumerator<Wait> Deal()
    {
        List<Vector3> places = [.. new Fields(Slots.V_SpinBonusBtn, '|', "Btn").Each(',').Select(Point)];
        for (int i = 0; i < Values.Count; i++)
        {
            if (i == 0 || i == Values.Count / 2)
                yield return Wait.Seconds(m_waitMax);
            CreateBox<SpinBonusBtnNew_pre>(SpecAnimImg.Node.Position with { Z = -3 })
                .FlyTo(places.ElementAtOrDefault(i), i == Values.Count - 1 ? StartWork : null);
        }
        if (Values.Count == 0)
            EndGame(0);
    }

    public void StartWork() => AllowPicks(true);

    public override void ClickSpinBonusBtn(int index) => StartRoutine(Pick(index));

    IEnumerator<Wait> Pick(int index)
    {
        long value = Open(index, m_OpenTime);
        yield return Wait.Seconds(m_waitMax);
        m_OpenTime++;
        m_GetGoldNum += value;
        ShowScore();
        if (m_OpenTime < m_CanOpenTime)
        {
            AllowPicks(true);
            yield break;
        }
        TurnOverOthers(m_OpenTime);
        yield return Wait.Seconds(3 * m_waitMax);
        EndGame(m_GetGoldNum);
    }
}
