namespace Game.Social.Tournaments;

/// <summary>Three ranks around the player, or only his own.</summary>
public class RaceStartRacePanel_pre : ViewBase
{
    public RacePlayer_pre[] PlayerInfo = [];
    public Label Lab_RaceNum = null!;

    public bool V_IsOnlyShowSelf { get; set; }

    public void SetInfo() => F_InitRacePlayerInfo();

    public void F_InitRacePlayerInfo()
    {
        Lab_RaceNum.Text = $"{Race.V_GetRaceInfo.m_PopNum:n0}";
        if (V_IsOnlyShowSelf)
            PlayerInfo[0].F_InitRacePlayer(Race.F_GetSelfRankIndex());
        else
            for (int row = 0; row < PlayerInfo.Length; row++)
                PlayerInfo[row].F_InitRacePlayer(row);
    }

    /// <summary>After the panel has opened: the rows show everything again.</summary>
    public void F_InitRacePlayerInfo2()
    {
        ShowEffects();
        F_InitRacePlayerInfo();
    }

    /// <summary>After the panel has closed: what is left shows everything again.</summary>
    public void F_SelfRacePlayerInfo()
    {
        ShowEffects();
        PlayerInfo[0].F_InitRacePlayer(Race.F_GetSelfRankIndex());
    }

    void ShowEffects()
    {
        foreach (RacePlayer_pre row in PlayerInfo)
            row.m_IfNotEff = false;
    }

    public void F_SelfRacePlayerInfoHide()
    {
        foreach (RacePlayer_pre row in PlayerInfo)
            row.F_HideEff();
    }
}
