using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Reels;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Diamonds;

/// <summary>In free spins every wild flies into a panel as a diamond. On the last one they all fall back onto the reels as wilds.</summary>
public class PlayType_rizozozevovo_iconcollect_pre : ReelPlayType
{
    const int Wild = NewSlotConst.IconType_11_Wild;
    const float FlyTime = 0.9f, RainTime = 3.1f, FallStep = 1.3f;

    /// <summary>The places of the panel, in the order in which they are filled.</summary>
    public CollectItem_pre[] diamons = [];

    public Template? diamonRainEft;

    /// <summary>A diamond over a cell, and in its place.</summary>
    public Vector3 diamonBigScale = new(3.8f), diamonSamllScale = Vector3.One;

    /// <summary>Where the reels stand under the panel, and without it.</summary>
    public Vector3 showDiamon_toPos = new(0, -25, -10), showDiamon_toScale = new(0.85f), hideDiamon_toPos = new(0, 30, -10), hideDiamon_toScale = Vector3.One;

    /// <summary>What is seen of the panel.</summary>
    public Node bg = null!;

    readonly List<CollectItem_pre> collectDiamons = [];
    readonly List<int> needChangeIconIndexs = [];
    Vector3[] diamonsOriginPos = [];
    bool isShowingDiamonPanel;

    static bool IsLast => NewSlotCtrl.IsInFreeSpin && NewSlotCtrl.IsLastFreeSpin;

    public override float InitExtendStart()
    {
        diamonsOriginPos = [.. diamons.Select(diamond => diamond.Node.Position)];
        HideAllDiamons();
        isShowingDiamonPanel = NewSlotCtrl.IsInFreeSpin;
        (slotView.Node.Position, slotView.Node.Scale) = isShowingDiamonPanel ? (showDiamon_toPos, showDiamon_toScale) : (hideDiamon_toPos, hideDiamon_toScale);
        slotView.UpdateGrigPos();
        bg.SetActive(isShowingDiamonPanel);
        for (int i = 0; isShowingDiamonPanel && i < Machine.New_HadCollectDiamonsCount; i++)
            TakeEmptyDiamon();
        return 0;
    }

    void HideAllDiamons()
    {
        Array.ForEach(diamons, diamond => diamond.Hide());
        collectDiamons.Clear();
    }

    /// <summary>Shows a diamond in the next place; null when all are taken.</summary>
    CollectItem_pre? TakeEmptyDiamon()
    {
        if (diamons.ElementAtOrDefault(collectDiamons.Count) is not { } diamond)
            return null;
        diamond.Show();
        diamond.Reset();
        diamond.HideChangeEft();
        collectDiamons.Add(diamond);
        return diamond;
    }

    public override float HandlerInBridgeFlow_EventType_Three() =>
        FreeSpins.IsEnterFreespin && !isShowingDiamonPanel ? ShowDiamonPanel()
        : FreeSpins.IsOuterFreespin && isShowingDiamonPanel ? HideDiamonPanel() : 0;

    float ShowDiamonPanel()
    {
        bg.SetActive(isShowingDiamonPanel = true);
        slotView.PanelMoveAndScale(showDiamon_toPos, showDiamon_toScale, twDuration);
        return twDuration + 0.02f;
    }

    float HideDiamonPanel()
    {
        HideAllDiamons();
        isShowingDiamonPanel = false;
        Vector3 home = bg.Position, away = bg.Beside(Edges.Top, home + new Vector3(0, 200, 0));
        slotView.PanelMoveAndScale(hideDiamon_toPos, hideDiamon_toScale, twDuration, () => bg.MoveTo(away, 0.3f, end: () =>
        {
            bg.Position = home;
            bg.SetActive(isShowingDiamonPanel);
        }));
        return twDuration + 0.02f;
    }

    public override float StartResetExtendCallBackStart()
    {
        needChangeIconIndexs.Clear();
        return 0;
    }

    public override float AllStopCallBackExtendFinal()
    {
        if (!FreeSpins.IsInFreespin)
            return 0;
        if (IsLast)
            collectDiamons.Take(needChangeIconIndexs.Count).ToList().ForEach(diamond => diamond.PlayIconAni(Wild));
        else
            foreach (SlotIcon icon in slotView.slotColumns.SelectMany(column => column.GetResultIcon()).Where(icon => icon.GetIconIndex() == Wild))
                SlotIconMoveScaleToDiamonPanel(icon);
        return 0;
    }

    void SlotIconMoveScaleToDiamonPanel(SlotIcon sloticon)
    {
        if (TakeEmptyDiamon() is not { } diamond)
            return;
        Vector3 home = diamond.Node.Parent!.ToWorld(diamonsOriginPos[collectDiamons.Count - 1]);
        diamond.Reset(sloticon.GlobalPosition with { Z = home.Z }, diamonBigScale);
        Fly(diamond, home, diamonSamllScale);
    }

    void Fly(CollectItem_pre diamond, Vector3 target, Vector3 scale)
    {
        diamond.MoveAndScaleTo(target with { Z = diamond.Node.WorldZ }, scale, FlyTime);
        Sound("MiniGameFly");
        After(FlyTime, SoundOfArrival);
    }

    /// <summary>Diamonds that arrive together make one sound.</summary>
    void SoundOfArrival() => Sound("MiniGameFlyComplete");

    /// <summary>The reels roll on until all diamonds have fallen.</summary>
    public override float ShowResultPre()
    {
        if (!IsLast || Result?.GetPlayByType(PlayType.Type_143_CollectFallDown)?.Sections is not { Count: > 1 } sections)
            return 0;
        needChangeIconIndexs.AddRange(sections.Split(1).Ints().Where(cell => Model.FindIconColIndex(cell) != null).Order());
        if (needChangeIconIndexs.Count == 0)
            return 0;

        diamonRainEft?.Create(Node).Destroy(RainTime);
        Sound("DiamondFallDownClip");
        foreach ((int turn, int cell) in needChangeIconIndexs.Index().Where(_ => collectDiamons.Count > 0))
            After(RainTime + turn * FallStep,
                () => DiamonMoveScaleToSlotPanel(collectDiamons[turn % collectDiamons.Count], slotView.GetGridPosByIndex_Global_Discard(cell)));
        return needChangeIconIndexs.Count * FallStep + RainTime + 0.5f;
    }

    void DiamonMoveScaleToSlotPanel(CollectItem_pre diamond, Vector3 targetPos)
    {
        diamond.Reset();
        Fly(diamond, targetPos, diamonBigScale);
        After(FlyTime, () =>
        {
            diamond.HideDiamon();
            diamond.ShowChangeEft();
            diamond.ChangeToIcon(Wild.ToString());
            diamond.IconScaleFromTo(Vector3.Zero, new(0.262f), 0.1f);
        });
        After(FlyTime + 1, diamond.HideChangeEft);
    }

    public override void OnePreStopCallBack(int colIndex)
    {
        if (colIndex == 0 && needChangeIconIndexs.Count > 0)
            After(0.04f, HurryReels);
        foreach (int cell in needChangeIconIndexs.Where(cell => Model.FindIconColIndex(cell)!.colIndex == colIndex))
            slotView.ChangeSlotIcon(cell, Wild);
    }

    void HurryReels()
    {
        for (int reel = 0; reel < Model.ColCount; reel++)
            slotView.UpdateColStopTimer(reel, 0.15f * (reel + 1));
    }
}
