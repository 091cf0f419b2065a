using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Blocks;

/// <summary>Respins in which prize symbols become blocks and grow together. After the last one the blocks show their prizes in turn.</summary>
public class PlayType_DoroviVirovod_Respin_pre : PrizePlayType
{
    const float MergeTime = 0.41f, CurtainFade = 0.5f;

    /// <summary>The count of respins, and its words for several, for one and for none.</summary>
    public Node tipsRoot = null!;
    public Label timeCount_Lb = null!;
    public Node respinTipsOneMore = null!, respinTipsOne = null!, respinTipsLast = null!;

    /// <summary>The layer in which the effects of blocks play.</summary>
    public Node layer200 = null!;

    public Template? column_prefab, guoDu_prefab;
    public float _appearAnimDuration = 1, CostTime_RespinDuodu = 5.1f;

    /// <summary>The blocks on the board, by their index.</summary>
    readonly Dictionary<int, DoroviVirovodColumn_pre> _rewordDic = [];

    /// <summary>Cells under a block, or about to be.</summary>
    readonly HashSet<int> _singleGridCombined = [];
    readonly List<SlotIcon> _hideIcons = [];
    PlayType159Parse? _playType159Parse;
    int _leftTime;
    bool HadCheckFinalReword;

    public override void Layout()
    {
        if (Machine.new_Filed2 is { Length: > 0 } saved)
            _playType159Parse = new(saved);
        if (!Respins.IsInRespin)
            return;
        Respins.ShowAlertWhenTriggerRespin = false;
        ShowBoard();
    }

    void ShowBoard()
    {
        if (!Model.HaveResult)      // the player has come back: the reels show anything
            ShowNoPrizes();
        UpdateTimeInfo(Respins.respinLeftTime);
        tipsRoot.SetActive(true);
        RefreshRewordSlots(0);
        ShowGray();
        Send(EM_GAMEEVENT.ReSpinNewBGM2, "false");
    }

    void UpdateTimeInfo(int left)
    {
        _leftTime = left;
        timeCount_Lb.Text = left > 0 ? left.ToString() : "";
        respinTipsOneMore.SetActive(left > 1);
        respinTipsOne.SetActive(left == 1);
        respinTipsLast.SetActive(left < 1);
    }

    public override float StartResetExtendCallBackStart()
    {
        HadCheckFinalReword = false;
        ResetHideIcons();
        if (Respins.CanRespin)
            UpdateTimeInfo(_leftTime - 1);
        return 0;
    }

    public override float ShowResultPre()
    {
        if (Result is { } result)
            _playType159Parse = result.Play<PlayType159Parse>();
        return 0;
    }

    public override void OneStopCallBack(int colIndex)
    {
        if (Respins.IsInRespin)
            HideCombinedSingleGrids(colIndex);
    }

    void HideCombinedSingleGrids(int colIndex)
    {
        foreach ((_, SlotIcon icon) in Landed(colIndex).Where(landed => landed.Icon.GetIconIndex() == PrizeSymbol && _singleGridCombined.Contains(landed.Cell)))
        {
            icon.Hide();
            _hideIcons.Add(icon);
        }
    }

    void ResetHideIcons()
    {
        _hideIcons.ForEach(icon => icon.Show());
        _hideIcons.Clear();
    }

    public override float AllStopCallBackExtendStart()
    {
        respinTipsLast.SetActive(false);
        if (!Respins.IsInRespin)
            return 0;
        int before = _singleGridCombined.Count;
        for (int column = 0; column < slotView.slotColumns.Count; column++)
            CheckRewordSlotAppear(column);
        return Respins.IsEnterRespin ? 0 : RefreshRewordSlots(_singleGridCombined.Count > before ? _appearAnimDuration : 0);
    }

    /// <summary>A new prize symbol becomes a block when it has landed.</summary>
    void CheckRewordSlotAppear(int colIndex)
    {
        foreach ((int cell, _) in Landed(colIndex).Where(landed => landed.Icon.GetIconIndex() == PrizeSymbol && !_singleGridCombined.Contains(landed.Cell)))
        {
            Cover(Model.FindIconColIndex(cell)!);
            After(_appearAnimDuration, () =>
            {
                GenarateRewordCombine(new($"1x1~{cell}~{cell}"));
                HideCombinedSingleGrids(colIndex);
            });
        }
    }

    void Cover(GridLocation cell)
    {
        _singleGridCombined.Add(Model.TramsfornIconColIndex(cell));
        Model.AddUnAppearAnimGrid(cell);
    }

    /// <summary>Makes the board what the server says; returns the seconds that takes.</summary>
    float RefreshRewordSlots(float delay)
    {
        if (_playType159Parse is not { } record)
            return 0;
        if (record.combineIndexs is not { Count: > 0 } merged)
        {
            CheckGenarate();
            return delay;
        }
        After(delay, () => Merge(merged));
        After(delay + MergeTime, CheckGenarate);
        return delay + MergeTime + 1;
    }

