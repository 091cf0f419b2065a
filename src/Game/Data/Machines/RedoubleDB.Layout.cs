/*
 * Loads the GameSet text of the machine named by m_ScenceName and turns it into one of two
 * layouts, chosen by the name of its top element. The name root fills the reused classic record
 * through ReadClassicLayout; another name gives a new MiniGameBase whose tables hold free
 * attributes. F_InitMiniGame sets the scene name just before it calls GetMiniGameXml. Whether
 * m_NewGameData is null afterwards decides how MiniInfo_CallBack stores the server's result, so
 * the layout must be read before that answer is handled.
 */
using System.Numerics;

namespace Game.Data.Machines;

/// <summary>Reads the layout of a pick game from the machine's package.</summary>
public partial class RedoubleDB
{
    /// <summary>A data-driven pick game: what its scene is made of, as free attributes.</summary>
    public class MiniGameBase
    {
        /// <summary>
        /// A table is null when the file lacks its element. GameData later takes in the attributes
        /// of the server's result as well.
        /// </summary>
        public Dictionary<string, string>? GameData, StartData, BoxData, EndData;
        public EM_MiniGameType GameType;
        public EM_GameStartWin StartType;
        public EM_GameBox BoxType;
        public EM_GameEndWin EndType;
    }

    /// <summary>A classic pick game: places, pictures and colours of its fixed scene.</summary>
    public class SelectLimtMiniGame
    {
        // start window
        public Vector2 startWinPos, startBtnPos, startInfoPos;
        public string StartBtnInfo = "", SelectPicks = "", NotPicks = ""; // buttons that choose the number of picks
        public Color SelectImgColor, SelectFontColor, NotPicksImgColor, NotPicksFontColor;

        // end window
        public Vector2 endWinPos, endBtnPos, endInfoPos, endScorePos;

        // boxes: their places, pictures closed and opened, labels
        public List<Vector2>? ContentInfo;
        public string? ContentFails, ContentScore, ContentPicks, ContentMulti;
        public string LabFails = "", OpenAnim = "", LightLeft = "", LightRight = "";
        public List<string>? CovertImgList, ResultImgList, ContentImgList;
        public List<float>? CovertImgZoom;
        public Color ScoreColor, NotSelColor;
        public Vector2 UpLabPos, UpLabSize, CovertImgSize;

        // marks for empty boxes
        public Vector2 DeadPos, Err1, Err2, ErrInfo, ErrLabSize;
        public Color ErrInfoColor;
        public string EndLight = "";

        // running score and multiplier
        public Vector2 scorPos, scor, LabSize, MultipPos, MultipSize;
        public Color LabColor, MultipColor;
        public string ChangeMutil = "", ChangePicks = "";
    }

    /// <summary>
    /// About 0.72 of full brightness, for the buttons not chosen when the file names no colour for
    /// them.
    /// </summary>
    static readonly Color s_grey = new(184 / 255f, 184 / 255f, 184 / 255f);

    public void GetMiniGameXml()
    {
        // Cleared before the file is read, so a missing file or a classic layout leaves null, and
        // MiniInfo_CallBack then goes by the machine's GameType.
        m_NewGameData = null;
        Reply file = Reply.Parse(Files.F_GetStringInResPack(m_ScenceName, "GameSet") ?? "", $"{m_ScenceName}/GameSet");
        if (!file.Exists)
            return;
        m_xmlDoc = file.Document;
        if (file.Name == "root")
        {
            // Drops the picks and the score of the game before; F_GetMiniGameInfo does so again
            // when it asks for the result.
            ResetGameInfo();
            ReadClassicLayout(file, m_miniGameInfo);
            return;
        }
        m_NewGameData = new()
        {
            GameData = Table("game"),
            StartData = Table("start"),
            BoxData = Table("box"),
            EndData = Table("end"),
            GameType = (EM_MiniGameType)file["game"].Int("type"),
            StartType = (EM_GameStartWin)file["start"].Int("type"),
            BoxType = (EM_GameBox)file["box"].Int("type"),
            EndType = (EM_GameEndWin)file["end"].Int("type"),
        };

        Dictionary<string, string>? Table(string element) => file[element].Exists ? file[element].AddTo([]) : null;
    }

