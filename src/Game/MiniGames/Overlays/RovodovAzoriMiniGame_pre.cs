using Game.Features;

namespace Game.MiniGames.Overlays;

/// <summary>The unicorns' pick game: two arrows lead a level up, and a multiplier that is found twice ends it.</summary>
public class RovodovAzoriMiniGame_pre : BonusPopup
{
    const string Arrow = "0";

    public PickBoard Unicorn = null!;

    /// <summary>A light for each level, and a mark for each arrow of the whole game.</summary>
    public List<Node> jihuo = [], jiantou = [];

    public List<Label> MultTitle = [];

    /// <summary>Celebrates the end; then the win shows.</summary>
    public Node BonusFei = null!, CollectAnim = null!;

    /// <summary>Joins the celebration, for each level that was reached.</summary>
    public List<Node> BonusFeiEff = [];

    public Label Mult = null!, Win = null!, Bet = null!;

    readonly HashSet<string> HasOpen = [];
    Fields m_game;
    int group, UnicornNum, LevelUp, HasOpenJiantou;

    long Coins => m_game.Long(3) * Slots.V_PlayCost;

    protected override void ShowAlert(string Parameter)
    {
        m_game = new(string.Join('_', Machine.RovodovAzoriMiniGame ?? []), '_', "unicorns");
        Bet.Text = $"{Slots.V_PlayCost:n0}";
        foreach ((Label title, string times) in MultTitle.Zip(m_game.Split(4).Texts()))
            title.Text = "x" + times;
        (Unicorn.Picked, Unicorn.IsLocked) = (InfoUnicorn, false);
        PlayMusic("MiniGameBGM");
    }

    void InfoUnicorn(int index)
    {
        Play("AudioMiniGameClick");
        Fields level = m_game.Split(1, '|').Split(group);
        string value = level.Has(UnicornNum) ? level[UnicornNum++] : m_game[3];      // a list that runs out ends with the win
        if (value == Arrow)
        {
            Unicorn[index].Open("UP", "Kit/icon-up");
            jiantou.ElementAtOrDefault(HasOpenJiantou++)?.SetActive(true);
            Unicorn.IsLocked = ++LevelUp == 2;
            if (!Unicorn.IsLocked)
                return;
            Play("AudioMiniGameLevelUp");
            Invoke(nameof(ResetUnicorn), 1);
            return;
        }
        Unicorn[index].Open(value + "X", "Kit/star");
        if (HasOpen.Add(value))
            return;
        Unicorn.IsLocked = true;
        foreach (PickCover twin in Unicorn.Covers.Where(cover => cover.IsOpen && cover.text.Text == value + "X"))
            twin.Shine();
        Invoke(nameof(Bonus), 1.5f);
    }

    void ResetUnicorn()
    {
        foreach (PickCover cover in Unicorn.Covers)
            cover.Shut();
        HasOpen.Clear();
        (LevelUp, UnicornNum, Unicorn.IsLocked) = (0, 0, false);
        ShowOnly(jihuo.ElementAtOrDefault(++group), [.. jihuo]);
    }

    void Bonus()
    {
        BonusFei.SetActive(true);
        BonusFeiEff[Math.Min(group, BonusFeiEff.Count - 1)].SetActive(true);
        Invoke(nameof(SetBonusText), 1.5f);
    }

    void SetBonusText()
    {
        PlayMusic("AudioMiniGameBouns", loop: false);
        (Mult.Text, Win.Text) = (m_game[3], $"{Coins:n0}");
        CollectAnim.SetActive(true);
    }

    public override void OnClickClose()
    {
        if (!Once())
            return;
        CountPrize(Coins);
        Machine.RovodovAzoriMiniGame = null;
        Send(EM_GAMEEVENT.CanSpin);
        Close();
    }
}
