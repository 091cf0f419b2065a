using System.Numerics;
using Game.Framework.Engine.Adapters;

namespace Game.Classic.Console;

/// <summary>What changes around the reels while the machine is played.</summary>
public partial class SlotsAndRewardMgr
{
    /// <summary>Where the reels go and how large they become, by the names that bars ask with.</summary>
    static readonly Dictionary<string, (float Y, Vector3 Scale)> s_sizes = new()
    {
        ["minmin"] = (-50, new(0.8f, 0.8f, 1)),
        ["min"] = (-36, new(0.9f)),
        ["minzhong"] = (-36, new(0.9f)),
        ["max"] = (0, Vector3.One),
    };

    /// <summary>What a bar has asked for last; empty when the reels have got there.</summary>
    public string minify = "";

    /// <summary>The bars of free spins may be made. They set this again when they go.</summary>
    public bool m_isPanelShow = true, m_isPanelShow2 = true;

    /// <summary>Free spins have begun on a machine that collects symbols in them.</summary>
    public bool SpriteBarOK;

    /// <summary>Makes room for the tournament beside the reels. It waits while the scene is new.</summary>
    [Unused("the tournament has a place of its own")]
    public TweenPosition? MovePanelTween;
    public bool m_ifDelayRace, m_ifDelayRacePanel;
    public float m_DelayRaceTime = 1, m_DelayRacePanelTime = 0.6f;
    float m_DelayRaceTimeGo, m_DelayRacePanelTimeGo;

    Clip? m_RespinAudio;
    AudioSourceItem? m_RespinSource;
    Node? SymbolObj;

    /// <summary>Makes the banner of the symbol that pays for a while.</summary>
    public OldGamePreObjLoader SymbolObjLoader = null!;

    /// <summary>One step of the reels towards the size that was asked for.</summary>
    public void SizeChange()
    {
        if (!s_sizes.TryGetValue(minify, out (float Y, Vector3 Scale) end))
            return;
        if (minify == "max" && Find(SideWheel) != null)     // it needs its place beside the reels
            end = s_sizes["minzhong"];
        RewardFatherTf.Y += (end.Y - RewardFatherTf.Y) * 0.1f;
        RewardFatherTf.Scale += (end.Scale - RewardFatherTf.Scale) * 0.1f;
        if (MathF.Abs(RewardFatherTf.Scale.X - end.Scale.X) > 0.005f)
            return;
        RewardFatherTf.Scale = end.Scale;
        if (minify != "max")
            RewardFatherTf.Y = end.Y;
        minify = "";
    }

    public void ChangeSlotsPanel() => MovePanelTween?.Play(Race.V_IsOpenRace);

    /// <summary>Free spins begin: title and time give their room to the reels.</summary>
    public void CheckNeedChangeBG()
    {
        if (Slots.V_FreeSpinNum < 1)
            return;
        SpriteBarOK |= Slots.CollectTitle != 0;
        if (Find(Title) is { } title)
        {
            title.SetActive(false);
            Place(new(0, 0, 1));
        }
        Find(TimeBar)?.Send("SetTimeBarOnOff", false);
    }

    public void ResetSlotRes()
    {
        if (Slots.V_FreeSpinNum > 0)
            return;
        if (Find(Title) is { } title)
        {
            title.SetActive(true);
            Place(s_low);
        }
        Find(TimeBar)?.Send("SetTimeBarOnOff", true);
        CheckNeedChangeBG2();
    }

    /// <summary>Asks how the time bar stands.</summary>
    public void CheckNeedChangeBG2()
    {
        if (Slots.V_FreeSpinNum < 1 && Slots.V_TimeBarPlay != "")
            Slots.F_TimeBarServer();
    }

    void AddBarsOfSpin()
    {
        if (Slots.V_FreeSpinNum > 0 && m_isPanelShow && SpriteBarOK && Slots.CollectTitle != 0 && Find(s_spriteBar.Name) is null)
        {
            m_isPanelShow = SpriteBarOK = false;
            Add(s_spriteBar);
            minify = "min";
        }
        if (m_isPanelShow2 && Slots.FreeSpinChangeTitle != 0 && Find(s_freeSpinChange.Name) is null)
        {
            m_isPanelShow2 = false;
            Add(s_freeSpinChange);     // its ribbon lies on the beam and needs no room
        }
    }

    public void SetAllJackpotStatus(bool IfStart)
    {
        if (Find(AllJackPot) is { } jackpots)
        {
            Place(IfStart ? s_low : Slots.V_SlotPanel == EM_SlotPanelType.ThreeFourFiveFourThree ? new(0, -30, 0.9f) : new(0, 0, 1));
            ShowJackpots(jackpots, IfStart);
            MySlotwin?.CreateBoxNew2();
        }
        if (Find(OneJackPot) is { } jackpot)
        {
            Place(IfStart ? s_low : new(0, 0, 1));
            jackpot.Send("ActiveTitle", IfStart);
            MySlotwin?.CreateBoxNew2();
        }
    }

    public void SetAllJackpotStatus2(bool IfStart)
    {
        if (Slots.V_SlotPanel == EM_SlotPanelType.ThreeFourFiveFourThree)
            Place(new(0, IfStart ? 0 : -30, null));
        MySlotwin?.CreateBoxNew2();
    }

    public void SetAllJackpotStatus3(bool IfStart)
    {
        if (Find(AllJackPot) is not { } jackpots)
            return;
        minify = IfStart ? "min" : "max";
        ShowJackpots(jackpots, IfStart);
    }

    void ShowJackpots(Node jackpots, bool shown)
    {
        jackpots.SetActive(shown);
        Find(JackPotImage)?.SetActive(shown);
    }

    /// <param name="what">"1" when they begin, "2" after each, "0" at their end.</param>
    void OnRespin(string? what)
    {
        switch (what)
        {
            case "1":
                if (Slots.V_Respin == "0" && Find(s_respinBar.Name) is null)
                    InitReSpinBarFromGame();
                initRespinSound();
                PlayRespinSound();
                break;
            case "2":
                ChangeReSpinBarFromGame();
                break;
            case "0":
                StopRespinSound();
                Find(s_respinBar.Name)?.Destroy();
                break;
        }
    }

    public void InitReSpinBarFromGame() => Add(s_respinBar, nameof(InitReSpinBarFromGame));

    public void ChangeReSpinBarFromGame() => Find(s_respinBar.Name)?.Send(nameof(ChangeReSpinBarFromGame));

    public void initRespinSound() => m_RespinAudio ??= Files.F_GetAudioClipInResPack(Machine.name, "ReSpin");

    public bool IsRespinSoundOn => m_RespinSource is { IsPlaying: true };

    /// <summary>Each respin of a series asks for the loop.</summary>
    public void PlayRespinSound()
    {
        if (m_RespinAudio != null && !IsRespinSoundOn)
            m_RespinSource = Audio.AsTune(Audio.F_PlayNewAudioClip(m_RespinAudio, true));
    }

    public void StopRespinSound() => m_RespinSource?.Stop();

    void ShowHotSymbol()
    {
        if (SymbolObj.Exists())
        {
            if (SymbolObj.Active)
                SymbolObj.Send("ShowSymbol");
            return;
        }
        SymbolObj = SymbolObjLoader.Load();
        SymbolObj?.Send("InitSymbol");
    }
}
