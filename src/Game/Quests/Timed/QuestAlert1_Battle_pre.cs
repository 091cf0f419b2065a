namespace Game.Quests.Timed;

/// <summary>The choice between the dogs and the cats.</summary>
public class QuestAlert1_Battle_pre() : QuestWindow(Quest.Battle)
{
    public void OnClickTeamA() => Join("0");

    public void OnClickTeamB() => Join("1");

    void Join(string team)
    {
        Player.F_ChooseVsTeamBattle(team);
        Close();
    }
}
