namespace Game.Quests.Timed;

/// <summary>Shows what a quest has paid. However it closes, the coins count up and the quest is over.</summary>
/// <param name="action">Has the server pay the reward; without one it has come with a spin.</param>
public abstract class QuestReward(Quest quest, string? action = null) : QuestPopup(quest)
{
    public Label BonusLabel = null!;
    public Clip? BonusSoundEff;

    protected abstract long Bonus { get; }

    protected override void InitQusetData()
    {
        BonusLabel.Text = $"{Bonus:n0}";
        Audio.AsTune(Play(BonusSoundEff));
        CloseInAutoSpins(nameof(OnClickCollect));
    }

    public override void OnClickClose() => OnClickCollect();

    public void OnClickCollect()
    {
        long coins = Bonus;
        if (action is null)
            CountCoins(coins);
        else
            Post(action, (xml, document) =>
            {
                if (Reply.Open(xml, document, out _))
                    GainCoins(coins);
                else
                    TellIfLost();
            });
        Quest.Clear();
        Close();
    }
}
