/*
 * Shows the result of a pick among three boxes whose outcome is already in the spin's record. Each
 * click handler puts its own box first and calls Pick, which reads pickInfo, opens the boxes,
 * clears the info and has the respin play type update its time. The notice closes even when there
 * is no pick to show.
 */
using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.PlayTypes.Twins;

namespace Game.PlayTypes.Twins;

/// <summary>Three boxes: the one that is picked shows the respins that the server has added.</summary>
public class RiduvovIzuzede2_RespinPressPick_pre() : AnimatedNotice("SelectMoreSpins", "xuanze01", "xuanze02", 3)
{
    public PickBox wenhao0 = null!, wenhao1 = null!, wenhao2 = null!;

    protected override float? Height => MarkedHeight;

    public void Click0() => Pick(wenhao0, wenhao1, wenhao2);

    public void Click1() => Pick(wenhao1, wenhao0, wenhao2);

    public void Click2() => Pick(wenhao2, wenhao1, wenhao0);

    /// <param name="mapSort">The picked box first.</param>
    void Pick(params PickBox[] mapSort)
    {
        // Only the first tap counts; later ones, on whichever box, end here.
        if (!Once())
            return;
        MachineArt.Play("PickClip");
        if (NewSlotModel.Instance.spinResult?.Play<PlayType157Parse>() is { pickInfo: { } info } record)
        {
            var parts = new Fields(info, '-', "pick");
            int award = parts.Int(0);
            /// <summary>
            /// The award goes first and so lands on the picked box: with award 5 and options 5, 8,
            /// 10 the boxes get 5, 8, 10 in mapSort's order.
            /// </summary>
            foreach ((PickBox box, int spins) in mapSort.Zip(parts.Split(1).Ints().Where(other => other != award).Prepend(award)))
                box.Open(spins, isWon: box == mapSort[0]);
            /// <summary>
            /// Cleared before UpdateTime, so the record no longer holds a pending pick when the
            /// play type looks at it.
            /// </summary>
            record.pickInfo = null;
            NewSlotCtrl.Instance.OrNull()?.GetPlayType<PlayType_RiduvovIzuzede2_Respin_pre>()?.UpdateTime();
        }
        OnClickClose();
    }
}
