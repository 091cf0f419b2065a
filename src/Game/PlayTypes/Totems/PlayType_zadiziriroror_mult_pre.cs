/*
 * Keeps the multiplier display open during free spins and ties it to each spin. The start of a
 * spin clears the last outcome and sets the display running; it settles on the result's multiplier
 * from a timer or when all columns have stopped. The big sign follows in the turn for
 * AfterSpin.BigMultiplier, and HasStopMult keeps it to one turn a spin. When free spins are left,
 * the display is closed and the reels move back.
 */
using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Totems;

/// <summary>The multiplier of each free spin: a display runs through all of them and stops on it, and a win shows it large.</summary>
public class PlayType_zadiziriroror_mult_pre : ShowPlayType
{
    const float MoveSeconds = 0.5f;
    static readonly string[] s_multipliers = ["2", "3", "5", "10", "25"];

    public Node Main = null!;
    public TweenScale Ts = null!;
    public StateAnimation MultAnimator = null!;

    /// <summary>The signs of the multipliers.</summary>
    public List<Node> MultEff = [];

    /// <summary>This spin's multiplier has had its show.</summary>
    public bool HasStopMult;

    float SoundLenght = 3;

    static string? Multiplier => Result?.GetPlayByType(PlayType.Type_110_MultBet)?.content;

    public override float StartResetExtendCallBackStart()
    {
        HasStopMult = false;
        MultEff.ForEach(effect => effect.SetActive(false));
        if (Slots.V_FreeSpinNum >= 1 || FreeSpins.IsEnterFreespin)
            ActiveMultTf();
        else if (Main.ActiveSelf)
            CloseMultTf();
        return 0;
    }

    void ActiveMultTf()
    {
        if (!Main.ActiveSelf)
        {
            SoundLenght = Audio.GetAudioClip("MultStop")?.Seconds ?? SoundLenght;
            Main.SetActive(true);
            Ts.PlayForward();
            slotView.PanelMoveAndScale(new(0, 10, -10), new(0.95f, 0.95f, 1), MoveSeconds);
        }
        NewSlotCtrl.PlaySound("MultActive");
        After(SoundLenght, MultStop);
        foreach (string multiplier in s_multipliers)
            MultAnimator.SetFlag("x" + multiplier, false);
    }

    public override float HandlerInBridgeFlow_EventType_Three()
    {
        if (FreeSpins.IsOuterFreespin && Main.ActiveSelf)
            CloseMultTf();
        return 0;
    }

    void CloseMultTf()
    {
        Ts.PlayReverse();
        After(MoveSeconds, () => Main.SetActive(false));
        slotView.PanelMoveAndScale(new(0, 35, -10), Vector3.One, MoveSeconds);
    }

    public override float AllStopCallBackExtendStart()
    {
        MultStop();
        return 0;
    }

    /// <summary>
    /// Called from the timer and again when all columns have stopped, since either may come first.
    /// As long as there is no result, Multiplier is null and nothing is set; the later call then
    /// does it.
    /// </summary>
    void MultStop()
    {
        if (Main.ActiveSelf && Multiplier is { } multiplier)
            MultAnimator.SetFlag("x" + multiplier, true);
    }

    public override bool HasTurn(AfterSpin moment) => moment == AfterSpin.BigMultiplier && !HasStopMult && Multiplier != null;

    public override float TakeTurn(AfterSpin moment)
    {
        CreatBigMult();
        return 0;
    }

    void CreatBigMult()
    {
        HasStopMult = true;
        bool hasWon = Model.GetWin() >= 1;
        if (hasWon)
        {
            NewSlotCtrl.PlaySound("MultStop");
            // The index in s_multipliers picks the sign, so MultEff must keep the same order: "5"
            // is index 2, the third sign. An unlisted multiplier gives -1, for which
            // ElementAtOrDefault finds no sign.
            MultEff.ElementAtOrDefault(Array.IndexOf(s_multipliers, Multiplier))?.SetActive(true);
        }
        GoOn(hasWon ? 2 : 0.1f);
    }
}
