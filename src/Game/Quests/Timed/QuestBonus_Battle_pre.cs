namespace Game.Quests.Timed;

/// <summary>The end of the battle; a tie goes to the dogs.</summary>
public class QuestBonus_Battle_pre() : QuestReward(Quest.Battle, "getVBBonus")
{
    public Node DogTeam = null!, CatTeam = null!, WinTeam = null!, LoseTeam = null!;

    protected override long Bonus => Player.QuestInfo_Bonus_Battle;

    protected override bool CanClickColse => false;

    static string Winner => Player.QuestInfo_TeamA_Battle < Player.QuestInfo_TeamB_Battle ? "1" : "0";

    protected override void InitQusetData()
    {
        base.InitQusetData();
        (Player.QuestInfo_Team_Battle == "0" ? DogTeam : CatTeam).SetActive(true);
        (Player.QuestInfo_Team_Battle == Winner ? WinTeam : LoseTeam).SetActive(true);
    }

    /// <summary>
    /// Leaves the reward with the server, whose next reply offers it again. The game forgets it until then: the chain after
    /// a spin would open this popup over and over.
    /// </summary>
    public override void OnClickClose()
    {
        Player.QuestInfo_Bonus_Battle = 0;
        Close();
    }
}
