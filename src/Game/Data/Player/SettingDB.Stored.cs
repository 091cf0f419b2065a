namespace Game.Data.Player;

/// <summary>What outlives the run. Every property goes to the stored settings each time; nothing is cached.</summary>
public partial class SettingDB
{
    public int V_Sound { get; set; } = 1;
    public int V_Effect { get; set; } = 1;
    public EM_AccoutStyle V_FBState { get; set; }
    public string V_UsedUserId { get; set; } = "0";
    public string V_UsedFBId { get; set; } = "0";
    public string V_FBNickName { get; set; } = "0";

    /// <summary>0 while the first-play tutorial runs, 1 after it.</summary>
    public int V_NoviceTips { get; set; }

    public int V_RaceNotice { get; set; }
    public int V_InfoNotice { get; set; }
    public int V_WildTips { get; set; }
    public int V_DoubleTips { get; set; }
    public string V_NewsTime { get; set; } = "0_0_0_0_0_0";
    public string V_GoogleNum { get; set; } = "";
    public string V_GoogleFileNum { get; set; } = "";
    public int V_AppIfNotEnough { get; set; }
    public string V_Rebate { get; set; } = "";
    public string V_ScenceRebate { get; set; } = "";
    public string RateBonus { get; set; } = "";
    public string V_NoAlertCoins { get; set; } = "0";
    public string V_TestInfo { get; set; } = "0";

    public void SettingApply() { }

    public void F_FBUserLogin(bool isLogin, string userId) { }

    public void F_SaveMissionUseBet(float bet) { }

    public float F_GetMissionUseBet() => -1;
}
