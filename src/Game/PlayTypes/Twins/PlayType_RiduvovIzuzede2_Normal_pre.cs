/*
 * Turns a winning spin on the main reels into a round on the two boards. Diamonds get their prizes
 * before their column stops and beat once more after the spin; then a fanfare and a screen
 * transition lead to RespinBoard.Enter. Each handler returns the seconds that its show needs, so
 * these have to be changed together with the effects. A round that is already running at the start
 * is entered without the show.
 */
using System.Numerics;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;

namespace Game.PlayTypes.Twins;

/// <summary>Diamonds on the main reels: enough of them lead to a round on two boards.</summary>
public class PlayType_RiduvovIzuzede2_Normal_pre : PrizePlayType
{
    const float Fanfare = 3.5f, Covered = 2.2f;

    /// <summary>The ornament over the reels, at rest and when a round is won.</summary>
    public Node diamondState0 = null!, diamondState1 = null!;

    public Template? Eft_Pre_RespinGuodo;
    public float CostTime_RespinDuodu = 4;

    /// <summary>Where the reels stand on a screen no wider than 700.</summary>
    public Vector3 narrow_toPos = new(0, 28.33f, -10);

    static PlayType157Parse? Record => Result?.Play<PlayType157Parse>();

    public override void Layout() => slotView.PanelMoveAndScale(World.ScreenSize.X > 700 ? slotView_toPos : narrow_toPos, slotView_toScale, twDuration);

    public override float InitExtendStart()
    {
        RespinBoard.AwaitRound();
        GameRunManager.Instance.AddAppearIcons(PrizeSymbol);
        Style.SlotIconLabelScale = new(1.1f);
        if (Respins.IsInRespin)
            After(0.1f, RespinBoard.Enter);
        return 0;
    }

    public override void OnePreStopCallBack(int colIndex)
    {
        if (!Respins.IsEnterRespin)
            return;
        foreach ((int cell, SlotIcon icon) in Landed(colIndex))
            Write(icon, ReadPrize(Record?.GetLockReword(cell)));
    }

    public override void OneStopCallBack(int colIndex)
    {
        Anticipate(colIndex);
        PlayIconAppear(colIndex);
    }

    public override float HandlerInBridgeFlow_EventType_One() => HoldAndSpin.RestorePause;

    public override float HandlerInBridgeFlow_EventType_Two()
    {
        const float Pause = 2;
        if (!Respins.IsEnterRespin)
            return 0;
        BeatPrizes(Pause);
        return Pause;
    }

    public override float HandlerInBridgeFlow_EventType_Three() => Respins.IsEnterRespin ? EnterRespin() + 0.1f : 0;

    /// <summary>Returns the seconds until the board has copied the diamonds.</summary>
    float EnterRespin()
    {
        Send(EM_GAMEEVENT.BackHomeClickState, "false");
        Shine(true);
        Sound("RespinTriggerClip");
        After(Fanfare, () => ScreenEffect.Play(Eft_Pre_RespinGuodo, CostTime_RespinDuodu, "RespinTransitionClip"));
        // Falls 2.2 seconds into the transition, so the ornament and the reels change while it is
        // still playing.
        After(Fanfare + Covered, () =>
        {
            Shine(false);
            RespinBoard.Enter();
        });
        // The first copy lands after 8 seconds: 3.5 + 2.2 until the board is entered, FirstCopy of
        // 1.7 and a flight of 0.6. Each further one adds 0.7, so five take 10.8. Without a list,
        // one copy is assumed.
        return 8 + PlayType_RiduvovIzuzede2_Respin_pre.CopyStep * ((Record?.flyFromTo?.Count ?? 1) - 1);
    }

    void Shine(bool shines)
    {
        diamondState0.SetActive(!shines);
        diamondState1.SetActive(shines);
    }
}
