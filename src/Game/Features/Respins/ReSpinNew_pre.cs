using Game.Classic.Console;
using Game.Classic.PostSpin;

namespace Game.Features.Respins;

/// <summary>
/// Above the reels of machines that hold prizes while the others spin again: tells what the jackpots are worth, and in a series of respins
/// how many are left.
/// </summary>
public class ReSpinNew_pre : MachineBar
{
    /// <summary>A new prize brings the respins back to this number.</summary>
    const int Full = 3;

    /// <summary>The big word at the start of a series, and the glow of a counter that was set back.</summary>
    public Node? ReSpinBigAnim, freespinEff;

    public Node? MiniTf, MajorTf, GrandTf;
    public Sprite? JackPotBg, RespinBg;

    /// <summary>Bring the panels in; backwards they take them away.</summary>
    public TweenPosition JackPotTP = null!, RespinTP = null!;

    public Label ReSpinNewNumLabel = null!;
    /// <summary>Decorations, by the number in the machine's configuration.</summary>
    public List<Node> JackPotEff = [];

    AudioSourceItem? m_Source;

    /// <summary>The bar is there; in free spins it makes room.</summary>
    bool ifPlayAnim = true;

    bool IsRespinPanelIn => RespinTP.Node.Y == RespinTP.To.Y;

    public void InitScr(Node father)
    {
        slotsAndRewardMgr = father.Get<SlotsAndRewardMgr>();
        MachineArt.Show(JackPotBg, "JackPotBg");
        MachineArt.Show(RespinBg, "RespinBg");
        ShowPanels(jackpots: Machine.RespinSpinNumNow < 1, respins: Machine.RespinSpinNumNow >= 1);
        if (InFreeSpins)
            StartToFreeSpin();
    }

    protected override void OnStart()
    {
        JackPotEff.ElementAtOrDefault(Slots.JackPotEffNum)?.SetActive(true);
        Place(MiniTf, Slots.V_MiniPosArr);
        Place(MajorTf, Slots.V_MajorPosArr);
        Place(GrandTf, Slots.V_GrandPosArr);
        Hear(EM_GAMEEVENT.SpinEnd, EM_GAMEEVENT.CanSpin, EM_GAMEEVENT.slotsResultOk,
            EM_GAMEEVENT.FreeSpinClickSpinStart, EM_GAMEEVENT.ReSpinNewReset, EM_GAMEEVENT.ReSpinNewBouns);
        SetReSpinNewNum(Machine.RespinSpinNumNow, Machine.RespinSpinNumAll);
        CheckOpenBar();
    }

    static void Place(Node? group, short[]? place)
    {
        if (group != null && place is { Length: 3 })
            group.Position = new(place[0], place[1], place[2]);
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (EventId)
        {
            case EM_GAMEEVENT.SpinEnd:
                Invoke(nameof(LateSetReSpinNewNum), 3);
                break;
            case EM_GAMEEVENT.CanSpin:
                CheckOpenBar();
                if (Machine.RespinSpinNumNow <= 0)
                    StartToJackPot();
                break;
            case EM_GAMEEVENT.slotsResultOk:
                freespinEff?.SetActive(false);
                CancelInvoke(nameof(LateSetReSpinNewNum));      // it would tell the new result
                break;
            case EM_GAMEEVENT.FreeSpinClickSpinStart:
                StartToFreeSpin();
                break;
            case EM_GAMEEVENT.ReSpinNewReset:
                StartToRespin();
                break;
            case EM_GAMEEVENT.ReSpinNewBouns:
                m_Source?.Stop();
                break;
        }
    }

    protected override void OnFrame() => Fade(JackPotTP, RespinTP);

    void ShowPanels(bool jackpots, bool respins)
    {
        JackPotTP.Play(jackpots);
        RespinTP.Play(respins);
    }

    public void StartToJackPot() => ShowPanels(jackpots: !InFreeSpins, respins: false);

    public void StartToFreeSpin() => ShowPanels(jackpots: false, respins: false);

    public void CheckOpenBar()
    {
        if (InFreeSpins != ifPlayAnim)
            return;
        ifPlayAnim = !InFreeSpins;
        if (ifPlayAnim && Machine.RespinSpinNumNow < 1)
            StartToJackPot();
        TellSize(ifPlayAnim);
    }

    /// <summary>The next respin of a series; the first one brings the counter.</summary>
    public void StartToRespin()
    {
        if (InFreeSpins)            // their counter stays, the respin goes on
            Invoke(nameof(DoRespinSpin), 3);
        else if (IsRespinPanelIn)
            Invoke(nameof(DoRespinSpin), Machine.RespinSpinNumNow == Full ? 4 : 3);
        else
        {
            ReSpinBigAnim?.SetActive(true);
            Invoke(nameof(ReSpinBigAnimClose), 2);
            ShowPanels(jackpots: false, respins: true);
            Invoke(nameof(DoRespinSpin), 5);
        }
    }

    public void ReSpinBigAnimClose() => ReSpinBigAnim?.SetActive(false);

    public void DoRespinSpin()
    {
        SetReSpinNewNum(Machine.RespinSpinNumNow - 1, Machine.RespinSpinNumAll);
        Send(EM_GAMEEVENT.ReSpinNewBGM, "false");
        World.Find<SlotsWinLineMgr>("LinePanel")?.RespinNewAnimOK();
    }

    public void SetReSpinNewNum(int now, int All)
    {
        if (now == Full)
            PlayFreeSpinEff(IsRespinPanelIn);
        ReSpinNewNumLabel.Text = $"{Math.Max(now, 0)}/{All}";
    }

    public void LateSetReSpinNewNum() => SetReSpinNewNum(Machine.RespinSpinNumNow, Machine.RespinSpinNumAll);

    public void PlayFreeSpinEff(bool playNow)
    {
        if (playNow)
            LatePlayFreeSpinEff();
        else
            Invoke(nameof(LatePlayFreeSpinEff), 2.5f);
    }

    public void LatePlayFreeSpinEff()
    {
        freespinEff?.SetActive(true);
        PlayResetAudioSound();
    }

    public void PlayResetAudioSound()
    {
        m_Source?.Stop();
        m_Source = MachineArt.Play("RespinReset");
    }
}
