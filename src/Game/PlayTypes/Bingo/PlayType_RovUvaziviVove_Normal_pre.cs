using System.Numerics;
using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;
using Game.Framework.Reels.Layouts;

namespace Game.PlayTypes.Bingo;

/// <summary>A bingo card beside the reels, one for each bet: balls that land on the reels mark the same cell on it.</summary>
public partial class PlayType_RovUvaziviVove_Normal_pre : ShowPlayType
{
    const int _freeIndex = 12, Side = 5;
    const float BallSeconds = 0.9f, BallPause = 1.2f;
    const string LabelPath = "SlotFrameworkProject/Compoments/Labels/LabelWrap_RovUvaziviVove";

    public Template gridItem = null!, reelTip = null!, ball = null!;
    public Node girdParent = null!, lockLayer = null!, obj_eft_layer = null!, mask_content = null!;

    /// <summary>The way from one cell of the card to the next.</summary>
    public float gridStep;
    public Vector3 showDiamon_toPos = new(-16.1f, -0.4f, -10), showDiamon_toScale = Vector3.One, labelPlace = new(0, -58.64f, -50);

    readonly List<GridItem_RovUvaziviVove_pre> gridItems = [];

    /// <summary>By total bet. An entry of a card is its cell, its coins and perhaps a jackpot.</summary>
    readonly Dictionary<long, List<long[]>> _betRewordsMap = [];
    readonly Dictionary<long, List<int>> _betTipsMap = [];
    readonly List<Node> _panelLockTips = [];
    PlayType177Parse? _playType177Parse;
    SlotIcon? _lockWild;

    /// <summary>The card of a bet that hasn't been played: cells, and their coins in bets.</summary>
    Fields betInitData;

    public override void FirstShowCallBack() => slotView.Node.Position = showDiamon_toPos;

    public override void Layout()
    {
        (Model.SlotIconLabelPath, Style.SlotIconLabelScale, Model.defaultRetainCount) = (LabelPath, Vector3.One, 2);
        for (int cell = 0; cell < Side * Side; cell++)
            gridItems.Add(gridItem.CreateAt(girdParent, new Vector3(cell / Side - 2, cell % Side - 2, 0) * gridStep, $"Cell{cell}")
                .Get<GridItem_RovUvaziviVove_pre>()!);
        slotView.PanelMoveAndScale(showDiamon_toPos, showDiamon_toScale, 0.1f, InitCard);
    }

    void InitCard()
    {
        _lockWild = slotView.GetIconByIndex(_freeIndex)?.CloneIcon($"{NewSlotConst.IconType_11_Wild}", lockLayer, -23.63f);
        _lockWild?.Node.Name = "lockWild";
        betInitData = new(Machine.new_Filed1 ?? "", ',', "new_Filed1");
        foreach (Fields record in new Fields(Machine.new_Filed2 ?? "", '|', "new_Filed2").Each('=').Where(record => record.Count >= 3))
        {
            long bet = record.Long(0) * Model.curLineNum;
            _betRewordsMap[bet] = [.. record.Split(1).Each('~').Where(entry => entry.Count is 2 or 3).Select(entry => entry.Longs().ToArray())];
            _betTipsMap[bet] = record.Split(2).Ints();
        }
        _curBet = Model.totalBet;
        ChangeViewByBet();
    }

    protected override void ChangeViewByBet()
    {
        ResetGridStates();
        foreach (long[] entry in _betRewordsMap.GetValueOrDefault(_curBet)
            ?? betInitData.Each('-').Where(pair => pair.Has(1)).Select(pair => (long[])[pair.Long(0), pair.Long(1) * _curBet]))
            UpdateOneGridShow(entry);
        ShowTips();
    }

    void ResetGridStates()
    {
        gridItems.ForEach(cell => cell.ResetState());
        gridItems[_freeIndex].ShowStateByType(GridItem_RovUvaziviVove_Type.Free);
        mask_content.SetActive(false);
    }

    GridItem_RovUvaziviVove_pre? Cell(long index) => gridItems.ElementAtOrDefault((int)index);

