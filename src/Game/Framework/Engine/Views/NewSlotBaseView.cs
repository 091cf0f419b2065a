using System.Numerics;
using Game.Framework.Engine.Adapters;
using Game.Framework.Reels;
using Game.Framework.Reels.Layouts;
using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.Views;

/// <summary>
/// A panel of reels and one spin on it. The classes below add to it layer by layer: <see cref="NewSlotView"/> shows wins and finds
/// symbols, <see cref="NewSlotCfgView"/> does so as the machine is configured, <see cref="NewSlotFlowView"/> cuts every hook into
/// steps that can take their time, and <see cref="PlayTypeBaseView"/> hands them to the machine's play types.
/// </summary>
public abstract partial class NewSlotBaseView : Component
{
    const string ColumnTemplate = "SlotFrameworkProject/Compoments/SlotColumn";

    /// <summary>False on a further panel of the machine.</summary>
    public bool isMainSlot = true;

    /// <summary>A play type wants a further panel to act like the main one.</summary>
    public bool ignorMainSlotFilter;

    /// <summary>The frame around the reels.</summary>
    public Sprite? newSlotPanel;

    /// <summary>A column beside the others; only templates have one.</summary>
    [Unused("for templates; none needs it now")]
    public SlotColumn? specialColumn;

    /// <summary>The columns from left to right.</summary>
    public readonly List<SlotColumn> slotColumns = [];

    public Node? playTypeParent, columnsParent, eftLayerParent;

    /// <summary>The configuration of a further panel.</summary>
    public SubSlotConfigVo? subSlotCfg;

    /// <summary>The last win in bets.</summary>
    public long winRate;

    /// <summary>Symbols that this spin has changed.</summary>
    readonly List<SlotIcon> needResetIcons = [];

    readonly Waits m_waits = new();
    Sprite? _newSlotBg;
    bool isInited;

    protected static NewSlotModel Model => NewSlotModel.Instance;

    protected static SpinResultData? Result => NewSlotModel.Instance.spinResult;

    /// <summary>Wins, landings and suspense are shown here.</summary>
    public bool IsMainSlot => isMainSlot || ignorMainSlotFilter;

    /// <summary>The picture behind the whole machine.</summary>
    public Sprite? newSlotBg => _newSlotBg ??= NewSlotPlayTypeCtrl.Instance.OrNull()?.BackgroundTrans.OrNull()?.Get<Sprite>();

    /// <summary>Puts the kind of view on a node that a machine's configuration names, unless its template has one already.</summary>
    public static NewSlotBaseView AddTo(Node node, PlayTypeView kind)
    {
        if (node.Get<NewSlotBaseView>() is { } view)
            return view;
        if (ComponentTypes.Find(kind.ToString()) is { } type)
            return (NewSlotBaseView)node.Add(type);
        Log.Error($"There is no view {kind}");
        return node.Add<PlayBaseView>();
    }

    protected override void OnCreate()
    {
        columnsParent = Node.Find("Slot/Columns");
        eftLayerParent = Node.Find("Slot/Efts");
        newSlotPanel ??= Node.Find<Sprite>("Slot/SlotPanel");
        playTypeParent = Node.Find("Playtypes");
    }

    /// <summary>The machine greets, but not again when a further panel comes in the middle of a feature.</summary>
    protected override void OnStart()
    {
        if (isMainSlot)
            After(1.5f, () => NewSlotCtrl.PlaySound("enterMissionSayClip", needStopPreClip: false));
    }

    protected override void OnDestroy()
    {
        m_waits.End();
        DoDestroy();
    }

    /// <summary>Goes on after some seconds, at once after none, and not at all when the view is gone by then.</summary>
    protected int After(float seconds, TimerUtil.TimerComplete step) => m_waits.After(seconds, step);

    private protected Pipeline Steps(params Func<float>[] steps) => new(m_waits, steps);

    public void Init()
    {
        if (isInited)
            return;
        isInited = true;
        CreateColumns((subSlotCfg is null ? Model.colunmsConfig : subSlotCfg.colunmsConfig)?.colunms ?? []);
        PlayTypeDefine();
        PlayTypeImplement();
        After(0.06f, InitExtend);
        World.KeepPicture(0.1f);        // the play types put their things in place
    }

