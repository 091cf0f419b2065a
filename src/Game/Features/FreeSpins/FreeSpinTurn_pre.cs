namespace Game.Features.FreeSpins;

/// <summary>A wheel of free spins, and then five boxes. The server has chosen both; nothing goes on without the player.</summary>
public class FreeSpinTurn_pre : MachinePopup
{
    const int Sectors = 10, Boxes = 5;
    const float SectorAngle = 360f / Sectors;

    /// <summary>Seconds of the turn, and when it is fastest.</summary>
    public float m_dwRotateTime = 15, m_dCurveMid = 7;

    /// <summary>How flat the curve of its speed is.</summary>
    public float m_dCurveParam = 1;

    /// <summary>The whole turn, up to the middle of the first sector.</summary>
    public float m_dRotateAngle = 3600;

    /// <summary>Pauses after the turn and after the choice.</summary>
    public float m_EffTimeSound1 = 2, m_EffTimeSound2 = 7;

    public Node TurntableObj = null!, TurntablePre = null!, StartObj = null!, TurntableObjReSult = null!;
    public Sprite? TurnTableMain, TurnTableMainSpin, TurnTableMain2;
    public Node? TurntableEff;
    public List<Label> TurntableList = [];

    /// <summary>Each box: what a touch meets, its glow, its burst, the picture and the number in it.</summary>
    public List<Node> TurnTableResultBox = [], TurnTableResultAllEff = [], TurnTableResultAllBao = [];
    public List<Sprite> TurnTableResultAll2 = [];
    public List<Label> TurnTableResultLab = [];

    /// <summary>Titles of the boxes, and those of the boxes that weren't chosen.</summary>
    public List<Sprite> TurnTableResultAll = [];

    AudioSourceItem? m_wheelSound;
    float m_turned = -1;
    float m_all;

    protected override void OnStart()
    {
        base.OnStart();
        MachineArt.ShowInPopup(TurnTableMain, "TurntableBg");
        MachineArt.ShowInPopup(TurnTableMainSpin, "TurntableSpin");
        List<int> values = Slots.V_FreeSpinTurnTimes;
        for (int i = 0; i < TurntableList.Count && values.Count > 0; i++)
            TurntableList[i].Text = $"{values.ElementAtOrDefault(i % Boxes):n0}";
    }

    /// <summary>Does nothing: the popup ends with the choice.</summary>
    public override void OnClickClose() { }

    public void OnClickSpin()
    {
        if (m_turned >= 0)
            return;
        StartObj.SetActive(false);
        m_all = m_dRotateAngle + 180 - SectorAngle * Slots.V_FreeSpinTurnTime;
        m_turned = 0;
        m_wheelSound = MachineArt.Play("Wheel", loop: true);
    }

    protected override void OnFrame()
    {
        if (m_turned < 0 || m_turned > m_dwRotateTime)
            return;
        m_turned += World.Delta;
        if (m_turned <= m_dwRotateTime)
        {
            TurntablePre.Rotation = new(0, 0, -AngleAt(m_turned));
            return;
        }
        TurntableEff?.SetActive(true);
        m_wheelSound?.Stop();
        MachineArt.Play("WheelStop");
        Invoke(nameof(ShowBoxes), m_EffTimeSound1);
    }

    /// <summary>Slow, fast in the middle, and slow again.</summary>
    float AngleAt(float time)
    {
        float start = Curve(0);
        return m_all * (Curve(time) - start) / (Curve(m_dwRotateTime) - start);

        float Curve(float at) => MathF.Atan((at - m_dCurveMid) / m_dCurveParam);
    }

    void ShowBoxes()
    {
        TurntableObj.SetActive(false);
        MachineArt.ShowInPopup(TurnTableMain2, "TurnBg");
        for (int i = 0; i < TurnTableResultAll.Count; i++)
            MachineArt.ShowInPopup(TurnTableResultAll[i], $"TurnTitle{i + 1}");
        TurntableObjReSult.SetActive(true);
    }

    public void OnClick1() => Pick(0);

    public void OnClick2() => Pick(1);

    public void OnClick3() => Pick(2);

    public void OnClick4() => Pick(3);

    public void OnClick5() => Pick(4);

    /// <summary>The chosen box holds what was won, the others show what else there was.</summary>
    void Pick(int box)
    {
        if (!Once())
            return;
        TurnTableResultBox.ForEach(static each => each.SetActive(false));
        TurnTableResultAllEff.ForEach(static each => each.SetActive(false));
        MachineArt.Play("BoxOpenClip");
        List<int> results = Slots.V_FreeSpinTurnReSult;
        TurnTableResultAllBao[box].SetActive(true);
        StartRoutine(Open(box, "TurnA", results.ElementAtOrDefault(0), 1));
        for (int other = 0, next = 1; other < Boxes; other++)
            if (other != box)
                StartRoutine(Open(other, "TurnB", results.ElementAtOrDefault(next++), 3));
        Invoke(nameof(Close), m_EffTimeSound2);
    }

    IEnumerator<Wait> Open(int box, string picture, int value, float delay)
    {
        yield return Wait.Seconds(delay);
        bool isOther = picture == "TurnB";
        if (isOther && TurnTableResultAll.Count == 2 * Boxes)
        {
            TurnTableResultAll[box].Node.SetActive(false);
            TurnTableResultAll[box + Boxes].Node.SetActive(true);
        }
        Node shown = TurnTableResultAll2[box].Node;
        shown.SetActive(true);
        if (!MachineArt.ShowInPopup(TurnTableResultAll2[box], picture + value))
        {
            TurnTableResultLab[box].Node.SetActive(true);
            TurnTableResultLab[box].Text = $"x{value}";
            if (isOther)
                TurnTableResultLab[box].Node.Parent!.Parent!.Alpha = 0.45f;      // with its chest
        }
        shown.Alpha = 0;
        shown.FadeTo(1, 0.5f);
    }
}
