using Game.Classic.Console;
using Game.Features;

namespace Game.Wheels;

/// <summary>The unicorn's wheel above the reels: three kinds of free spins, or a pick game. In the free spins it lays their marks on the reels.</summary>
public class RovodovAzoriTurntable_pre : MachineBar
{
    const int PickGame = 3;
    const float IntroTime = 5.2f, FullSpeedTime = 2, Brake = 0.2f, Creep = 0.1f;

    /// <summary>By outcome: the state of the wheel's animation, its segments' words and picture, and the music of its free spins.</summary>
    static readonly (string State, string Text, string Picture, string Music)[] s_outcomes =
    [
        ("wild", "WILD", "Slots/1", "AudioWildBg"),
        ("girl", "WINGS", "Subjects/Butterfly", "AudioGrilBg"),
        ("man", "WIZARD", "Subjects/WitchHat", "AudioManBg"),
        ("xiaoyouxi", "PICKS", "Subjects/Key", ""),
    ];

    /// <summary>The bar with its wheel; it makes room for free spins.</summary>
    public Node TurntableKuang = null!;
    public FortuneWheel TurntableObj = null!;
    public StateAnimation TurntableAnimator = null!;

    /// <summary>For each outcome the part of its animation at which the wheel stands right.</summary>
    public List<float> PlayTime = [];

    /// <summary>Darken the reels and bring the wheel before them.</summary>
    public List<Tween> hei = [];

    /// <summary>The intro, and another machine's own.</summary>
    public List<Template> TurntableEff = [];

    public Template WildIcon = null!, GirlIcon = null!, ManIcon = null!;

    /// <summary>Marks by their cells: those that stay for the whole run, and those of one spin.</summary>
    readonly Dictionary<int, Node> GirlDic = [], ManDic = [];

    bool m_isPlaying;

    GameConsole_pre? MyGameConsole => World.Find<GameConsole_pre>("GameConsole");

    public void InitScr(Node father)
    {
        slotsAndRewardMgr = father.Get<SlotsAndRewardMgr>();
        Hear(EM_GAMEEVENT.StartSpin, EM_GAMEEVENT.CanSpin, EM_GAMEEVENT.StopCanSpin, EM_GAMEEVENT.SpinEnd);
        for (int i = 0; i < TurntableObj.pecieCount; i++)
            TurntableObj[i].Show(s_outcomes[i % s_outcomes.Length].Text, s_outcomes[i % s_outcomes.Length].Picture);
        ShowWheel(!InFreeSpins || Slots.StartRewardTopCollectNum != 0);     // it may have yet to give them
        Invoke(nameof(ResumeMusic), 0.5f);
    }

    void ResumeMusic() => SetMusic(Array.IndexOf(["f0", "f1", "f2"], Machine.RovodovAzoriFreeSpinNow));

    void SetMusic(int outcome)
    {
        if (outcome >= 0 && Audio.GetAudioClip(s_outcomes[outcome].Music) is { } music)
            MyGameConsole?.ChangeFreeSpinAudio(music);
    }

    void ShowWheel(bool isShown)
    {
        TellSize(isShown);
        TurntableKuang.SetActive(isShown);
        TurntableObj.Light();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.SpinEnd)
            LayMarks();
        else if (EventId != EM_GAMEEVENT.StopCanSpin)
            ClearMarks();
        else if (!m_isPlaying)
            StartRoutine(PlayWheel());
        if (EventId != EM_GAMEEVENT.CanSpin)
            return;
        if (TurntableKuang.ActiveSelf == InFreeSpins)
            ShowWheel(!InFreeSpins);
        Machine.RovodovAzoriFreeSpin = null;
    }

    IEnumerator<Wait> PlayWheel()
    {
        m_isPlaying = true;
        Node intro = TurntableEff[Machine.name == "ZavezodaroZovor" ? TurntableEff.Count - 1 : 0].Create(Node);
        intro.Position = new(0, -27, -20);
        MachineArt.Play("AudioUnicornBigEff");
        yield return Wait.Seconds(IntroTime);
        intro.Destroy();
        if (Machine.RovodovAzoriType is >= 0 and <= PickGame and int outcome)
        {
            AudioSourceItem? sound = StartTurn(outcome);
            yield return Wait.Seconds(FullSpeedTime);
            while ((TurntableAnimator.Speed -= Brake * World.Delta) > Creep)
                yield return Wait.Frame;
            yield return Wait.Until(() => TurntableAnimator.NormalizedTime >= PlayTime[outcome] - 0.01f);
            TurntableAnimator.Speed = 0;
            TurntableObj.Light(outcome);
            sound?.Stop();
            MachineArt.Play("AudioUnicornTurntableStop");
            yield return Wait.Seconds(2);
            HasRovodovAzoriTurntableStop(outcome);
        }
        m_isPlaying = false;
    }

    AudioSourceItem? StartTurn(int outcome)
    {
        TurntableObj.Light();
        TurntableAnimator.Play(s_outcomes[outcome].State);
        TurntableAnimator.Speed = 1;
        hei.ForEach(tween => tween.PlayForward());
        MyGameConsole?.Slots_5_3Pre?.ShowAllRowIcon();
        MyGameConsole?.SlotsWinLineMgr?.StartSpin();
        MyGameConsole?.SlotsRewardMgr?.StartSpin();
        return MachineArt.Play("AudioUnicornTurntable", loop: true);
    }

    void HasRovodovAzoriTurntableStop(int outcome)
    {
        hei.ForEach(tween => tween.PlayReverse());
        SetMusic(outcome);
        Slots.EndRewardTopCollect();
        Popups.F_ShowAlert(EM_AlertStyle.RovodovAzoriTurntableBonus, outcome.ToString(), Node, nameof(ResetTurntable));
    }

    public void ResetTurntable() => TurntableObj.Light();

    void LayMarks()
    {
        if (Machine.RovodovAzoriFreeSpin is not [string kind, string list, ..] told)
            return;
        var cells = new Fields(list, ',', "marked cells");
        if (kind == "f1")
            Slots.V_RovodovAzoriManList = [.. cells.Texts()];
        (Template look, Dictionary<int, Node> marks) = kind switch { "f0" => (WildIcon, GirlDic), "f1" => (GirlIcon, GirlDic), _ => (ManIcon, ManDic) };
        foreach (int cell in cells.Ints().Where(cell => !marks.ContainsKey(cell)))
        {
            Node mark = marks[cell] = look.Create(Node);
            mark.Position = PlaceOf(cell) with { Z = 0 };
            mark.Find<Sprite>("Icon")!.Depth = 15 - cell;
            mark.Find<Label>("Times")?.Text = "X" + told.ElementAtOrDefault(2);
        }
        if (cells.Any && look != WildIcon)
            MachineArt.Play(look == GirlIcon ? "AudioGrilEff" : "AudioManEff");
    }

    void ClearMarks()
    {
        Clear(ManDic);
        if (InFreeSpins)
            return;
        Clear(GirlDic);
        Slots.V_RovodovAzoriManList.Clear();

        static void Clear(Dictionary<int, Node> marks)
        {
            foreach (Node mark in marks.Values)
                mark.Destroy();
            marks.Clear();
        }
    }
}
