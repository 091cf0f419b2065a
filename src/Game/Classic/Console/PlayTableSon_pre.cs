namespace Game.Classic.Console;

/// <summary>One page of a machine's rules: a picture, arrows to the next ones, and the way back.</summary>
public class PlayTableSon_pre : ViewBase
{
    const float FadeWidth = 800;

    public Sprite BGImg = null!, EndImg = null!, LeftImg = null!, RightImg = null!;
    public Node EndObj = null!, LeftObj = null!, RightObj = null!;

    public void F_InitPlayTable(string picture, string end, string left, string right, string tag)
    {
        foreach ((Sprite sprite, string name) in ((Sprite, string)[])[(BGImg, picture), (EndImg, end), (LeftImg, left), (RightImg, right)])
            Atlases.F_ChangeImageAtlasFromResPack(sprite, name,
                Files.F_GetTextureInResPack(Machine.name, name), tagname: tag);
        if (!DB.IsVerticalMission)
            return;
        LeftObj.Position = new(-230, -460, -1);
        RightObj.Position = new(230, -460, -1);
        EndObj.Position = new(0, -460, -1);
    }

    protected override void OnEnable() => Fade();

    protected override void OnLateFrame() => Fade();

    /// <summary>Fades the page with its way from the middle: its neighbours show only while the pages turn.</summary>
    void Fade() => Node.Alpha = Math.Clamp(1.2f - Math.Abs(Node.X + Node.Parent!.X) / FadeWidth, 0, 1);

    public void ShowButtons(bool shown)
    {
        EndObj.SetActive(shown);
        LeftObj.SetActive(shown);
        RightObj.SetActive(shown);
    }

    public void OnClickRight() => Node.Parent?.Send("ChangeNextGroup");

    public void OnClickLeft() => Node.Parent?.Send("ChangeUpGroup");

    public void OnClickBackToGame() => Node.Parent?.Parent?.Send("OnClickBackToGame");
}
