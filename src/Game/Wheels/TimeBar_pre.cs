/*
 * Draws a task's progress, countdown and words above the reels from values that Slots holds.
 * InitScr subscribes to three events, and HandleEventMsg turns them into a new title, a new fill,
 * a restarted clock or the paid state. Fill sets the slider's target and speed and StartCountdown
 * starts the clock; OnFrame then moves both. The bar itself keeps just the state of these two
 * animations.
 */
using System.Numerics;
using Game.Classic.Console;
using Game.Features;

namespace Game.Wheels;

/// <summary>A task above the reels: what is to do, how far it has come, and the time that is left. The server keeps all three.</summary>
public class TimeBar_pre : MachineBar
{
    const int Spins = 21, Wins = 22;
    const float m_StartJackPotTime4 = 0.5f;

    public Node MainObj = null!;
    public TweenPosition TweenPositionAnim = null!;
    public Sprite? TimeBarBg;

    [Unused("the bar brings its own filling")]
    public Sprite? TimeBarLoad;

    public Slider DiamondSlide = null!;

    /// <summary>The countdown, and its signs for time that runs and time that is over.</summary>
    public Label TimeBarTimeLab = null!;
    public Node TimeTrue = null!, TimeFalse = null!;

    /// <summary>The task's words, and the symbol that is to be collected.</summary>
    public Label title = null!;
    public Sprite TimeBarTypeSpr3 = null!;

    /// <summary>The wheel that stands in the clock's place where it is the prize, and its light when it is won.</summary>
    public Node ZhuanPan = null!, ZhuanPanJiHuo = null!;

    public Template CollectMoveIcon = null!;

    /// <summary>
    /// Lets the clock run. ShowPaid and hiding the bar clear it.
    /// </summary>
    bool m_StartPassTime;
    /// <summary>
    /// The part of a second not yet ticked; then the fill as shown, its target (at most 1) and its
    /// speed in fill per second.
    /// </summary>
    float m_PassTime, m_JackPotValue4, m_JackPotValue4All, m_JackPotValueSpeed4;

    static bool HasWheel => Slots.V_TimeBarPlay == "1";

    public void InitScr(Node father)
    {
        slotsAndRewardMgr = father.Get<SlotsAndRewardMgr>();
        Hear(EM_GAMEEVENT.slotsResultOk, EM_GAMEEVENT.TimeBar, EM_GAMEEVENT.SpinEnd);
        MachineArt.Show(TimeBarBg, "TimeBar");
        MachineArt.Show(TimeBarLoad, "TimeBarLoad");
        ZhuanPan.SetActive(HasWheel);
        TimeBarTimeLab.Node.Parent!.SetActive(!HasWheel);
    }

    protected override void OnStart() => slotsAndRewardMgr?.CheckNeedChangeBG2();

    public void SetTimeBarOnOff(bool on)
    {
        Node.SetActive(on);
        TellSize(on);
        MainObj.SetActive(on);
        TweenPositionAnim.Play(on);
        // Hiding stops the clock, but showing does not start it; that is left to StartCountdown.
        m_StartPassTime &= on;
        if (!on)
            return;
        ShowTitle();
        Fill();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        // A bar that is off wakes just for a spin's result with V_FirstEndFreeSpin set. That event
        // starts the clock and leaves title and fill as they were.
        if (!Node.Active)
        {
            if (EventId != EM_GAMEEVENT.slotsResultOk || !Slots.V_FirstEndFreeSpin)
                return;
            Node.SetActive(true);
            StartCountdown();
        }
        else if (EventId == EM_GAMEEVENT.SpinEnd || Parameter1 == "0" && EventId == EM_GAMEEVENT.TimeBar)
            Fill();
        else if (EventId == EM_GAMEEVENT.TimeBar && Parameter1 == "2")
            ShowPaid();
        else if (!MainObj.ActiveSelf)
        {
            // The order matters: in free spins SetTimeBarOnOff stops the clock again, which it
            // could not do if the clock were started after it.
            StartCountdown();
            SetTimeBarOnOff(!InFreeSpins);
        }
        else
        {
            // a spin's result, or what the server was asked for after the free spins
            if (DiamondSlide.Value == 1)
                DiamondSlide.Value = 0;
            ShowTitle();
            StartCountdown();
            if (EventId == EM_GAMEEVENT.TimeBar)
                Fill();
        }
    }

