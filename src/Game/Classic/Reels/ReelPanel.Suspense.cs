namespace Game.Classic.Reels;

/// <summary>Suspense: a reel that may complete a feature turns longer, with light over it and a rising sound.</summary>
public abstract partial class ReelPanel
{
    protected const int WildSymbol = 11, ScatterSymbol = 13;

    /// <summary>Bonus and scatter symbols of the result, by reel.</summary>
    public readonly List<int> m_bonusList = [], m_scatterList = [];

    /// <summary>The cells they are in.</summary>
    public readonly List<int> m_bonusPos = [], m_scatterPos = [];

    /// <summary>The reel being told to stop turns longer.</summary>
    public bool m_ifStartBounsScatterEvent;

    /// <summary>Counts the symbols of a changed result.</summary>
    protected void CountFeatureSymbols() => CountFeatureSymbols(static symbol => symbol == ScatterSymbol);

    protected void CountFeatureSymbols(Func<int, bool> isScatter)
    {
        foreach (List<int> list in (List<int>[])[m_bonusList, m_scatterList, m_bonusPos, m_scatterPos])
            list.Clear();
        for (int reel = 0, cell = 0; reel < RowCount; reel++)
        {
            m_bonusList.Add(0);
            m_scatterList.Add(0);
            for (int end = cell + CellsOf(reel); cell < end; cell++)
            {
                int symbol = Slots.F_GetIconIntByIndex(cell);
                if (symbol is 12 or 17)
                    Add(m_bonusList, m_bonusPos);
                else if (isScatter(symbol))
                    Add(m_scatterList, m_scatterPos);
            }

            void Add(List<int> counts, List<int> cells)
            {
                counts[reel]++;
                cells.Add(cell);
            }
        }
    }

    protected abstract int CellsOf(int reel);

    /// <summary>Forgets the spin's suspense; called after it.</summary>
    protected abstract void EndSuspense();

    readonly List<Node> m_flashes = [];

    /// <summary>The next spin doesn't wait for them.</summary>
    protected void RemoveFlashes()
    {
        m_flashes.ForEach(static flash => flash.Destroy());
        m_flashes.Clear();
    }

    /// <summary>A flash over one cell, which goes by itself.</summary>
    protected firstSpeedUpAnim_pre? CreateFlash(Template? template, string name, int cell)
    {
        if (template?.Create(Node) is not { } made)
            return null;
        m_flashes.Add(made);
        made.Name = name;
        made.Position = new(0, 0, -10);
        firstSpeedUpAnim_pre? flash = made.Get<firstSpeedUpAnim_pre>();
        flash?.F_Init(cell);
        return flash;
    }

    /// <summary>The light over a reel.</summary>
    protected SpeedUpAnim_pre? CreateLight(Template? template, string name, int reel)
    {
        Node? made = template?.Create(Node);
        if (made?.Get<SpeedUpAnim_pre>() is not { } light)
        {
            Log.Warning("没有找到FreeSpinAni动画");
            made?.Destroy();
            return null;
        }
        made.Name = name;
        light.F_Init(reel);
        return light;
    }
}
