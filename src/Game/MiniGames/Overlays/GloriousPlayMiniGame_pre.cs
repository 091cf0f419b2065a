/*
 * Runs a pick game whose outcome the server's text has already fixed. ShowAlert splits that text
 * into m_game, which OnStart checks for length and the later steps read. Choose reveals the number
 * of picks, OpenMiniGameMain fills the ladders, and Pick follows the order with ClickNum as its
 * index. ShowPicks either unlocks the board for the next pick or leads to OnClickEnd; OnClickClose
 * then pays and clears the machine's data.
 */
using Game.Features;

namespace Game.MiniGames.Overlays;

/// <summary>The player draws his number of picks, and each pick raises one of four jackpots.</summary>
public class GloriousPlayMiniGame_pre : BonusPopup
{
    /// <summary>The fields of the server's text.</summary>
    const int Tables = 3, Order = 4, Picks = 5, Options = 6, Coins = 7, Jackpot = 8, Total = 9;

    public Node ChooseObj = null!, MainObj = null!, EndObj = null!;
    public PickBoard ChooseButtonObj = null!, MainButtonObj = null!;

    /// <summary>The lids of a classic machine, of one that has its own, and of the configurable framework.</summary>
    public List<string> MainButtonEffArr = [];

    /// <summary>Mini, Minor, Major and Grand.</summary>
    public List<TierLadder> ladders = [];

    public Label MainPick = null!, MainRule = null!, EndCoins = null!, EndJackpot = null!, EndWin = null!;

    Fields m_game;
    int ClickNum;

    protected override void ShowAlert(string Parameter)
    {
        m_game = new(string.Join('_', Machine.GloriousPlayMiniGameAll ?? []), '_', "tier picks");
        // The board reads its lid when its covers are first laid, so the picture must be set
        // before anything asks for Covers.
        MainButtonObj.lid = MainButtonEffArr[Parameter == "type2" ? 2 : Machine.name == "RuzoduZaviz" ? 1 : 0];
        MainRule.Text = $"Each {MainButtonObj.lid.Split('/')[^1].ToLowerInvariant()} raises a jackpot by a step.";
        (ChooseButtonObj.Picked, ChooseButtonObj.IsLocked) = (option => StartRoutine(Choose(option)), false);
        MainButtonObj.Picked = button => StartRoutine(Pick(button));
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Total is the highest index read, so ten fields are needed; with fewer the game counts as
        // played and closes.
        if (m_game.Count > Total)
            PlayMusic("AudioBonusStartBg", loop: false);
        else
        {
            MiniGameMamager.Instance.MiniGamePlayEnd();
            Close();
        }
    }

    IEnumerator<Wait> Choose(int option)
    {
        ChooseButtonObj.IsLocked = true;
        // Whichever option is clicked shows the number the server has set.
        ChooseButtonObj[option].Open(m_game[Picks], "Kit/star");
        ChooseButtonObj[option].Shine();
        StopMusic();
        Play("AudioBonusStartClick");
        yield return Wait.Seconds(1.5f);
        // Options equal to that number are dropped: of 5, 8 and 10 with 8 set, 5 and 10 go to the
        // covers still shut.
        IEnumerable<string> others = m_game.Split(Options).Texts().Where(number => number != m_game[Picks]);
        foreach ((PickCover cover, string number) in ChooseButtonObj.Covers.Where(cover => !cover.IsOpen).ToList().Zip(others))
            cover.Open(number, "Kit/star", isMissed: true);
        yield return Wait.Seconds(1.5f);
        OpenMiniGameMain();
    }

    void OpenMiniGameMain()
    {
        ShowOnly(MainObj, ChooseObj, MainObj);
        // The last entry of a table is left out; the third value of each other one becomes a rung.
        foreach ((TierLadder ladder, Fields table) in ladders.Zip(m_game.Split(Tables, '|').Each(',')))
            ladder.Show([.. table.Each('-').SkipLast(1).Select(entry => entry.Long(2))]);
        ShowPicks();
        PlayMusic("AudioBonusBg");
    }

    void ShowPicks()
    {
        int left = m_game.Int(Picks) - ClickNum;
        MainPick.Text = (left < 2 ? "PICK " : "PICKS ") + left;
        // Also opens the board: with 5 picks, 4 made leave 1 and unlock it, 5 leave 0 and lock it
        // for the end. Running out of covers ends the game too.
        MainButtonObj.IsLocked = left < 1 || MainButtonObj.Covers.All(cover => !cover.button.Enabled);
        if (MainButtonObj.IsLocked)
            Invoke(nameof(OnClickEnd), 2);
    }

    IEnumerator<Wait> Pick(int button)
    {
        MainButtonObj.IsLocked = true;
        MainButtonObj[button].Lift();
        Play("AudioBonusMainClick");
        yield return Wait.Seconds(1);
        Play("AudioBonusMainLevelUp");
        int found = m_game.Split(Order).Int(ClickNum++);
        // Order counts tiers from 0, TierOf from 1. A number without a tier uses up the pick but
        // raises no ladder.
        if (TierOf(found + 1) is { } tier)
        {
            MainButtonObj[button].OpenJackpot(tier);
            ladders[found].Climb();
        }
        ShowPicks();
        if (MainButtonObj.IsLocked)
            foreach (PickCover cover in MainButtonObj.Covers)
                cover.lid.Get<Sprite>()!.Color = new(0.7f, 0.7f, 0.7f);
    }

    void OnClickEnd()
    {
        ShowOnly(EndObj, MainObj, EndObj);
        (EndCoins.Text, EndJackpot.Text) = ($"{m_game.Long(Coins):n0}", $"{m_game.Long(Jackpot):n0}");
        PlayMusic("AudioBonusEnd", loop: false);
        Counter.Roll(EndWin, m_game.Long(Total), Audio.GetAudioClip("AudioBonusEnd")?.Seconds ?? 0);
    }

    public override void OnClickClose()
    {
        if (!Once())
            return;
        CountPrize(m_game.Long(Total));
        Slots.EndRewardTopCollect();
        Machine.GloriousPlayMiniGameAll = null;
        // Subtracts instead of setting to zero, so that what was collected beyond 100 stays: 130
        // becomes 30.
        Machine.GloriousPlayCollectNum -= 100;
        Send(EM_GAMEEVENT.CanSpin);
        Send(EM_GAMEEVENT.RevealEnd);
        MiniGameMamager.Instance.MiniGamePlayEnd();
        Close();
    }
}
