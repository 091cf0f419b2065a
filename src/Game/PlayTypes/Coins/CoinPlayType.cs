using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Reels;

namespace Game.PlayTypes.Coins;

/// <summary>Coins land with their prizes on them, and pour into the win while it is counted.</summary>
public abstract class CoinPlayType : PrizePlayType
{
    /// <summary>How prizes are written, by the number of the jackpot; 0 is for coins.</summary>
    static readonly (string Name, Color Color)[] s_looks =
        [("", new(1, 1, 0)), ("MINI", new(0, 1, 0)), ("MINOR", new(0, 0.5f, 1)), ("MAJOR", new(0.5f, 0, 1)), ("GRAND", new(1, 0, 0))];

    /// <summary>Pours downwards out of a cell.</summary>
    public Template? FlyCoins;

    readonly List<Node> _iconGoldAniList = [];
    readonly List<SlotIcon> m_labelled = [];

    /// <summary>The prize of each coin of this spin, by cell.</summary>
    protected abstract Dictionary<int, string>? Coins { get; }

    /// <summary>The cells that pour.</summary>
    protected abstract IEnumerable<int> Paying { get; }

    /// <summary>Degrees by which a cell's coins are turned, to meet the win below the middle of the reels.</summary>
    protected abstract float AngleOf(int cell);

    public override float StartResetExtendCallBackStart()
    {
        CleanCoins();
        return 0;
    }

    protected void CleanCoins()
    {
        CleanCoinsAnis();
        m_labelled.ForEach(icon => icon.CleanSimpleLabel());
        m_labelled.Clear();
    }

    protected void CleanCoinsAnis() => Clear(_iconGoldAniList);

    public override void OnePreStopCallBack(int colIndex)
    {
        foreach ((int cell, SlotIcon icon) in Landed(colIndex))
            if (Coins?.GetValueOrDefault(cell) is { } prize)
                AddRewordLabel(icon, ReadPrize(prize));
    }

    protected virtual void AddRewordLabel(SlotIcon icon, long prize)
    {
        (string text, Color color) = Look(prize);
        PrizeAtBet.Follow(icon.ShowSimpleLabel(text, null, false, false, Style.SlotIconLabelScale, new(0, 0, -80), color),
            prize, coins => Look(coins).Text);
        m_labelled.Add(icon);
    }

    protected static (string Text, Color Color) Look(long prize) => prize is < 0 and >= -4 ? s_looks[-prize] : (FunctionUtil.ChangeKM(prize), s_looks[0].Color);

    public override bool HasTurn(AfterSpin moment) => moment == AfterSpin.Coins && Paying.Any();

    public override float TakeTurn(AfterSpin moment)
    {
        AddCoinsAnis();
        return 0;
    }

    public void AddCoinsAnis()
    {
        foreach (int cell in Paying)
            if (Put(FlyCoins, cell, Node, -30, "CoinsAnim_") is { } coins)
            {
                coins.Rotation = new(0, 0, AngleOf(cell));
                _iconGoldAniList.Add(coins);
            }
    }
}
