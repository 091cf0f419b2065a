/*
 * Carries one box through its opening. A touch only reports the box's id to the parent; the
 * outcome comes in through F_StartOpenBox, which stores it and starts the tween. OpenBoxAnimStart
 * starts the burst and shows the find, and the end of the burst comes back as OpenShowEnd, which
 * informs the parent. F_GameEnd skips tween, burst and light. F_InitBoxInfo has to run first,
 * because the later steps use the id and both flight targets.
 */
using System.Numerics;

namespace Game.MiniGames.Scenes;

/// <summary>A box of a data-driven game: it idles until it is touched, shrinks away, and bursts into what it holds.</summary>
public class PlayGameClickBox_pre : PickPiece
{
    public TouchArea SelectClickBox = null!;

    /// <summary>What was found, and the box itself as it looks when the player has passed it by.</summary>
    public Sprite CovertImg = null!, ContentImg = null!;

    public Label ScoreNum = null!;
    public BoxAnim_pre BoxAnim = null!;
    public OpenBox_pre OpenBoxAnim = null!;
    public Tween AnimTween = null!;
    public Template RedFly = null!, GreenFly = null!;
    public Node Found = null!;
    public string openBoxName = "OpenBox";

    int m_BoxId, m_AddPick;
    long m_boxScore;
    Vector2 m_mulPos, m_stepPos;
    bool m_IsEndOpen;

    public bool V_IsOpen { get; private set; }

    static PickTable BoxData => new(NewGame.BoxData);

    public void F_InitBoxInfo(int id, Vector2 multiplierPlace, Vector2 picksPlace)
    {
        (m_BoxId, m_mulPos, m_stepPos) = (id, multiplierPlace, picksPlace);
        if (NewGame.BoxType == EM_GameBox.AnimBox)
            BoxAnim.F_Init(BoxData.List("waitAnim")[id]);
        SelectClickBox.Size = BoxData.Point("CovertImgSize");
        Place(ScoreNum.Node, BoxData.Point("UpLabPos"));
        Dress(ScoreNum, BoxData.Point("UpLabSize"), BoxData.Tint("ScoreColor"));
    }

    public void OnClick()
    {
        if (!V_IsOpen)
            Node.Parent!.Send(nameof(MiniPlayMgr.ClickBoxReturnValue), m_BoxId);
    }

    public void F_StartOpenBox(long value, int addPick)
    {
        Open(value, addPick);
        Play("MiniGameHitItem");
        AnimTween.PlayForward();
    }

    public void F_GameEnd(long value, int addPick)
    {
        Open(value, addPick);
        // Set before Reveal, which reads it to leave out the coin picture and to choose the Gray
        // pictures for finds.
        m_IsEndOpen = true;
        Reveal();
        ContentImg.Color = ScoreNum.Color = BoxData.Tint("NotSelColor");
        ContentImg.Node.SetActive(ShowPicture(ContentImg, BoxData.List("ContentImgList")[m_BoxId]));
    }

    /// <summary>
    /// The box counts as open and stops taking touches before any animation runs, so a second touch
    /// during the tween reports nothing.
    /// </summary>
    void Open(long value, int addPick) => (V_IsOpen, m_boxScore, m_AddPick, SelectClickBox.Enabled) = (true, value, addPick, false);

    public void OpenBoxAnimStart()
    {
        OpenBoxAnim.F_Init(openBoxName);
        Reveal();
        Found.SetActive(true);
        Play("MiniGameHitScore");
        if (m_boxScore == PickFind.MorePicks)
            RedFly_pre.Launch(RedFly, Node, m_stepPos, BoxData["Picks"]);
        else if (m_boxScore == PickFind.Multiplier)
            RedFly_pre.Launch(GreenFly, Node, m_mulPos, BoxData["Mutil"]);
    }

    public void OpenShowEnd() => Node.Parent!.Send(nameof(MiniPlayMgr.BoxOpenRealy));

    void Reveal()
    {
        BoxAnim.F_PlayAnimEnd();
        if (m_boxScore > 0)
        {
            ScoreNum.Text = $"{m_boxScore:n0}";
            FadeIn(ScoreNum.Node);
        }
        // Coins get a picture only in a box the player opened, finds in both cases if ShowFind has
        // one, and 0 gets none. At the game's end 500 shows just its number, while -1 shows its
        // picture.
        if (m_boxScore > 0 ? !m_IsEndOpen : m_boxScore < 0 && ShowFind())
            FadeIn(CovertImg.Node);
    }

    /// <summary>Two more picks may have a picture of their own; the one of more picks stands in for what is missing.</summary>
    bool ShowFind()
    {
        string grey = m_IsEndOpen ? "Gray" : "", picks = BoxData["addPicks" + grey];
        // The 2 is added to the picture's name, not to the attribute's: if addPicks says "p", two
        // more picks try "p2" first and then "p".
        string wanted = m_boxScore == PickFind.Multiplier ? BoxData["addMutil" + grey] : m_AddPick == 2 ? picks + "2" : picks;
        return ShowPicture(CovertImg, wanted) || ShowPicture(CovertImg, picks);
    }
}
