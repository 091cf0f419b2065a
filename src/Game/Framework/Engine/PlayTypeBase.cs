using Game.Features;
using Game.Framework.Engine.Views;
using Game.Framework.Reels.Results;

namespace Game.Framework.Engine;

/// <summary>
/// One feature of a machine. Its template stands in the machine's configuration, and its hooks are called at the same points of every
/// spin. A hook that returns seconds holds the spin that long: the longest wait of all play types counts.
/// </summary>
public abstract class PlayTypeBase : Component
{
    /// <summary>The reels it plays on.</summary>
    public NewSlotFlowView slotView = null!;

    /// <summary>The three set-up hooks have been called.</summary>
    public bool IsInit;

    readonly Dictionary<EM_GAMEEVENT, Action<string?, string?>> _eventCallBackMap = [];
    readonly Waits m_waits = new();

    protected static NewSlotModel Model => NewSlotModel.Instance;
    protected static FreespinManager FreeSpins => FreespinManager.Instance;
    protected static RespinManager Respins => RespinManager.Instance;

    /// <summary>The last result; null while the reels roll without one.</summary>
    protected static SpinResultData? Result => NewSlotModel.Instance.spinResult;

    /// <summary>Calls back after some seconds, at once after none, and not at all when the machine was left by then.</summary>
    protected int After(float seconds, TimerUtil.TimerComplete callBack) => m_waits.After(seconds, callBack);

    public void Init()
    {
        slotView = (NewSlotFlowView)NewSlotCtrl.Instance!.newSlotView;
        Layout();
    }

    /// <summary>Called once, when the columns are there and the machine isn't shown yet.</summary>
    public virtual void Layout() { }

    /// <summary>The machine is on screen.</summary>
    public virtual void FirstShowCallBack() { }

    public virtual float InitExtendStart() => 0;

    public virtual float InitExtendMiddle() => 0;

    public virtual float InitExtendFinal() => 0;

    /// <summary>Before the reels start and the server is asked.</summary>
    public virtual float StartPreCall() => 0;

    /// <summary>The reels start: whatever the last spin has left goes.</summary>
    public virtual float StartResetExtendCallBackStart() => 0;

    public virtual float StartResetExtendCallBackMiddle() => 0;

    public virtual float StartResetExtendCallBackFinal() => 0;

    /// <summary>The result is there, and the reels still roll.</summary>
    public virtual float ShowResultPre() => 0;

    public virtual void FirstColStopCall() { }

    /// <summary>A column begins to stop.</summary>
    public virtual void OnePreStopCallBack(int colIndex) { }

    /// <summary>A column has landed.</summary>
    public virtual void OneStopCallBack(int colIndex) { }

    /// <summary>All columns have landed.</summary>
    public virtual float AllStopPreCallBack() => 0;

    public virtual float AllStopCallBackExtendStart() => 0;

    public virtual float AllStopCallBackExtendMiddle() => 0;

    public virtual float AllStopCallBackExtendFinal() => 0;

    /// <summary>After the spin: on the reels, before their wins are shown.</summary>
    public virtual float HandlerInBridgeFlow_EventType_One() => 0;

    /// <summary>After the win has been counted.</summary>
    public virtual float HandlerInBridgeFlow_EventType_Two() => 0;

    /// <summary>After all popups.</summary>
    public virtual float HandlerInBridgeFlow_EventType_Three() => 0;

    /// <summary>
    /// Has a show of its own at that moment after the spin. Asked also to know whether the player may skip, so it changes nothing.
    /// </summary>
    public virtual bool HasTurn(AfterSpin moment) => false;

    /// <summary>Begins that show, which then takes back what made it due, and ends with <see cref="GoOn"/>.</summary>
    /// <returns>Seconds until the popup, for a moment that a popup follows; it goes on itself.</returns>
    public virtual float TakeTurn(AfterSpin moment) => 0;

    /// <summary>Lets go on what follows the spin.</summary>
    protected static void GoOn(float seconds = 0) => Send(EM_GAMEEVENT.SpinEndRuleCheckAgain, seconds.ToString());

    /// <summary>The next spin may begin, and doesn't wait.</summary>
    public virtual float New_BridgeFlowComplete_Start() => 0;

    /// <summary>Free spins or respins are over, and the reels show again what had won them.</summary>
    public virtual void ResetToFreespinPreViewCallBack() { }

    /// <summary>Hears an event in a method of its own.</summary>
    public void AddEventCallBack(EM_GAMEEVENT eventId, Action<string?, string?> callBack)
    {
        _eventCallBackMap.Add(eventId, callBack);
        AddEvent(eventId);
    }

    /// <summary>Hears an event in <see cref="HandleEventMsg"/>, as it does all events that the machine hears.</summary>
    public void AddEvent(EM_GAMEEVENT eventId) => NewSlotCtrl.Instance!.AddEvent(eventId);

    public void RemoveEvent(EM_GAMEEVENT eventId)
    {
        NewSlotCtrl.Instance.OrNull()?.RemoveEvent(eventId);
        _eventCallBackMap.Remove(eventId);
    }

    public void HandleEvent(EM_GAMEEVENT eventId, string? parameter1, string? parameter2)
    {
        if (_eventCallBackMap.TryGetValue(eventId, out Action<string?, string?>? callBack))
            callBack(parameter1, parameter2);
        else
            HandleEventMsg(eventId, parameter1, parameter2);
    }

    public virtual void HandleEventMsg(EM_GAMEEVENT eventId, string? parameter1, string? parameter2) { }

    public void UpdateSlotView(NewSlotFlowView view) => slotView = view;

    protected override void OnDestroy() => m_waits.End();

    /// <summary>The machine is left.</summary>
    public virtual void DoDestroy() => _eventCallBackMap.Clear();
}
