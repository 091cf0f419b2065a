/*
 * Holds the state of the scratch-card event on top of TokenBoard, which reaches the card count
 * through the two overrides. TakeBoard adds the progress and the event's resources, and
 * UpdateByFlipCardRespond takes the reply to a scratched card.
 */
using System.Xml;
using Game.Resources;

namespace Game.Data.Players;

/// <summary>The scratch-card event.</summary>
public class ScratchData() : TokenBoard("scratchProgress", "scratchRich", "scratchNum")
{
    /// <summary>Cards that are left.</summary>
    public int diceCount;

    public bool getNewDiceCount;
    public float rewordProgess;
    public long bonus;

    /// <summary>Kind and value of the last card, joined by "-".</summary>
    public string? scratchResult;

    protected override int Count { get => diceCount; set => diceCount = value; }
    protected override bool HasNewCount { set => getNewDiceCount = value; }

    protected override void TakeBoard(Reply board)
    {
        // Without the attribute the earlier progress stays.
        rewordProgess = board.Float("stepProgess", rewordProgess);
        // The resource name counts from 1: type 0 loads "scratch1".
        if (board.Has("http"))
            ModulesResManager.Instance.AddWithScene($"scratch{type + 1}", board.Text("http"));
    }

    public void UpdateByFlipCardRespond(string xml, XmlDocument? doc)
    {
        // Parses xml itself and doesn't use doc. Without a board the progress and status stay, but
        // bonus and card result are still read, each keeping its old value if missing.
        Reply root = Reply.Parse(xml), result = root["result"], board = root["scratchRich"];
        if (board.Exists)
        {
            TakeCommon(board);
            rewordProgess = board.Float("stepProgess", rewordProgess);
            status = 1;
        }
        bonus = result.Long("bonus", bonus);
        scratchResult = result.Text("scratchRes", scratchResult);
    }
}
