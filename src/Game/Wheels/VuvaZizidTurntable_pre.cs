/*
 * Shows a spin's result on the wheel and pays it on collecting. ShowAlert reads the parsed result
 * and labels the segments, then the length of the fanfare sets when OnClickTurntable runs. SpinEnd
 * opens the sum, and OnClickCollect counts the prize and closes. Without a result the popup closes
 * unpaid.
 */
using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.Wheels;

/// <summary>The mega wheel of 24 amounts. It starts by itself when its fanfare is over.</summary>
public class VuvaZizidTurntable_pre : BonusPopup
{
    public FortuneWheel TurntableObj = null!;
    public Node TurntableBtn = null!, go_collectGroup = null!, eft_spinPre = null!, eft_spinAffter = null!;
    public Label label_win = null!;

    /// <summary>
    /// Stays -1 until a result has been read, which tells OnClickCollect that there is something to
    /// pay.
    /// </summary>
    int index = -1;
    long winValue;

    protected override void ShowAlert(string Parameter)
    {
        HushMachine();
        if (NewSlotModel.Instance.spinResult?.Play<PlayType212Parse>() is not { values: { } values } wheel)
        {
            Invoke(nameof(OnClickClose), 0);
            return;
        }
        TurntableObj.Show(values.Select(coins => FunctionUtil.MomeyConvert2((long)coins)));
        (index, winValue) = (wheel.index, (long)wheel.win);
        Invoke(nameof(OnClickTurntable), PlayTimed("jackpotActiveClip"));
    }

    public void OnClickTurntable()
    {
        if (!Once())
            return;
        TurntableBtn.SetActive(false);
        Play("wheelStopClip");
        TurntableObj.Turn(index, () => Invoke(nameof(SpinEnd), 2.5f));
    }

    void SpinEnd()
    {
        label_win.Text = $"{winValue:n0}";
        go_collectGroup.SetActive(true);
        Invoke(nameof(SwapEffects), 0.6f);
        // Auto spins must go through OnClickCollect, as OnClickClose pays nothing.
        CloseInAutoSpins(nameof(OnClickCollect));
    }

    void SwapEffects() => ShowOnly(eft_spinAffter, eft_spinPre, eft_spinAffter);

    public void OnClickCollect()
    {
        // A second call can't count the prize again, but each call goes on to close.
        if (index != -1 && Once())
            CountPrize(winValue);
        OnClickClose();
    }

    public override void OnClickClose()
    {
        Play("zeduzeradu-4-nicewin");
        HushMachine(false);
        Close();
    }
}
