using Game.Features;

namespace Game.Wheels;

/// <summary>The wheel for a finished task of the time bar. It only shows the prize; the next popup pays it.</summary>
public class TimeBarTrun_pre : BonusPopup
{
    const long Picture = -1;

    public FortuneWheel TurntableObj = null!;
    public Node SpinButton = null!;

    Fields playInfo;

    protected override void ShowAlert(string Parameter)
    {
        playInfo = new(Machine.AllTimeBarTurn, '_', "time bar's wheel");
        HushMachine();
        foreach ((WheelSegment segment, long coins) in TurntableObj.Segments.Zip(playInfo.Split(0).Longs()))
        {
            (segment.Value.TextSize, segment.Value.Size) = (30, new(120, 60));      // 85K would look greater than 106K, which had to shrink
            segment.Show(coins == Picture ? "" : FunctionUtil.ChangeKM(coins), coins == Picture ? "Subjects/Gift" : "Kit/coin");
        }
        Play("TimeBarWinEff");
        Invoke(nameof(StartMusic), 1);
        this.TapInAutoSpins(nameof(OnClickSpin));
    }

    void StartMusic() => PlayMusic("WheelApearClip");

    public void OnClickSpin()
    {
        if (!Once())
            return;
        SpinButton.SetActive(false);
        TurntableObj.Turn(playInfo.Int(1), () =>
        {
            StopMusic();
            Invoke(nameof(SpinEnd), 2);
        });
    }

    void SpinEnd() => Invoke(nameof(OnClickClose), 1);

    public override void OnClickClose()
    {
        Machine.AllTimeBarTurn = "";
        HushMachine(false);
        Close();
    }
}
