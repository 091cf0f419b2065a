using Game.Framework.Engine.Views;
using Game.Framework.Reels;

namespace Game.PlayTypes.Lanterns;

/// <summary>What belongs to one reel of lanterns: its bonus, its marks, its light and its badge for free spins.</summary>
public class LanternColumn : Component
{
    public Node normalLook = null!, jackpotLook = null!, light = null!, rateBadge = null!;
    public Label lb_bonus = null!, lb_jackpot_bonus = null!, rate = null!;

    /// <summary>Behind a marked cell, and on the last one that is not.</summary>
    public Template mark = null!, eft_kuangTips = null!;

    /// <summary>Rows that are seen, from the top.</summary>
    public int rows;

    readonly Dictionary<int, Node> m_marks = [];
    Node? m_hint;

    public long Bonus { get; private set; }

    /// <summary>Cuts the reel's window to its rows.</summary>
    public void Fit(NewSlotView reels, SlotColumn column)
    {
        float hidden = (column.rowCount - rows) * column.ResetStep;
        var window = column.Node.Get<ClipPanel>()!;
        (window.ClipCenter, window.ClipSize) = (new(0, hidden / 2), new(column.clipW, column.clipH - hidden));
        foreach ((int slot, _) in reels.Cells(column.myColIndex).TakeLast(rows))
            (m_marks[slot] = mark.CreateAt(Node, reels.CellPlace(slot, Node, 0.5f))).SetActive(false);
    }

    public void ShowBonus(long coins, bool hasJackpot)
    {
        normalLook.SetActive(!hasJackpot);
        jackpotLook.SetActive(hasJackpot);
        lb_bonus.Text = FunctionUtil.MomeyConvert2(Bonus = coins);
        lb_jackpot_bonus.Text = " +" + lb_bonus.Text;
    }

    public void ShowMarks(List<int> slots)
    {
        foreach ((int slot, Node marked) in m_marks)
            marked.SetActive(slots.Contains(slot));
    }

    /// <summary>With one cell to go the reel glows, and that cell is pointed out.</summary>
    public void UpdateLight()
    {
        Node[] open = [.. m_marks.Values.Where(marked => !marked.ActiveSelf)];
        light.SetActive(open.Length == 1);
        if (open is [var last])
            (m_hint ??= eft_kuangTips.Create(Node)).Position = last.Position with { Z = -15 };
        else
            FunctionUtil.DestroyObj(ref m_hint);
    }
}
