namespace Game.Cards;

/// <summary>What the server has said of the whole album. Lists are by season.</summary>
public sealed class AlbumSummary
{
    public List<long> finalBonusList = [];
    public List<int> cardCollectNumList = [], cardTotalNumList = [];

    /// <summary>The newest season that is open.</summary>
    public int seasonNow = 1;

    public List<List<ThemeEntry>> themeCardLists = [], themeCompleteLists = [];
    public List<(CardEntry Card, long Seconds)> wildCard = [];

    /// <summary>Codes: 0 nothing, 1 new, 2 wild, 3 super.</summary>
    public List<(int Season, int Code)> seasonTipsList = [];

    /// <summary>Amounts and counts that the reply leaves out stay as they are.</summary>
    public void Read(Reply result)
    {
        List<int> Counts(string name, List<int> before) => result.Has(name) ? [.. result.Split(name).Each('-').Select(count => count.Int(1))] : before;
        List<List<ThemeEntry>> Themes(string name) =>
            [.. result.Split(name, '~').Each(',').Select(season => season.Each('-').Select(ThemeEntry.Read).ToList())];

        if (result.Has("finalBonus"))
            finalBonusList = result.Split("finalBonus").Longs();
        cardCollectNumList = Counts("cardCollectNum", cardCollectNumList);
        cardTotalNumList = Counts("cardTotalNum", cardTotalNumList);
        seasonNow = result.Int("season", seasonNow);
        themeCardLists = Themes("themeCard");
        themeCompleteLists = Themes("themeComplete");
        seasonTipsList = [.. result.Split("tips").Each('-').Select(tip => (tip.Int(0), tip.Int(1)))];
        wildCard = [.. result.Split("wildCard").Each('-')
            .Select(wild => (new CardEntry(wild.Int(0), wild.Int(1), wild.Int(2), wild.Int(3), wild.Int(4)), wild.Long(5)))];
    }

    public (int Collected, int Total) CountOf(int season) =>
        (cardCollectNumList.ElementAtOrDefault(season - 1), cardTotalNumList.ElementAtOrDefault(season - 1));

    public long PrizeOf(int season) => finalBonusList.ElementAtOrDefault(season - 1);

    public List<ThemeEntry> ThemesOf(int season) => themeCardLists.ElementAtOrDefault(season - 1) ?? [];
}
