using System.Xml;
using Game.Resources;

namespace Game.Data.Players;

/// <summary>The gift-pick event.</summary>
public class ThanksgivingData() : TokenBoard("santaProgress", "santaGift", "pickNum")
{
    public bool getNewCount;

    /// <summary>The level being played, and the picks that are left.</summary>
    public int step, pickNum;

    /// <summary>State of each box of the level; 0 is not picked yet.</summary>
    public int[]? opStates;

    public long stepBonus;
    public long bonus, finalBonus;

    /// <summary>Kind and value of the last pick, joined by "-".</summary>
    public string? pickRes;

    protected override int Count { get => pickNum; set => pickNum = value; }
    protected override bool HasNewCount { set => getNewCount = value; }

    protected override void TakeBoard(Reply board)
    {
        TakeStep(board);
        if (board.Has("http"))
            ModulesResManager.Instance.AddWithScene($"thanksgivingday{type + 1}", board.Text("http"));
    }

    void TakeStep(Reply board)
    {
        step = board.Int("step", step);
        if (board.Has("opState"))
            opStates = [.. board.Split("opState", ',').Ints()];
        stepBonus = board.Long("stepBonus", stepBonus);
    }

    public void UpdateByPickRespond(string xml, XmlDocument? doc)
    {
        Reply root = Reply.Parse(xml), result = root["result"], board = root["santaGift"];
        bonus = result.Long("bonus", bonus);
        finalBonus = result.Long("finalBonus", finalBonus);
        pickRes = result.Text("pickRes", pickRes);
        TakeCommon(board);
        TakeStep(board);
    }

    public int GetBoxState(int index) => opStates is { } states && (uint)index < states.Length ? states[index] : -1;
}