    void Merge(List<int> indexes)
    {
        if (indexes.Exists(_rewordDic.ContainsKey))
            Sound("FuseClip");
        foreach (int index in indexes)
            if (_rewordDic.Remove(index, out DoroviVirovodColumn_pre? block))
                block.PlayChangeEft(MergeTime, () => block.Node.Destroy());
    }

    void CheckGenarate()
    {
        int before = _rewordDic.Count;
        foreach (RewordCombineInfo info in (_playType159Parse?.rewordCombineInfos ?? []).OrderBy(info => info.rewordIndex))
            GenarateRewordCombine(info);
        if (_rewordDic.Count > before)
            Sound("CombineClip");
    }

    void GenarateRewordCombine(RewordCombineInfo info)
    {
        if (_rewordDic.ContainsKey(info.blockIndex))
            return;
        if (Model.FindIconColIndex(info.leftBottomIndex) is not { } corner || Model.FindIconColIndex(info.rightTopIndex) is null)
        {
            FunctionUtil.Log($" GenarateRewordCombine -> fail leftBottomIndex: {info.leftBottomIndex} rightTopIndex: {info.rightTopIndex}");
            return;
        }
        for (int cell = 0; cell < info.colCount * info.rowCount; cell++)
            Cover(new(corner.colIndex + cell / info.rowCount, corner.rowIndex + cell % info.rowCount));
        if (column_prefab?.Create(Node).Get<DoroviVirovodColumn_pre>() is not { } block)
            return;

        block.Node.Name = $"{info.leftBottomIndex}~{info.rowColInfo}~rewordSlot~{info.blockIndex}";
        block.Node.Position = ((Place(info.leftBottomIndex, Node) + Place(info.rightTopIndex, Node)) / 2) with { Z = -50 };
        block.Init_DoroviVirovodColumn(info, layer200);
        _rewordDic[info.blockIndex] = block;
    }

    public override bool HasTurn(AfterSpin moment) => moment == AfterSpin.FinalReward && Model.HaveResult && !HadCheckFinalReword && Respins.IsOutterRespin;

    public override float TakeTurn(AfterSpin moment)
    {
        CheckFinalRewordList();
        return 0;
    }

    public void CheckFinalRewordList()
    {
        HadCheckFinalReword = true;
        foreach (RewordCombineInfo info in _playType159Parse?.rewordCombineInfos ?? [])
            _rewordDic.GetValueOrDefault(info.blockIndex)?.Cfg = info;
        if (_rewordDic.Count > 0)
            PlayOneReword(new(_rewordDic.Values.OrderBy(block => block.Cfg.rewordIndex)));
        else
            GoOn();
    }

    static void PlayOneReword(Queue<DoroviVirovodColumn_pre> waiting)
    {
        if (waiting.TryDequeue(out DoroviVirovodColumn_pre? block))
            block.ShowReword(() => PlayOneReword(waiting));
        else
            GoOn(0.5f);
    }

    public override float HandlerInBridgeFlow_EventType_One() => Respins.IsEnterRespin ? 0 : HoldAndSpin.RestorePause;

    public override float HandlerInBridgeFlow_EventType_Three()
    {
        if (Respins.IsOutterRespin)
            return Play_Eft_RespinGuoDu(OuterRespin);
        if (Respins.IsInRespin && Model.HaveResult)
            CheckFullCovers();
        return Respins.IsEnterRespin ? Play_Eft_RespinGuoDu(ShowBoard) + 0.5f : 0;
    }

    float Play_Eft_RespinGuoDu(TimerUtil.TimerComplete end)
    {
        ScreenEffect.Play(guoDu_prefab, CostTime_RespinDuodu, "AudioFreeSpinAfterStart");
        After(CostTime_RespinDuodu - CurtainFade, end);
        return CostTime_RespinDuodu;
    }

    void OuterRespin()
    {
        Model.AddUnPlayAnimRewordIcon(NewSlotConst.IconType_11_Wild);
        Respins.RespinPressStartHadShow = false;
        ResetHideIcons();
        Model.ResetUnRollCols();
        Model.CleanUnAppearAnimGrid();
        Clear([.. _rewordDic.Values.Select(block => block.Node)]);
        _rewordDic.Clear();
        _singleGridCombined.Clear();
        tipsRoot.SetActive(false);
        HideGray();
        if (!FreeSpins.HaveNextFreeSpin)
            Send(EM_GAMEEVENT.FreespinChangBg, "MainBg");
        Send(EM_GAMEEVENT.RezezoReSpinEnd, "false");
    }
}
