using System.Numerics;

namespace Game.Classic.Console;

/// <summary>The road between two levels that open a machine each, with the player on it.</summary>
public class CountLevel_pre : ViewBase
{
    const int TitleText = 60063;

    /// <summary>What the window grows or shrinks by, and its height.</summary>
    const float PictureRoom = 90, NodeRoom = 100, Height = 261;

    /// <summary>The last stop of the road, after at most three in between.</summary>
    const int End = 4;

    public Label TitleLab = null!, LabExp = null!, LabBonus = null!, LabBet = null!;
    public Sprite MissionIconLeft = null!, MissionIconRight = null!;

    /// <summary>May hold the machines' pictures by name.</summary>
    public List<Atlas> PrefabIconAtlas = [];

    public Node MoveLeftObj = null!, CloseBtn = null!, RightIcon = null!;
    public Sprite BackGround = null!, BackGroundLine = null!;

    /// <summary>Marks the player's place.</summary>
    public Node Move = null!, MoveDown = null!;
    public Sprite MoveUpLeft = null!, MoveUpRight = null!;

    /// <summary>The stops in between.</summary>
    public List<Node> ObjMiddle = [];

    /// <summary>Pictures and levels of the stops, and lights at them and from each to the next.</summary>
    public List<Sprite> ImgMiddle = [];
    public List<Label> LabLevel = [];
    public List<Node> EffForm = [], EffTo = [];

    public string m_Btn = "Btn";

    int m_MiddleCount, m_StartLevel, m_MyLevel;
    string m_LeftName = "", m_RightName = "";

    public void InitCountLevel(int MyLevel, int leftLevel, int rightLevel, string leftName, string rightName,
        string NextLevelExp, string NextLevelBonus, string NextLevelBet, bool IfLevel)
    {
        TitleLab.Text = Text(TitleText, MyLevel + 1);
        (LabExp.Text, LabBonus.Text, LabBet.Text) = (NextLevelExp, NextLevelBonus, NextLevelBet);
        (m_MyLevel, m_StartLevel, m_MiddleCount) = (MyLevel, leftLevel, rightLevel - leftLevel - 1);
        (m_LeftName, m_RightName) = (leftName, rightName);
    }

    protected override void OnStart()
    {
        bool hasLeft = ShowMachine(MissionIconLeft, m_LeftName), hasRight = ShowMachine(MissionIconRight, m_RightName);
        if (!hasLeft)
            MoveLeftObj.X -= PictureRoom;
        Widen((hasLeft ? 0 : -PictureRoom) + (hasRight ? 0 : -PictureRoom));
        if (m_MiddleCount is >= 0 and < End)
        {
            BuildRoad();
            MarkPlayer(m_MyLevel - m_StartLevel);
        }
        if (!hasLeft)
            EffForm[0].SetActive(false);
        if (!hasRight)
            EffForm[End].SetActive(false);
    }

    void Widen(float by)
    {
        if (by == 0)
            return;
        BackGround.Size = new(BackGround.Width + by, Height);
        CloseBtn.X += by;
    }

    /// <summary>Shows a machine's picture, a built-in one or as it was downloaded; false when there is none.</summary>
    bool ShowMachine(Sprite sprite, string name)
    {
        if (PrefabIconAtlas.Find(atlas => atlas.Find(name) != null) is { } known)
            (sprite.Atlas, sprite.SpriteName) = (known, name);
        else if (Assets.Texture($"MissionIcon/1/{name}_1", optional: true) is { } picture)
            Atlases.F_ChangeImageAtlasFromResPack(sprite, $"MissionIcon/{name}", picture, tagname: "icon");
        else if (((string[])[$"icon/{name}.png", $"icon/{name}Come.png"]).FirstOrDefault(Files.F_IsExitsFileInRes) is { } file)
            Atlases.F_ChangeImageAtlasFromResPack(sprite, file, Files.F_LoadImgFromResFile(file), tagname: "icon");
        else
        {
            sprite.Node.SetActive(false);
            return false;
        }
        sprite.Size = new(180);
        return true;
    }

    void BuildRoad()
    {
        for (int i = 0; i < ObjMiddle.Count; i++)
            ObjMiddle[i].SetActive(i < m_MiddleCount);
        if (m_MiddleCount < 2)
            return;
        float longer = (m_MiddleCount - 1) * NodeRoom;
        Widen(longer);
        BackGroundLine.Size = new(410 + longer, 3);
        BackGroundLine.Node.X += longer / 2;
        RightIcon.Position = new(longer, 0, 0);
    }

    /// <param name="place">Levels since the road's beginning.</param>
    void MarkPlayer(int place)
    {
        if (m_MiddleCount == 0)
            place = 0;
        if (place < 0 || place > m_MiddleCount)
            return;
        bool isLast = place == m_MiddleCount;
        ImgMiddle[place].SpriteName = m_Btn;
        EffForm[place].SetActive(true);
        EffForm[isLast ? End : place + 1].SetActive(true);
        if (m_MiddleCount > 0)
            EffTo[place].SetActive(true);
        for (int i = 0; i <= m_MiddleCount; i++)
            LabLevel[i].Text = $"{m_StartLevel + i:n0}";
        LabLevel[End].Text = $"{m_StartLevel + m_MiddleCount + 1:n0}";
        if (isLast)
        {
            MoveDown.X += 40;
            MoveUpLeft.Node.SetActive(m_MiddleCount == 0 && MoveUpLeft.Node.ActiveSelf);
            MoveUpRight.Node.SetActive(m_MiddleCount > 0 || MoveUpRight.Node.ActiveSelf);
        }
        if (m_MiddleCount > 1 && place > 0)
            Move.Position = new Vector3(NodeRoom * Math.Min(place, m_MiddleCount - 1), 0, 0);
    }

    public void OnClickClose() => Node.Parent?.Send(nameof(OnClickClose));
}
