using System.Numerics;

namespace Game.Lobby.Tiles;

/// <summary>The machine's picture, and what a finger on it does.</summary>
public partial class MissionBox_pre
{
    const float LongPress = 3;

    /// <summary>Large pictures leave room for what stands below them while the machine is entered.</summary>
    const float LargeInFlight = 0.6f;

    /// <summary>Pictures: small, tall, and over two columns.</summary>
    public Template MissionIconPre = null!;
    public Template? MissionIconPre2, MissionIconPre4;

    public Clip? EnterSound, NotEnterSound;

    Img_MissionIcon_pre? MissionIconScp;
    bool m_IfStartPressSpin, canNotOnClick;
    float m_StartPressSpinTimeGo;

    public bool HasIcon => MissionIconScp != null;

    /// <param name="CanFly">Makes another one, which flies to where the player is told that the machine comes.</param>
    public void CreaMissionIcon(bool CanFly)
    {
        if (!CanFly && HasIcon)
            return;
        (Template? picture, string name, Vector2 area, Vector2 shade) = m_missionInfo.IconType switch
        {
            1 => (MissionIconPre, "Img_MissionIcon", new(280, 275), new(256, 256)),
            2 or 4 or 5 => (MissionIconPre2, "Img_MissionIcon2", TallIcons ? new(450, 720) : new(280, 550), new(256, 512)),
            _ => (MissionIconPre4, "Img_MissionIcon4", new Vector2(560, 550), new Vector2(512, 512)),
        };
        if (Node.Get<TouchArea>() is { } touch)
            touch.Size = area;
        foreach (Sprite? cover in new[] { CommingSoonHei, LockVeil })
            if (cover.Exists())
                cover.Size = shade;
        if (Attach(picture, MissionIconFather) is not { } icon)
            return;
        icon.Name = name;
        if (m_missionInfo.islcok)
            icon.Find("Play")?.SetActive(false);
        MissionIconScp = icon.Get<Img_MissionIcon_pre>();
        MissionIconScp?.SetPicPrefab($"{m_missionInfo.name}_{m_missionInfo.IconType}", m_missionInfo, false);
        if (CanFly && m_missionInfo.askType != ComingSoon && SlowLoading != null)
            Fly(icon, SlowLoading);
    }

    void Fly(Node icon, Node overlay)
    {
        overlay.SetActive(true);
        if (overlay.Find("Img_MissionIconNew") is not { } target)
            return;
        icon.Find("Play")?.Destroy();       // has been pressed
        icon.SetParent(target, keepPlace: true);
        if (icon.Get<TweenPosition>() is { } flight)
        {
            (flight.From, flight.To) = (icon.Position with { Z = 0 }, Vector3.Zero);
            flight.ResetToStart();
            flight.PlayForward();
        }
        icon.Scale = m_missionInfo.IconType is 1 ? Vector3.One : new(LargeInFlight);
    }

    public void MoveToLoading()
    {
        if (SlowLoading != null)
            CreaMissionIcon(true);
    }

    public void CleanIcon() => Node.GetInChildren<Img_MissionIcon_pre>(hiddenToo: true)?.CleanPic();

    public void ResetIcon() => Node.GetInChildren<Img_MissionIcon_pre>(hiddenToo: true)?.ResetPic();

    public void OnClick()
    {
        if (canNotOnClick)
        {
            canNotOnClick = false;
            return;
        }
        Send(EM_GAMEEVENT.ClickAmazingTips);
        if (m_missionInfo.askType == ComingSoon)
            return;
        if (m_missionInfo is { islcok: true, ioState: not 2 })
        {
            Play(NotEnterSound);
            CreateLockAnim();
            return;
        }
        if (m_missionInfo.NeedVer > Phone.V_GameVer)
        {
            Popups.F_ShowAlert(EM_AlertStyle.NeedUpdateVer, "1");
            Play(NotEnterSound);
            return;
        }
        if (m_missionInfo.btc != "" && Missions.m_WantEnterMission == -1)
            ChooseBets();
        else if (this.F_EnterMission(m_missionInfo, delay: 1))
        {
            Play(EnterSound);
            MoveToLoading();
        }
    }

    /// <summary>Machines with tiers of bets ask for one first, and are entered from there.</summary>
    void ChooseBets()
    {
        Slots.m_NowMission = m_missionInfo;
        Slots.SetMissionBet();
        Global.showHighLimeBetView = true;
        Popups.F_ShowAlert(EM_AlertStyle.NewLoadingResBag, "", Node);
    }

    static void Play(Clip? clip)
    {
        if (clip != null)
            Audio.F_PlayNewAudioClip(clip);
    }

    public void OnClickedPress()
    {
        canNotOnClick = false;
        m_IfStartPressSpin = DailyScript is not { isLock: true } && Files.F_IsExitsResPackFile(m_missionInfo.name);
    }

    public void OnClickedRelease() => (m_IfStartPressSpin, m_StartPressSpinTimeGo) = (false, 0);

    /// <summary>A finger that rests on the tile asks to delete the machine's package; one that drags the list doesn't.</summary>
    void WatchLongPress()
    {
        if (!m_IfStartPressSpin)
            return;
        if (Node.GetInParent<ScrollPanel>() is { IsDragged: true })
        {
            OnClickedRelease();
            return;
        }
        if ((m_StartPressSpinTimeGo += World.Delta) < LongPress - 0.001f)
            return;
        canNotOnClick = true;
        OnClickedRelease();
        Popups.F_ShowAlert(EM_AlertStyle.DeleteConfirm, m_missionInfo.name);
    }
}
