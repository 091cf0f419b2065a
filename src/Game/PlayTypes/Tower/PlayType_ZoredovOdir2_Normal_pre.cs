using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;

namespace Game.PlayTypes.Tower;

/// <summary>Moons on the main reels: enough of them lead to a round on a board twice as high, whose rows open sooner at a high bet.</summary>
public class PlayType_ZoredovOdir2_Normal_pre : PrizePlayType
{
    /// <summary>Cells are counted as on the high board.</summary>
    const int Height = 8;

    /// <summary>How many moons open a row, and what tells the bet that needs fewer.</summary>
    public Label countObjGroup = null!;
    public JackpotLock unLockTips = null!;

    /// <summary>Shows when that number changes, and where.</summary>
    public Template? Eft_Pre_Cishu;
    public Node topBg = null!;

    bool m_isHighBet;

    static bool IsHighBet => Model.curSelMult >= Machine.New_UnLockBet;

    public override float InitExtendStart()
    {
        Style.SlotIconLabelScale = new(1.05f);
        RespinBoard.AwaitRound();
        GameRunManager.Instance.AddAppearIcons(19);
        GameRunManager.Instance.AddAppearIcons(PrizeSymbol);
        UpdateCountTipsObj();
        if (Respins.IsInRespin)
            After(0.1f, RespinBoard.Enter);
        return 0;
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? parameter1, string? parameter2)
    {
        if (eventId != EM_GAMEEVENT.slotsInfoChange || !IsInit)
            return;
        if (IsHighBet != m_isHighBet)
            Flash(Eft_Pre_Cishu, topBg, 1);
        UpdateCountTipsObj();
    }

    void UpdateCountTipsObj()
    {
        m_isHighBet = IsHighBet;
        countObjGroup.Text = m_isHighBet ? "4" : "5";
        unLockTips.ShowFor(Machine.New_UnLockBet);
    }

    public override void OnePreStopCallBack(int colIndex)
    {
        if (Result?.Play<PlayType153Parse>() is not { } record)
            return;
        foreach ((int row, SlotIcon icon) in slotView.GetColSpinReslut(colIndex).Index())
            if (colIndex * Height + row is var cell && record.CheckInLockIndex(cell))
                Write(icon, ReadPrize(record.GetLockReword(cell)));
    }

    public override void OneStopCallBack(int colIndex)
    {
        Anticipate(colIndex);
        PlayIconAppear(colIndex);
    }

    public override float HandlerInBridgeFlow_EventType_One()
    {
        if (!Respins.IsEnterRespin)
            return HoldAndSpin.RestorePause;
        ShowMoons();
        After(0.8f, ShowMoons);
        return 1.5f;
    }

    /// <summary>All that have won the round come alive together.</summary>
    void ShowMoons()
    {
        for (int column = 0; column < slotView.slotColumns.Count; column++)
            slotView.CheckIconAppear(column, playAnim: true);
    }

    public override float HandlerInBridgeFlow_EventType_Three()
    {
        if (!Respins.IsEnterRespin)
            return 0;
        After(0.1f, RespinBoard.Enter);
        return 11.8f;
    }
}