    /// <summary>The record is used again: what a file leaves out keeps the value of the game before.</summary>
    static void ReadClassicLayout(Reply file, SelectLimtMiniGame game)
    {
        // Values outlast a game only in the parts tested with Has or Exists, and in PicksImg and
        // MultiImg. The other fields are set anew at each read, even when their attribute is
        // absent.
        Reply start = file["startPopWin"], end = file["endPopWin"], panel = file["gamePanel"];
        Reply misses = file["errPanel"], score = file["infoPanel"], multiplier = file["MultipPanel"];

        (game.startWinPos, game.startBtnPos, game.startInfoPos) = (Point(start, "pos"), Point(start, "StartBtn"), Point(start, "WinImg"));
        // PicksBtn decides for the whole group: without it, the images and colours that go with it
        // are not read either.
        if (start.Has("PicksBtn"))
        {
            (game.StartBtnInfo, game.SelectPicks, game.NotPicks) = (start.Text("PicksBtn"), start.Text("selImg"), start.Text("NotSel"));
            (game.SelectImgColor, game.SelectFontColor) = (Tint(start, "selImgColor", Color.White), Tint(start, "SelFontColor", Color.White));
            (game.NotPicksImgColor, game.NotPicksFontColor) = (Tint(start, "NotSelColor", s_grey), Tint(start, "NotSelFontColor", s_grey));
        }

        (game.endWinPos, game.endBtnPos) = (Point(end, "pos"), Point(end, "StartBtn"));
        (game.endInfoPos, game.endScorePos) = (Point(end, "WinImg"), Point(end, "scorePos"));

        // Pairs x and y by position and stops at the shorter list: x of 10, 20, 30 with y of 5, 6
        // gives two places, (10, 5) and (20, 6).
        game.ContentInfo = [.. panel.Split("PosXList").Ints().Zip(panel.Split("PosYList").Ints(), (x, y) => new Vector2(x, y))];
        (game.ContentFails, game.ContentScore) = (panel.Text("FailsImg"), panel.Text("ScoreImg"));
        // The present value is handed in as the fallback, so a file without PicksImg keeps it; it
        // can still be null until a file names one.
        game.ContentPicks = panel.Text("PicksImg", game.ContentPicks!);
        game.ContentMulti = panel.Text("MultiImg", game.ContentMulti!);
        (game.LabFails, game.OpenAnim) = (panel.Text("falseLab"), panel.Text("openAnim"));
        (game.LightLeft, game.LightRight) = (panel.Text("lightLeft"), panel.Text("lightRight"));
        game.CovertImgList = [.. panel.Split("CovertImgList").Texts()];
        game.ContentImgList = [.. panel.Split("ContentImgList").Texts()];
        if (panel.Has("ResultImgList"))
            game.ResultImgList = [.. panel.Split("ResultImgList").Texts()];
        game.CovertImgZoom = panel.Split("CovertImgZoom").Floats();
        (game.ScoreColor, game.NotSelColor) = (Tint(panel, "Color"), Tint(panel, "NotSelColor"));
        (game.UpLabPos, game.UpLabSize, game.CovertImgSize) = (Point(panel, "UpLabPos"), Point(panel, "UpLabSize"), Point(panel, "CovertImgSize"));

        (game.DeadPos, game.Err1, game.Err2) = (Point(misses, "pos"), Point(misses, "err1Pos"), Point(misses, "err2Pos"));
        // The test of scorePos covers the colour and the size too.
        if (misses.Has("scorePos"))
            (game.ErrInfo, game.ErrInfoColor, game.ErrLabSize) = (Point(misses, "scorePos"), Tint(misses, "Color"), Point(misses, "Size"));
        game.EndLight = misses.Text("endLight");

        (game.scorPos, game.scor, game.LabColor, game.LabSize) =
            (Point(score, "pos"), Point(score, "scorePos"), Tint(score, "Color"), Point(score, "Size"));
        if (multiplier.Exists)
            (game.MultipPos, game.MultipColor, game.MultipSize) =
                (Point(multiplier, "pos"), Tint(multiplier, "Color"), Point(multiplier, "Size"));
        (game.ChangeMutil, game.ChangePicks) = (file["AddNum"].Text("Mutil"), file["AddNum"].Text("Picks"));
    }

    static Vector2 Point(Reply element, string name)
    {
        Fields point = element.Split(name);
        // Whole numbers, x first; sizes are read this way as well as places.
        return new(point.Int(0), point.Int(1));
    }

    /// <summary>Red, green and blue from 0 to 255.</summary>
    static Color Tint(Reply element, string name, Color otherwise = default)
    {
        Fields parts = element.Split(name);
        // The parts 255, 102, 51 become 1, 0.4, 0.2. An attribute without parts gives the
        // fallback, which is the default Color unless the caller passes another.
        return parts.Any ? new(parts.Float(0) / 255, parts.Float(1) / 255, parts.Float(2) / 255) : otherwise;
    }
}
