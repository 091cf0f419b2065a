namespace Game.Classic.Console;

/// <summary>The machine's title, with others that take turns below it.</summary>
public class BgTitle_pre : ViewBase
{
    public Sprite BGTitle = null!;
    public Template BGTitleListPre = null!;
    public readonly List<Node> m_BGTitleList = [];

    /// <summary>Seconds for each, and those that have passed: the first shows at once.</summary>
    public float m_StartMoveAll = 20, m_StartMoveGo = 20;

    /// <summary>The one that comes next.</summary>
    public int index;

    protected override void OnStart()
    {
        Show(BGTitle, Slots.V_BgTitle);
        foreach (string name in Slots.V_BgTitleList.Split(','))
        {
            Node title = BGTitleListPre.Create(Node);
            title.Name = "BgTitle";
            title.Position = new(0, 380, -1);
            Show(title.GetInChildren<Sprite>(), name);
            m_BGTitleList.Add(title);
        }
    }

    static void Show(Sprite? sprite, string name) => Atlases.F_ChangeImageAtlasFromResPack(sprite, name,
        Files.F_GetTextureInResPack(Machine.name, name));

    protected override void OnFrame()
    {
        m_StartMoveGo += World.Delta;
        if (m_StartMoveGo < m_StartMoveAll)
            return;
        m_StartMoveGo = 0;
        ChangeTitleList();
        index = (index + 1) % m_BGTitleList.Count;
    }

    public void ChangeTitleList()
    {
        if (m_BGTitleList.Count < 2 || index >= m_BGTitleList.Count)
            return;
        foreach (Node title in m_BGTitleList)
            title.SetActive(title == m_BGTitleList[index]);
    }
}
