using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Wheels;

namespace Game.PlayTypes.Owls;

/// <summary>The wheel of jackpots that the owl fetches. It turns by itself, as often as the server says, and shows each jackpot won.</summary>
public class OwlWheel : Component
{
    const int _wheelSpReslutIndex = 3;
    const float FirstTurn = 8.8f, TurnSeconds = 11.2f, Leaving = 2.1f, RollSeconds = 4.5f, WinSeconds = 4.5f;

    public StateAnimation _birdAnim = null!;
    public Node _wheelTipsPop = null!;
    public TweenPosition _wheelTwPos = null!;
    public FortuneWheel wheel = null!;
    public Label _jackpotTime = null!, _freespinTime = null!;
    public Template prb_jackpotWin = null!;

    AudioSourceItem? m_call, m_music;

    /// <summary>-1 Mini to -4 Grand.</summary>
    public static JackpotTier? TierOf(int code) => code is >= -4 and < 0 ? (JackpotTier)(-code - 1) : null;

    /// <param name="wait">Seconds before it may begin.</param>
    /// <returns>The seconds from now until it is over.</returns>
    public float CheckAndPlayWheel(PlayType215Parse record, float wait)
    {
        (List<int> Codes, int Stop)[] turns = [.. new Fields(record.TurnbleData ?? "", '|', "play 215").Each(',').Select(codes => codes.Ints())
            .Zip(new Fields(record.turnbleReslut ?? "", '|', "play 215").Ints()).Where(turn => turn.Second >= 0 && turn.Second < turn.First.Count)];
        if (turns.Length == 0)
            return wait;
        StartRoutine(Play(turns, wait));
        return wait + FirstTurn + TurnSeconds * turns.Length + Leaving;
    }

    IEnumerator<Wait> Play((List<int> Codes, int Stop)[] turns, float wait)
    {
        SceneMusic.Pause();
        _jackpotTime.Text = $"1/{turns.Length}";
        _freespinTime.Text = FreespinManager.Instance.IsInFreespin ? $"{NewSlotCtrl.FreeSpinCurTime}/{NewSlotCtrl.FreeSpinTotalTime}" : "--";
        yield return Wait.Seconds(wait);

        _birdAnim.Play("char_owl_fei");
        (m_call, m_music) = (MachineArt.Play("JackpotActive", loop: true), Audio.AsTune(MachineArt.Play("JackpotBg", loop: true)));
        m_music?.Volume = 0.4f;
        yield return Wait.Seconds(3.5f);
        _wheelTipsPop.SetActive(true);
        yield return Wait.Seconds(2.5f);
        _wheelTipsPop.SetActive(false);
        FunctionUtil.StopAndReleaseAudioSource(ref m_call);
        yield return Wait.Seconds(1);

        _birdAnim.Play("char_owl_daiji");
        Move(up: true);
        FillWheelResult(turns[0].Codes, turns[0].Stop);
        wheel.Light();
        yield return Wait.Seconds(1.8f);
        foreach ((int number, (List<int> codes, int stop)) in turns.Index())
        {
            _jackpotTime.Text = $"{number + 1}/{turns.Length}";
            yield return Wait.Seconds(0.7f);
            wheel.Turn(_wheelSpReslutIndex, () => { }, new EasedTurn { m_fwRotateTime = RollSeconds, Rounds = 5 });
            yield return Wait.Seconds(1.5f);
            FillWheelResult(codes, stop);
            yield return Wait.Seconds(RollSeconds);
            Node win = prb_jackpotWin.CreateOnScreen(-350);
            win.Get<ZuviraDev_Jackpotwin_pre>()!.Show(codes[stop]);
            win.Destroy(WinSeconds);
            yield return Wait.Seconds(WinSeconds);
        }

        yield return Wait.Seconds(0.5f);
        Move(up: false);
        yield return Wait.Seconds(Leaving - 0.5f);
        _wheelTwPos.Node.SetActive(false);
        FunctionUtil.StopAndReleaseAudioSource(ref m_music);
        SceneMusic.GoOn();
    }

    void Move(bool up)
    {
        _wheelTwPos.Node.SetActive(true);
        _wheelTwPos.Play(up);
        FunctionUtil.PlaySound("JackpotWheelUp", _wheelTwPos.Duration, needStopPreClip: false);
    }

    /// <summary>The list goes round the wheel, its first entry only once; one segment is kept for the result.</summary>
    void FillWheelResult(List<int> codes, int stop)
    {
        int next = 0;
        foreach ((int place, WheelSegment segment) in wheel.Segments.Index())
        {
            if (TierOf(codes[place == _wheelSpReslutIndex ? stop : next]) is { } tier)
                segment.ShowJackpot(tier);
            next = next + 1 < codes.Count ? next + 1 : Math.Min(1, next);
        }
    }

    protected override void OnDestroy()
    {
        m_call?.Stop();
        m_music?.Stop();
    }
}
