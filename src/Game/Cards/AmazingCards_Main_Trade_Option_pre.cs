namespace Game.Cards;

/// <summary>A prize on a reel: coins, and perhaps something with them.</summary>
public class AmazingCards_Main_Trade_Option_pre : ViewBase
{
    const float CountDelay = 0.5f;

    /// <summary>What comes with the coins, from 1.</summary>
    static readonly string[] s_gifts = ["tobue", "pig", "xp", "cica", "cash", "level", "book"];

    /// <summary>The picture of what comes with the coins, and the plus before it.</summary>
    public Sprite Icon = null!;
    public Node jia = null!;

    public Label Bonus = null!;

    /// <summary>Enlarges the prize that was won.</summary>
    public TweenScale? ts;

    public long bonus;
    public int type;

    /// <summary>An option of the trade machine.</summary>
    public void InitOption(long bonus, int type) => Show(bonus, type, type switch { 1 => "", 2 => "book", 3 => "wildCard", _ => null });

    /// <summary>An option of the amazing slot.</summary>
    public void InitOption2(int type, long bonus) => Show(bonus, type, type == 0 ? "" : s_gifts.ElementAtOrDefault(type - 1));

    /// <param name="gift">Empty for coins alone, null for what isn't known.</param>
    void Show(long bonus, int type, string? gift)
    {
        (this.bonus, this.type) = (bonus, type);
        Bonus.Text = $"{bonus:n0}";
        if (gift is null)
            return;
        jia.SetActive(gift != "");
        Icon.Node.SetActive(gift != "");
        if (gift != "")
            Icon.SpriteName = gift;
    }

    public void SetBig() => ts?.PlayForward();

    /// <summary>Counts on from the option's own amount.</summary>
    public void AddMoney(long lastBonus) => StartRoutine(Count(lastBonus));

    IEnumerator<Wait> Count(long target)
    {
        yield return Wait.Seconds(CountDelay);
        var count = new Counter(Bonus) { Near = 10 };
        count.Show(bonus);
        count.RunAt(target, target / 3);
        while (!count.Step())
            yield return Wait.Frame;
    }
}
