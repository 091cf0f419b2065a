/*
 * Shows a spin that is already decided: ShowAlert reads it into m_wheel, labels the segments and
 * splits the win into coins and jackpot. Timers then lead from the opening to the wheel, the turn,
 * the jackpot's sum and the total, and a tap can start the turn sooner. The prize is counted only
 * in OnClickClose.
 */
using Game.Features;

namespace Game.Wheels;

/// <summary>A wheel under one, two or three pointers, which turns by itself when the player waits: multipliers of the stake, and a jackpot.</summary>
public class VevoDivoTurntable : BonusPopup
{
    const float Jackpot = -1;

    /// <summary>The opening, which names the jackpot, and the wheel's page.</summary>
    public Node VevoDivoEff = null!, AllTurntable = null!;
    public Label tierName = null!;

    public FortuneWheel TurntableObj = null!;
    public Node TurntableFather = null!, SpinButton = null!;

    /// <summary>The pointers: sets of one, two and three.</summary>
    public List<Node> Finger = [];

    /// <summary>Moves the wheel in; and aside for the sum.</summary>
    public TweenPosition Tf = null!;

    public Node AllBonusObj = null!, JackpotBonusObj = null!;
    public Label CoinsBonus = null!, JackpotBonus = null!, AllBonus = null!, JackpotEffLabel = null!;

    SurfWheel m_wheel;
    long m_coins;
    bool HasJackpot;

    protected override void ShowAlert(string Parameter)
    {
        Dim(0);
        m_wheel = new(Machine.VevoDivoTurntableAll);
        int pointers = Math.Clamp(m_wheel.Cells.Count, 1, Finger.Count);
        Finger[pointers - 1].SetActive(true);
        // Turns the wheel's parent by half an offset for each pointer beyond the first: none for
        // one, a half for two, a whole one for three.
        TurntableFather.Rotation = new(0, 0, (pointers - 1) * TurntableObj.m_fRotateOffsetNow / 2);
        List<float> values = m_wheel.Values;
        // Writes the values twice, the second time from segment 10 on. With 10 values, i = 13
        // gives 1 * 10 + 3 = 13. Without values the loop does not run, so nothing is divided by
        // zero.
        for (int i = 0; i < 2 * values.Count; i++)
        {
            (WheelSegment segment, float value) = (TurntableObj[i / values.Count * 10 + i % values.Count], values[i % values.Count]);
            if (value == Jackpot)
                segment.ShowJackpot(m_wheel.Tier);
            else
                segment.Show($"x{value}");
        }
        // Goes by the index of the value, so a segment that is named twice among the winners
        // counts once.
        float[] won = [.. values.Where((_, segment) => m_wheel.Winners.Contains(segment))];
        HasJackpot = won.Contains(Jackpot);
        // The jackpot's -1 must stay out of the sum. Decimal keeps the cast from losing a coin:
        // 2.3 times 1000 is 2300, while the float 2.3 is slightly less and would be cut to 2299.
        m_coins = (long)(won.Where(value => value != Jackpot).Sum(value => (decimal)value) * Slots.V_PlayCost);
        tierName.Text = m_wheel.TierName + " JACKPOT";
        Play("VevoDivoBigAnim");
        Invoke(nameof(CreatVevoDivoEffEnd), 3);
    }

    void CreatVevoDivoEffEnd()
    {
        (AllBonus.Text, JackpotBonus.Text, CoinsBonus.Text) = ($"{m_wheel.Win:n0}", $"{m_wheel.Win - m_coins:n0}", $"{m_coins:n0}");
        ShowOnly(AllTurntable, AllTurntable, VevoDivoEff);
        Invoke(nameof(OnClickTurntable), 5);
    }

    public void OnClickTurntable()
    {
        // Both the tap and the five-second timer come here, and only one of them may start the
        // turn.
        if (!Once())
            return;
        SpinButton.SetActive(false);
        PlayMusic("VevoDivoWheelBgm");
        // Stops at the first winner, or at segment 0 if there is none; the others are only lit.
        TurntableObj.Turn(m_wheel.Winners.FirstOrDefault(), () =>
        {
            TurntableObj.Light(m_wheel.Winners);
            Invoke(nameof(SpinEnd), 1);
        });
    }

    void SpinEnd()
    {
        Tf.PlayReverse();
        // One sound for coins alone, one for jackpot with coins, and one for the jackpot alone.
        PlayMusic(!HasJackpot ? "EndWheelSound2" : m_coins != 0 ? "EndWheelSound3" : "EndWheelSound1", loop: false);
        JackpotBonusObj.SetActive(HasJackpot);
        if (HasJackpot)
            Counter.Roll(JackpotEffLabel, m_wheel.Win - m_coins, 3);
        Invoke(nameof(AllBonusLate), HasJackpot ? 5 : 2);
    }

    void AllBonusLate()
    {
        ShowOnly(AllBonusObj, AllBonusObj, JackpotBonusObj);
        CloseInAutoSpins();
    }

    public override void OnClickClose()
    {
        if (!Once())
            return;
        // Pays the server's whole win; the split into m_coins and the rest is just for show.
        CountPrize(m_wheel.Win);
        Machine.VevoDivoTurntableAll = null;
        Close();
    }
}
