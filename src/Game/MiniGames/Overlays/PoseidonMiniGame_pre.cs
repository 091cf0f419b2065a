/*
 * Plays a coin-picking game by a list that the server has drawn up. ShowAlert reads levels and
 * picks from m_game and has the board unlocked after three seconds. ChangeIcon locks it again,
 * adds the next coins to WinNow and, half a second later, has SetLevelUp grant a level and then
 * unlock the board or end the game. OnFrame meanwhile moves the bars towards WinNow. The sum paid
 * is the server's field 6, not a product of WinNow and MultNow.
 */
using Game.Features;

namespace Game.MiniGames.Overlays;

/// <summary>Picked coins fill a row of bars; each level that they reach brings more picks and a higher multiplier.</summary>
public class PoseidonMiniGame_pre : BonusPopup
{
    const float BarSpeed = 5;

    public PickBoard buttonC = null!;

    /// <summary>The lids, what lies below them and the ground; the second set is that of a machine with its own.</summary>
    public List<string> buttonGObj = [], buttonKObj = [];
    public List<Node> GameBgEff = [];

    /// <summary>For each level what it takes and what it brings, its light, and its cover.</summary>
    public List<Label> Levels = [], Mults = [], Picks = [];
    public List<Node> sliderEff = [], sliderHei = [];

    /// <summary>The way to each level, and beyond the last.</summary>
    public List<Slider> sliderObj = [];

    public Label Coins = null!, Pick = null!, Mult = null!, AllWin = null!, total = null!;
    public Node BonusObj = null!;

    static int buttonIndex => Machine.name == "VuzevezeDudod" ? 1 : 0;

    Fields m_game;
    (long Coins, float Times, int Picks)[] m_levels = [];
    long WinNow;
    float MultNow = 1;
    /// <summary>
    /// index is the next entry of the order in field 3; m_reached counts the levels reached and so
    /// points at the next one.
    /// </summary>
    int PickNow, index, m_reached;

    protected override void ShowAlert(string Parameter)
    {
        Dim(0);
        m_game = new(string.Join('_', Machine.AllPoseidonMiniGame ?? []), '_', "level picks");
        m_levels = [.. m_game.Split(0).Each('-').Take(Levels.Count).Select(level => (level.Long(0), level.Float(1), level.Int(2)))];
        for (int i = 0; i < m_levels.Length; i++)
        {
            (Levels[i].Text, Mults[i].Text) = (FunctionUtil.MomeyConvert2(m_levels[i].Coins), $"{m_levels[i].Times}X");
            Picks[i].Text = m_levels[i].Picks == 0 ? "" : $"+{m_levels[i].Picks} PICKS";
        }
        PickNow = m_game.Int(2);
        Pick.Text = PickNow.ToString();
        buttonC.lid = buttonGObj[buttonIndex];
        ShowOnly(GameBgEff[buttonIndex], [.. GameBgEff]);
        buttonC.Picked = ChangeIcon;
        PlayMusic("MiniGameBGM");
        Invoke(nameof(UnLock), 3);
    }

    void UnLock() => buttonC.IsLocked = false;

    void ChangeIcon(int place)
    {
        buttonC.IsLocked = true;
        PickNow = Math.Max(PickNow - 1, 0);
        // Field 3 holds indexes into the coins of field 1: with order 2, 0 and coins 50, 80, 200
        // the first pick brings 200, the second 50.
        long coins = m_game.Split(1).Long(m_game.Split(3).Int(index++));
        buttonC[place].Open($"${coins:n0}", buttonKObj[buttonIndex]);
        WinNow += coins;
        Play("AudioMiniGameClick");
        Invoke(nameof(SetLevelUp), 0.5f);
    }

    protected override void OnFrame()
    {
        long from = 0;
        // Runs one past the levels, so sliderObj needs one entry more than there are levels.
        for (int i = 0; i <= m_levels.Length && m_levels.Length > 0; i++)
        {
            long to = i < m_levels.Length ? m_levels[i].Coins : 2 * from;
            // With levels at 100 and 300 and 200 won, the bars aim at 1, 0.5 and 0; the last one
            // runs from 300 to 600. The upper limit lets a bar rise by 5 a second at most, and Max
            // keeps equal levels from dividing by zero.
            sliderObj[i].Value = (float)Math.Clamp((WinNow - from) / (double)Math.Max(1, to - from), 0,
                Math.Min(1, sliderObj[i].Value + BarSpeed * World.Delta));
            from = to;
        }
    }

    /// <summary>A pick reaches one level at most.</summary>
    void SetLevelUp()
    {
        if (m_reached < m_levels.Length && WinNow >= m_levels[m_reached].Coins)
        {
            (PickNow, MultNow) = (PickNow + m_levels[m_reached].Picks, m_levels[m_reached].Times);
            sliderEff[m_reached].SetActive(true);
            sliderHei[m_reached++].SetActive(false);
            Play("AudioMiniGameLevelUp");
            Invoke(nameof(SetTextLate), 1.5f);
        }
        else
            SetTextLate();
        // Checked after the level's picks are added, so a level reached with the last pick keeps
        // the game going.
        buttonC.IsLocked = PickNow == 0 || buttonC.Covers.All(cover => cover.IsOpen);
        if (!buttonC.IsLocked)
            return;
        // Zip comes before Where, so that each shut cover keeps the coins of its own place.
        foreach ((PickCover cover, long coins) in buttonC.Covers.Zip(m_game.Split(1).Longs()).Where(place => !place.First.IsOpen))
            cover.Open($"${coins:n0}", buttonKObj[buttonIndex], isMissed: true);
        Invoke(nameof(MiniGameBouns), 2);
    }

    void SetTextLate() =>
        (Pick.Text, Mult.Text, Coins.Text, AllWin.Text) = (PickNow.ToString(), MultNow.ToString(), $"${WinNow:n0}", $"${(decimal)MultNow * WinNow:n0}");

    void MiniGameBouns()
    {
        PlayMusic("AudioMiniGameBouns", loop: false);
        BonusObj.SetActive(true);
        Counter.Roll(total, m_game.Long(6), 1.5f);
    }

    public override void OnClickClose()
    {
        if (!Once())
            return;
        CountPrize(m_game.Long(6));
        Machine.AllPoseidonMiniGame = null;
        AllowSpin();
        Close();
    }
}
