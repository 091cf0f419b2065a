using Game.Features;
using Game.Framework.Engine.Views;
using Game.Framework.Reels.Layouts;

namespace Game.Framework.Engine;

/// <summary>Runs a machine of the configurable framework: asks the server, and leads reels, model and play types through each spin.</summary>
public partial class NewSlotCtrl : Listening
{
    static readonly EM_GAMEEVENT[] s_events =
    [
        EM_GAMEEVENT.CanSpin3, EM_GAMEEVENT.SpinEnd, EM_GAMEEVENT.SpinStop, EM_GAMEEVENT.EndFreeSpin, EM_GAMEEVENT.slotsInfoChange,
        EM_GAMEEVENT.BetValueChange,
    ];

    /// <summary>Play types that follow the bet.</summary>
    static readonly (PlayTypeImplement playType, string method, object? value)[] s_betFollowers =
    [
        (PlayTypeImplement.PlayType_Zorovev_Collect, "CheckBet", null),
        (PlayTypeImplement.PlayType_zurevozarer_bonus, "UpdateAllJackPot", 1.1f),
        (PlayTypeImplement.PlayType_zezorividirer_collectwildpos, "UpdateByBetChange", null),
    ];

    /// <summary>How often play types have asked for an event.</summary>
    readonly Dictionary<EM_GAMEEVENT, int> _eventRefrenceMap = [];

    readonly Waits m_waits = new();

    /// <summary>Null, or destroyed, outside such a machine.</summary>
    public static NewSlotCtrl? Instance { get; private set; }

    public static ControlManager OldControlMgr => m_ControlMgr;

    static NewSlotModel Model => NewSlotModel.Instance;

    protected override void OnCreate()
    {
        Instance = this;
        LoadCfg();
        SetView();
        MachineArt.ShowSheet();     // free spins may have been left in their middle
        Hear(s_events);
    }

    void LoadCfg()
    {
        string name = Machine.name;
        Model.missonName = name.ToLowerInvariant();
        Model.InitCfg(Files.F_GetStringInResPack(name, "SlotsSet") ?? "<root/>");
        FreespinManager.Instance.FreeSpinStateInit();
        ModelDynamicDataReset();
    }

    /// <summary>Gives the model the bet and what the machine remembers.</summary>
    void ModelDynamicDataReset()
    {
        Slots.TakeFiveOfAKind();
        Model.curLineNum = Machine.OpenRule;
        Model.curSelMult = Slots.m_selMult * Slots.m_lineNum2;
        Model.curMissonId = Machine.Id;
        Model.totalBet = Model.curLineNum * Model.curSelMult;
        Model.LoadMissionData(Machine);
        KeepRespins();
    }

    /// <summary>While the machine has respins, the console plays them by itself and takes no stake.</summary>
    static void KeepRespins()
    {
        RespinManager respins = RespinManager.Instance;
        if (respins.CanRespin)
            (Machine.HasRezezoRespin, Machine.RespinSpinNumNow) = (true, respins.respinLeftTime);
        if (respins.IsOutterRespin)
            (Machine.HasRezezoRespin, Machine.RespinSpinNumNow) = (false, 0);
    }

    protected override void OnDestroy()
    {
        m_waits.End();
        _eventRefrenceMap.Clear();
        base.OnDestroy();
        CleanSubSlot();
        if (Instance == this)
            Instance = null;
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId is EM_GAMEEVENT.EndFreeSpin or EM_GAMEEVENT.CanSpin3)
            MachineArt.ShowSheet();
        switch (EventId)
        {
            case EM_GAMEEVENT.slotsInfoChange:
                foreach ((PlayTypeImplement playType, string method, object? value) in s_betFollowers)
                    GetPlayTypeObj(playType)?.Send(method, value);
                break;
            case EM_GAMEEVENT.EndFreeSpin when Model.playType == PlayTypeView.ZoduRuzoView && FreeSpinCurTime != 1:
                newSlotView.Node.Send("ChangeDawn");
                break;
            case EM_GAMEEVENT.SpinStop:
                newSlotView.QuickStop();
                break;
        }
        _curPlayTypeBaseView.OrNull()?.HandleEventMsg(EventId, Parameter1, Parameter2);
    }

    /// <summary>Hears an event for a play type.</summary>
    public void AddEvent(EM_GAMEEVENT eventId)
    {
        Hear(eventId);
        _eventRefrenceMap[eventId] = _eventRefrenceMap.GetValueOrDefault(eventId) + 1;
    }

    /// <summary>A play type needs an event no more. The machine's own events are heard all the same.</summary>
    public void RemoveEvent(EM_GAMEEVENT eventId)
    {
        if (_eventRefrenceMap.TryGetValue(eventId, out int count) && (_eventRefrenceMap[eventId] = count - 1) < 1 && !s_events.Contains(eventId))
            m_ControlMgr.m_EventMgr.UnregisterEvent(eventId, this);
    }

    public PlayTypeBase? GetPlayType(PlayTypeImplement playTypeImplement) =>
        (newSlotView as PlayTypeBaseView)?.GetPlayType(playTypeImplement);

    public Node? GetPlayTypeObj(PlayTypeImplement playTypeImplement) => GetPlayType(playTypeImplement)?.Node;

    /// <summary>The play type of a class, if the machine has it.</summary>
    public T? GetPlayType<T>() where T : PlayTypeBase => (newSlotView as PlayTypeBaseView)?.GetPlayTypes().OfType<T>().FirstOrDefault().OrNull();

    public static void Notice_RespinStateChange(bool isInRespin) => Send(EM_GAMEEVENT.New_RespinState_Change, isInRespin.ToString());

    public static void Notice_RespinStart() => Send(EM_GAMEEVENT.New_StartRespin);
}
