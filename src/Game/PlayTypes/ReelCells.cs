using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Engine.Views;
using Game.Framework.Reels;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes;

/// <summary>Cells of the reels, for what is laid on them.</summary>
public static class ReelCells
{
    /// <summary>The symbols that a column has stopped on, or is about to, from its lowest row up.</summary>
    public static IEnumerable<(int Slot, SlotIcon Icon)> Cells(this NewSlotView reels, int colIndex) =>
        reels.GetColSpinReslut(colIndex).Select((icon, row) => (NewSlotModel.Instance.TramsfornIconColIndex(new(colIndex, row)), icon));

    /// <summary>The middle of a cell in the space of a layer, also while its reel rolls or the panel moves.</summary>
    public static Vector3 CellPlace(this NewSlotView reels, int slotIndex, Node layer, float z)
    {
        GridLocation cell = NewSlotModel.Instance.FindIconColIndex(slotIndex) ?? new();
        SlotColumn column = reels.slotColumns[cell.colIndex];
        return layer.ToLocal(column.Node.ToWorld(new(0, column.ResetStep * (cell.rowIndex + 0.5f) - column.clipH / 2, 0))) with { Z = z };
    }

    /// <summary>Where an object stands, in the space of a layer.</summary>
    public static Vector3 PlaceIn(this Node node, Node layer, float z) => layer.ToLocal(node.WorldPosition) with { Z = z };

    public static Node CreateAt(this Template template, Node layer, Vector3 place, string name = "")
    {
        Node made = template.Create(layer);
        made.Position = place;
        if (name != "")
            made.Name = name;
        return made;
    }

    /// <summary>Makes something in the middle of the screen, in front of the machine.</summary>
    public static Node CreateOnScreen(this Template template, float z) => template.CreateAt(World.Current.Find("Camera") ?? World.Current.Root, new(0, 0, z));

    /// <summary>A shot has arrived: its burst takes the place of its light, and after some seconds it is gone.</summary>
    public static void Burst(this Node shot, float seconds)
    {
        shot.Find("normal")?.SetActive(false);
        shot.Find("baozha")?.SetActive(true);
        shot.Destroy(seconds);
    }

    /// <summary>Shows an effect from its beginning.</summary>
    public static void Replay(this Node effect)
    {
        effect.SetActive(false);
        effect.SetActive(true);
    }
}
