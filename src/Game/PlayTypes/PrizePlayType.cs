using Game.Features;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes;

/// <summary>A play type whose symbols carry prizes: coins, or -1 to -4 for the jackpots from Mini to Grand.</summary>
public abstract class PrizePlayType : ReelPlayType
{
    public const int PrizeSymbol = 20;

    /// <summary>Columns that have sounded for their symbols in this spin.</summary>
    int m_links;

    /// <summary>The colour of coins tells how many bets they are.</summary>
    protected virtual bool ColorsByBet => false;

    /// <summary>The prizes that pass by are written like those that land.</summary>
    protected override void OnCreate() => Model.defaultRetainCount = 2;

    public override void Layout() => slotView.PanelMoveAndScale(slotView_toPos, slotView_toScale, twDuration, InitView);

    /// <summary>The reels are in their place.</summary>
    protected virtual void InitView()
    {
    }

    public override float StartPreCall()
    {
        m_links = 0;
        return 0;
    }

    /// <summary>Shows something from its beginning, also when it shows already.</summary>
    protected static void Restart(Node? effect)
    {
        effect?.SetActive(false);
        effect?.SetActive(true);
    }

    protected static void Flash(Template? effect, Node parent, float seconds) => effect?.Create(parent).Destroy(seconds);

    protected IEnumerable<(int Cell, SlotIcon Icon)> Landed(int colIndex) =>
        slotView.GetColSpinReslut(colIndex).Select((icon, row) => (Model.TramsfornIconColIndex(new(colIndex, row)), icon));

    protected IEnumerable<SlotIcon> Shown => slotView.slotColumns.SelectMany(column => column.GetResultIcon());

    protected int Count(int colIndex, int symbol) => slotView.GetColSpinReslut(colIndex).Count(icon => icon.GetIconIndex() == symbol);

    protected static bool IsIn(int colIndex, int cell) => Model.FindIconColIndex(cell)?.colIndex == colIndex;

    /// <summary>The next column may spin longer.</summary>
    protected void Anticipate(int colIndex) => slotView.ColSpeedUpEft(colIndex, (int)PlayType.Type_155_ZoredovOdir2_JiaSu);

    protected void PlayIconAppear(int colIndex)
    {
        for (int i = Count(colIndex, PrizeSymbol); i > 0; i--)
            Sound("IconAppearClip");
    }

    /// <summary>Each column with the symbol sounds higher than the one before.</summary>
    protected void CheckLinkIconApear(int colIndex, int symbol = PrizeSymbol)
    {
        if (FreeSpins is not { IsInFreespin: true, IsEnterFreespin: true } && Count(colIndex, symbol) > 0)
            Sound($"link{m_links++}Clip");
    }

    /// <summary>The prizes that have won respins beat until these begin.</summary>
    protected void BeatPrizes(float seconds)
    {
        foreach (SlotIcon icon in Shown.Where(icon => icon.GetIconIndex() == PrizeSymbol))
            icon.Node.Beat(seconds);
    }

    /// <summary>A column full of prizes spins no more.</summary>
    protected void CheckFullCovers()
    {
        for (int column = 0; column < slotView.slotColumns.Count; column++)
            if (Count(column, PrizeSymbol) == slotView.slotColumns[column].rowCount)
                Model.AddUnRollCols(column);
    }

    /// <summary>A prize among the fillers that a board begins with would look won.</summary>
    protected void ShowNoPrizes()
    {
        foreach (SlotIcon icon in Shown.Where(icon => icon.GetIconIndex() > 10))
        {
            icon.RefreshIcon(World.Random.Next(1, 11).ToString());
            icon.CleanSimpleLabel();
        }
    }

    /// <summary>Takes the colours off all but the prize symbols, until <see cref="HideGray"/>.</summary>
    protected void ShowGray()
    {
        Model.AddUnGrayIcon(PrizeSymbol);
        slotView.autoResetGray = false;
        slotView.ShowAllIconGray_Shader();
    }

    protected void HideGray()
    {
        slotView.HideAllIconGray_Shader();
        slotView.autoResetGray = true;
        Model.RemoveUnGrayIcon(PrizeSymbol);
    }

    /// <summary>Null for no prize.</summary>
    protected (string Text, Color Color)? Describe(long prize) => prize is 0 or < -4 || PlayTypeParseBase.ConvertReword2Str(prize) is not { } text ? null
        : (text, prize < 0 ? FunctionUtil.GetLabelJackpotValueColor(text) : FunctionUtil.GetLabelNormalValueColor(prize, ColorsByBet));

    protected void Write(SlotIcon icon, long prize)
    {
        if (Describe(prize) is var (text, color))
            PrizeAtBet.Follow(icon.ShowSimpleLabel(text, null, false, false, Style.SlotIconLabelScale, new(0, 0, -11), color),
                prize, coins => FunctionUtil.MomeyConvert2(coins));
        else
            icon.CleanSimpleLabel();
    }

    /// <summary>The prize that ends an entry like "7~0~500"; 0 for none.</summary>
    protected static long ReadPrize(string? entry) => long.TryParse(entry?.Split('~')[^1], out long prize) ? prize : 0;
}
