namespace Game.Classic.Console;

/// <summary>The looks of the spin button, and who may be pressed when.</summary>
public partial class GameConsole_pre
{
    // the faces of the buttons
    const string m_CanSpin = "spinDown", m_SpinStop = "stopDown", m_CanAutoSpin = "autoDown";
    const string m_CanMaxBet = "maxbet";
    const string m_CanAdd = "add", m_NotAdd = "addNot";
    const string m_CanMin = "minus", m_NotMin = "minusNot";
    const string m_CanPlayTable = "PlayTable", m_NotPlayTable = "PlayTableGray";

    /// <summary>The big button's face. Its picture tells which look the button has.</summary>
    public Sprite SpinBG = null!;

    /// <summary>What lies on the face: to spin, not now, to stop, automatic spins.</summary>
    public Node SpinObj = null!, SpinNotObj = null!, StopObj = null!, AutoObj = null!;

    /// <summary>Marks automatic spins.</summary>
    public Label? AutoSpinNum;

    public Node MaxBetBox = null!;
    public TouchArea AddBox = null!, MinBox = null!, PaytableBtn = null!;
    public Sprite MaxBetBG = null!, AddBG = null!, MinBG = null!, PaytableBtnBg = null!;

    public TouchArea? BuyFristBox, BuyBox, PigBox, SettingBox, MissionBox;

    /// <summary>What leads out of play. It looks off while the machine plays by itself; in a single spin it would only flicker.</summary>
    public Node[] WaysOut = [];

    /// <summary>The button takes a press.</summary>
    public bool SpinBoxCanSpin = true;

    /// <summary>A spin, or what follows it, is under way: the controls are locked.</summary>
    public bool m_isSpinRoll;

    /// <summary>Some machines are played with one bet only.</summary>
    static bool IsBetFixed => Machine.isNew is 4 or 6;

    void ShowSpin(SpinLook look)
    {
        (SpinBG.SpriteName, Node shown) = look switch
        {
            SpinLook.Ready => (m_CanSpin, SpinObj),
            SpinLook.Locked => (m_CanSpin, SpinNotObj),
            SpinLook.Stop => (m_SpinStop, StopObj),
            _ => (m_CanAutoSpin, AutoObj),
        };
        ShowOnButton(shown);
        SetSpinBoxes(look is not (SpinLook.Locked or SpinLook.AutoEnding));
        if (look == SpinLook.Auto && AutoSpinNum != null)
            AutoSpinNum.Enabled = true;
    }

    void ShowOnButton(Node shown)
    {
        foreach (Node content in (Node[])[SpinObj, SpinNotObj, StopObj, AutoObj])
            content.SetActive(content == shown);
    }

    void SetSpinBoxes(bool canSpin)
    {
        SpinBoxCanSpin = canSpin;
        SpinBox2?.Enabled = canSpin;
        if (SpinBox3 != null)
            SpinBox3.Enabled = !canSpin;
    }

    /// <summary>Opens or locks everything, by <see cref="m_isSpinRoll"/>.</summary>
    public void ChangeBtnState()
    {
        bool ready = !m_isSpinRoll;
        ShowSpin(ready ? SpinLook.Ready : SpinLook.Locked);
        SetBetButtons(ready);
        ChangeBtnWithoutSpin(ready);
        if (!ready)
            return;
        LeaveFeatureBet();
        GameViewObj.V_CanSyncSpinR = true;
        if (World.Now - Take(ref m_earlyPress) < LongestWish)
            Invoke(nameof(SpinOn), 0);
    }

    /// <summary>Locks what may not be pressed behind a popup, or opens it again; the button keeps its look.</summary>
    public void ChangeBtnStateAfterPlayTable(bool canUse)
    {
        SetSpinBoxes(canUse);
        SetBetButtons(canUse);
    }

    /// <summary>The buttons that lead out of play.</summary>
    public void ChangeBtnWithoutSpin(bool canUse)
    {
        foreach (TouchArea? box in (TouchArea?[])[MissionBox, BuyFristBox, PigBox, BuyBox])
            box?.Enabled = canUse;
        if (SettingBox != null)
            SettingBox.Enabled = canUse || Phone.forceBackHomeEnable;
        SetJWJBg3 = !canUse;
        SetDoubleGameBtn(canUse);
        if (canUse)
            DimWaysOut(false);
    }

    void DimWaysOut(bool dimmed) => Array.ForEach(WaysOut, way => Widget.Dim(way, dimmed));

    void SetBetButtons(bool open)
    {
        PaytableBtn.Enabled = open;
        PaytableBtnBg.SpriteName = open ? m_CanPlayTable : m_NotPlayTable;
        open &= !IsBetFixed;
        MaxBetBox.SetActive(open);
        AddBox.Enabled = MinBox.Enabled = open;
        AddBG.SpriteName = open ? m_CanAdd : m_NotAdd;
        MinBG.SpriteName = open ? m_CanMin : m_NotMin;
        if (!open)
            return;
        MaxBetBG.SpriteName = m_CanMaxBet;
        CheckMaxBetTitle();
    }
}