    void UpdateOneGridShow(params long[] entry) => Cell(entry[0])?.ShowStateByType(GridItem_RovUvaziviVove_Type.Reword,
        entry[1] >= 1 ? BingoPrize.Text(entry[1]) : "", entry.ElementAtOrDefault(2), _curBet > 0 && entry[1] / _curBet > 19);

    /// <summary>The cells that would make a bingo, on the card and on the reels.</summary>
    void ShowTips()
    {
        CleanLockTips();
        foreach (int cell in (_betTipsMap.GetValueOrDefault(_curBet) ?? []).Where(cell => Cell(cell) != null))
        {
            _panelLockTips.Add(reelTip.CreateAt(lockLayer, slotView.CellPlace(cell, lockLayer, -50)));
            gridItems[cell].ShowStateByType(GridItem_RovUvaziviVove_Type.Tips);
        }
    }

    void CleanLockTips()
    {
        Clear(_panelLockTips);
        gridItems.ForEach(cell => cell.HidePosTips());
    }

    public override float StartResetExtendCallBackStart()
    {
        checkReworded = false;
        _lockWild?.Reset();
        return 0;
    }

    public override float ShowResultPre()
    {
        _playType177Parse = Result?.Play<PlayType177Parse>();
        return 0;
    }

    public override void OnePreStopCallBack(int colIndex)
    {
        foreach ((int slot, SlotIcon icon) in slotView.Cells(colIndex))
            if (_playType177Parse?.GetBonusInfoBySlotIndex(slot) is [.., long prize])
                PrizeAtBet.Follow(Write(icon, BingoPrize.Text(prize)), prize, BingoPrize.Text);
    }

    Node? Write(SlotIcon icon, string text) => icon.ShowSimpleLabel(text, LabelPath, false, false, Vector3.One, labelPlace, Color.White);

    public override void OneStopCallBack(int colIndex)
    {
        foreach ((int slot, _) in slotView.Cells(colIndex))
            if (_playType177Parse?.GetBonusInfoBySlotIndex(slot) != null)
                Sound("newRewordIconClip");
    }

    public override float AllStopCallBackExtendStart()
    {
        if (_playType177Parse is not { } bingo)
            return 0;
        List<long[]> card = _betRewordsMap[_curBet] = bingo.bingoBonusInfos ?? [];
        _betTipsMap[_curBet] = bingo.tipsIndex ?? [];
        float seconds = 0;
        foreach (long[] entry in (bingo.bonusInfos ?? []).SelectMany(landed => card.Where(entry => entry[0] == landed[0] && Cell(entry[0]) != null)))
        {
            After(seconds, () => Mark(slotView.CellPlace((int)entry[0], obj_eft_layer, -150), entry));
            seconds += BallPause;
        }
        return seconds;
    }

    /// <summary>A ball flies to its cell of the card.</summary>
    void Mark(Vector3 from, params long[] entry) => Shoot(from, gridItems[(int)entry[0]].Node, () => UpdateOneGridShow(entry));

    void Shoot(Vector3 from, Node target, Action? arrived = null)
    {
        Node shot = ball.CreateAt(obj_eft_layer, from);
        FunctionUtil.PlaySound("ballFlyClip", BallSeconds, needStopPreClip: false);
        Sound("ShotClip");
        shot.MoveTo(target.PlaceIn(obj_eft_layer, from.Z), BallSeconds, Ease.InOutQuad, () =>
        {
            arrived?.Invoke();
            shot.Burst(0.5f);
        });
    }

    public override float HandlerInBridgeFlow_EventType_One()
    {
        if (Model.CheckIconColIndexInRewordIcon(_freeIndex))
            _lockWild?.PlayIconAni(AnimType.WildAnim, isFollow: true);
        return 0;
    }

    public override float HandlerInBridgeFlow_EventType_Three()
    {
        ShowTips();
        return 0;
    }

    public override void ResetToFreespinPreViewCallBack()
    {
        foreach (SlotIcon icon in slotView.slotColumns.SelectMany(column => column.GetResultIcon()).Where(icon => icon.simpleLabelValue != ""))
            Write(icon, icon.simpleLabelValue);
    }
}
