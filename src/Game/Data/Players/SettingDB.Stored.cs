namespace Game.Data.Players;

/// <summary>Settings that outlive the run. Every property reads and writes the stored settings each time; nothing is cached.</summary>
public partial class SettingDB
{
    static SavedSettings Stored => World.Current.Settings;

    /// <summary>A second server, once the handshake has sent us there, has accounts of its own.</summary>
    string Slot => Phone.IfNewServer == 1 ? "_2" : "_1";

    public int V_Sound { get => Stored.Int("soundOpen", 1); set => Stored.Set("soundOpen", value); }
    public int V_Effect { get => Stored.Int("effectOpen", 1); set => Stored.Set("effectOpen", value); }

    public EM_AccoutStyle V_FBState
    {
        get => (EM_AccoutStyle)Stored.Int("IsFBLogin" + Slot);
        set => Stored.Set("IsFBLogin" + Slot, (int)value);
    }

    public string V_UsedUserId { get => Stored.Text("UsedUserId" + Slot, "0"); set => Keep("UsedUserId" + Slot, value); }
    public string V_UsedFBId { get => Stored.Text("FBUserId" + Slot, "0"); set => Keep("FBUserId" + Slot, value); }
    public string V_FBNickName { get => Stored.Text("FBNick" + Slot, "0"); set => Keep("FBNick" + Slot, value); }

    /// <summary>0 while the first-play tutorial runs, 1 after it.</summary>
    public int V_NoviceTips { get => Stored.Int("IfNoviceTips"); set => Stored.Set("IfNoviceTips", value); }

    public int V_RaceNotice { get => Stored.Int("RaceNotice"); set => Stored.Set("RaceNotice", value); }
    public int V_InfoNotice { get => Stored.Int("InfoNotice"); set => Stored.Set("InfoNotice", value); }
    public int V_WildTips { get => Stored.Int("WildTips"); set => Stored.Set("WildTips", value); }
    public int V_DoubleTips { get => Stored.Int("DoubleTips"); set => Stored.Set("DoubleTips", value); }
    public string V_NewsTime { get => Stored.Text("m_NewsTime", "0_0_0_0_0_0"); set => Keep("m_NewsTime", value); }
    public string V_GoogleNum { get => Stored.Text("m_GoogleNum"); set => Keep("m_GoogleNum", value); }
    public string V_GoogleFileNum { get => Stored.Text("m_GoogleFileNum"); set => Keep("m_GoogleFileNum", value); }

    public int V_AppIfNotEnough
    {
        get => Stored.Int("m_AppIfNotEnough");
        set => Keep("m_AppIfNotEnough", value.ToString());
    }

    public string V_Rebate { get => Stored.Text("m_Rebate"); set => Keep("m_Rebate", value); }
    public string V_ScenceRebate { get => Stored.Text("m_ScenceRebate"); set => Keep("m_ScenceRebate", value); }

    /// <summary>"1" while the player is away rating the app.</summary>
    public string RateBonus { get => Stored.Text("RateBonus"); set => Keep("RateBonus", value); }

    /// <summary>"1" while a rewarded video plays.</summary>
    public string V_NoAlertCoins { get => Stored.Text("m_NoAlertCoins", "0"); set => Keep("m_NoAlertCoins", value); }

    /// <summary>"1" once the first run is over.</summary>
    public string V_TestInfo { get => Stored.Text("m_TestInfo", "0"); set => Keep("m_TestInfo", value); }

    /// <summary>Doesn't wait for the next save.</summary>
    static void Keep(string key, string value)
    {
        Stored.Set(key, value);
        Stored.Save();
    }

    /// <summary>Gives music and effects the volume that their switches ask for.</summary>
    public void SettingApply()
    {
        Audio.V_BGSoundVolume = V_Sound == 1 ? 1 : 0;
        Audio.V_EffSoundVolume = V_Effect == 1 ? 1 : 0;
    }

    public void F_FBUserLogin(bool isLogin, string userId)
    {
        V_FBState = isLogin ? EM_AccoutStyle.FaceBook : EM_AccoutStyle.Guest;
        V_UsedFBId = userId;
    }

    /// <summary>Older versions kept one bet for all players of the device. Who plays first takes it over.</summary>
    const string LastBet = "PersonalBet";

    public void F_SaveMissionUseBet(float bet)
    {
        Stored.Delete(LastBet);
        Stored.Set(LastBet + Player.Identity, bet);
    }

    /// <summary>The bet that the player used last, -1 for none.</summary>
    public float F_GetMissionUseBet() => Stored.Float(LastBet + Player.Identity, Stored.Float(LastBet, -1));

    /// <summary>Notes that the player sees a window; false when that isn't the first time today.</summary>
    public bool IsFirstToday(string window)
    {
        string key = window + Player.Identity;
        bool isFirst = Stored.Text(key) != Date;
        Stored.Set(key, Date);
        return isFirst;
    }
}