    /// <summary>
    /// Kind 0 shows neither words nor symbol. Spins and Wins have words of their own and no symbol;
    /// for other kinds the number is also the name of the symbol's sprite.
    /// </summary>
    void ShowTitle()
    {
        int kind = Slots.V_TimeBarType, text = kind switch { Spins => 10332, Wins => 10331, _ => 10333 };
        title.Text = kind == 0 ? "" : Text(text, Slots.V_TimeBarAll);
        TimeBarTypeSpr3.Node.SetActive(kind is not (0 or Spins or Wins));
        TimeBarTypeSpr3.SpriteName = kind.ToString();
    }

    void ShowPaid()
    {
        // The clock stops first, or OnFrame would soon write a running time over the zero.
        m_StartPassTime = false;
        Slots.TakeTimeBarGo();
        DiamondSlide.Value = 0;
        ShowTime(0);
        title.Text = "";
        TimeBarTypeSpr3.Node.SetActive(false);
    }

    void StartCountdown()
    {
        (m_StartPassTime, m_PassTime) = (true, 0);
        ShowTime(Slots.V_TimeBarTime);
    }

    void ShowTime(int seconds)
    {
        TimeTrue.SetActive(seconds > 0);
        TimeFalse.SetActive(seconds < 1);
        TimeBarTimeLab.Text = Countdown.Clock(seconds % Countdown.Day);
    }

    protected override void OnFrame()
    {
        // Min keeps the last step of the climb from passing the target.
        if (m_JackPotValue4 < m_JackPotValue4All)
            DiamondSlide.Value = m_JackPotValue4 = Math.Min(m_JackPotValue4All, m_JackPotValue4 + m_JackPotValueSpeed4 * World.Delta);
        if (!m_StartPassTime || (m_PassTime += World.Delta) < 1)
            return;
        // Keeps the rest, so 1.02 leaves 0.02 and the clock does not drift. A frame of three
        // seconds ticks once, and the next frames catch up.
        m_PassTime--;
        ShowTime(Slots.PassTimeBarSecond());
    }

    void Fill()
    {
        // Without a total there is nothing to divide by, and the slider stays as it is.
        if (Slots.V_TimeBarAll == 0)
            return;
        FlySymbols();
        m_JackPotValue4All = Math.Min(1, Slots.V_TimeBarGo / (float)Slots.V_TimeBarAll);
        ZhuanPanJiHuo.SetActive(m_JackPotValue4All == 1);
        // The climb takes half a second whatever its length: from 0.2 to 0.6 the speed is 0.4 /
        // 0.5 = 0.8.
        m_JackPotValueSpeed4 = (m_JackPotValue4All - m_JackPotValue4) / m_StartJackPotTime4;
        // OnFrame only climbs, so a target that is equal or lower is shown at once.
        if (m_JackPotValueSpeed4 <= 0)
            DiamondSlide.Value = m_JackPotValue4 = m_JackPotValue4All;
    }

    void FlySymbols()
    {
        if (Slots.TakeTimeBarCollect() is not { } cells)
            return;
        MachineArt.Play("CollectStart");
        // The icons are created under this node, so their goal has to be in its local coordinates.
        Vector3 to = Node.ToLocal(TimeBarTypeSpr3.Node.WorldPosition);
        foreach (Vector3 from in new Fields(string.Join(',', cells), ',', "cells").Ints().Select(PlaceOf))
            CollectMoveIcon.Create(Node).Get<CollectSpriteIcon_pre>()!.F_Init(from.X, from.Y, to.X, to.Y, Slots.V_TimeBarType);
    }
}
