namespace Game.Quests.Timed;

/// <summary>How the two teams stand: the leader's bar is full.</summary>
public class QuestAlert2_Battle_pre() : QuestWindow(Quest.Battle)
{
    /// <summary>Mark the player's team.</summary>
    public Node DogTeam = null!, CatTeam = null!;

    public Slider DogTeamProgress = null!, CatTeamProgress = null!;
    public Label DogTeamLabel = null!, CatTeamLabel = null!;

    protected override void OnStart()
    {
        if (Player.QuestInfo_Team_Battle is null)
            Invoke(nameof(OnClickClose), 0.5f);
        else
            base.OnStart();
    }

    protected override void InitQusetData()
    {
        (Player.QuestInfo_Team_Battle == "0" ? DogTeam : CatTeam).SetActive(true);
        (int dogs, int cats) = (Player.QuestInfo_TeamA_Battle, Player.QuestInfo_TeamB_Battle);
        DogTeamProgress.Value = dogs >= cats ? 1 : Share(dogs, cats);
        CatTeamProgress.Value = cats >= dogs ? 1 : Share(cats, dogs);
        (DogTeamLabel.Text, CatTeamLabel.Text) = ($"{dogs:n0}", $"{cats:n0}");
    }
}
