namespace Game.Quests.Timed;

/// <summary>Shows what a quest has paid. However it closes, the coins count up and the quest is over.</summary>
/// <param name="action">Tells the server that the reward was collected, where it waits for that.</param>
public abstract class QuestReward(Quest quest, string? action = null) : QuestPopup(quest)
{
    public Label BonusLabel = null!;
    public Clip? BonusSoundEff;

    protected abstract long Bonus { get; }

    protected override void InitQusetData()
    {
        BonusLabel.Text = $"{Bonus:n0}";
        Play(BonusSoundEff);
    }

    public override void OnClickClose() => OnClickCollect();

    public void OnClickCollect()
    {
        GainCoins(Bonus);
        if (action != null)
            Post(action);
        Quest.Clear();
        Close();
    }
}