    void CreateColumns(List<ColunmConfig> columns)
    {
        foreach (ColunmConfig config in columns)
        {
            if (Templates.Create(ColumnTemplate, columnsParent) is not { } node)
                return;
            node.Name = "Col_" + config.index;
            node.Position = new(config.x, config.y, -(slotColumns.Count + 1)); // later ones in front
            if (node.Get<SlotColumn>() is not { } column)
                continue;
            column.Init(config, null, RollStopAnchor.None);
            slotColumns.Add(column);
        }
    }

    /// <summary>Makes a further panel of the machine; null without a template.</summary>
    public static NewSlotBaseView? CreateSubSlot(SubSlotConfigVo config, out PlayTypeBaseView? host)
    {
        host = null;
        if (Templates.Create("SlotFrameworkProject/SubSlot/SlotMain_" + config.play, NewSlotCtrl.Instance!.slotParent) is not { } node)
            return null;
        node.Name = config.name;
        node.Position = Vector3.Zero;
        NewSlotBaseView view = AddTo(node, config.playType);
        view.InitBySubSlotCfg(config);
        host = view as PlayTypeBaseView;
        return view;
    }

    public void InitBySubSlotCfg(SubSlotConfigVo config) => (subSlotCfg, isMainSlot) = (config, false);

    /// <summary>The machine stands in its scene.</summary>
    public void AddToStageCallBack() => FirstShowCallBack();

    public void SetColunmsShow(bool show) => columnsParent.OrNull()?.SetActive(show);

    public void SetEftLayerShow(bool show) => eftLayerParent.OrNull()?.SetActive(show);

    public virtual void FirstShowCallBack() { }

    /// <summary>Before the reels start.</summary>
    public virtual float StartPreCall() => 0;

    /// <summary>The result is there, the reels still roll.</summary>
    public virtual float ShowResultPre() => 0;

    /// <summary>Called when the last column has landed; returns the seconds that the spin's end waits.</summary>
    public virtual float AllStopPreCallBack() => NewSlotCtrl.FreeSpinCurTime == 1 ? 1.2f : 0;

    public virtual void OnePreStopCallBack(int colIndex) { }

    public virtual void OneStopCallBack(int colIndex) { }

    public virtual void OneStopSystemCallBack(int colIndex) { }

    public virtual void ColumnStartStopCallBack(int colIndex) { }

    public virtual void AllStopCallBackExtend() { }

    public virtual void PlayWinLineAmi() { }

    public virtual float PlayAllRewordIconAmi() => 0;

    /// <summary>Everything after the spin is done; the next one may begin.</summary>
    public virtual float New_BridgeFlowComplete() => 0;

    public virtual void PlayTypeDefine() { }

    public virtual void PlayTypeImplement() { }

    public virtual void InitExtend() { }

    public virtual void StartResetExtendCallBack() { }

    public virtual float CheckBeforeVoice() => 0;

    public virtual void ResetToFreespinPreViewCallBack() { }

    public virtual void DoDestroy() { }

    /// <summary>There is something to show at that moment. Asked also to know whether the player may skip, so it changes nothing.</summary>
    public virtual bool HasTurn(AfterSpin moment) => false;

    /// <summary>Begins it; returns the seconds until a popup that follows it, or null when nothing began.</summary>
    public virtual float? TakeTurn(AfterSpin moment) => null;

    public bool IsNeedHandlerInBridgeFlow_EventType_One { get; set; }
    public bool IsNeedHandlerInBridgeFlow_EventType_Two { get; set; }
    public bool IsNeedHandlerInBridgeFlow_EventType_Three { get; set; }

    // Besides, a view that sets a flag is called once in that stage, and calls the end when it is done.

    public virtual void HandlerInBridgeFlow_EventType_One() { }

    public virtual void HandlerInBridgeFlow_EventType_Two() { }

    public virtual void HandlerInBridgeFlow_EventType_Three() { }

    public virtual void HandlerInBridgeFlowEnd_EventType_One(float delay)
    {
        IsNeedHandlerInBridgeFlow_EventType_One = false;
        GoOnAfterSpin(delay);
    }

    public virtual void HandlerInBridgeFlowEnd_EventType_Two(float delay)
    {
        IsNeedHandlerInBridgeFlow_EventType_Two = false;
        GoOnAfterSpin(delay);
    }

    public virtual void HandlerInBridgeFlowEnd_EventType_Three(float delay)
    {
        IsNeedHandlerInBridgeFlow_EventType_Three = false;
        GoOnAfterSpin(delay);
    }

    static void GoOnAfterSpin(float delay) => Send(EM_GAMEEVENT.SpinEndRuleCheckAgain, delay.ToString());
}
