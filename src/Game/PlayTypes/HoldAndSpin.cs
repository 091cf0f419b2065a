using System.Numerics;
using Game.Framework.Reels;

namespace Game.PlayTypes;

/// <summary>A board on which prizes stay while the other cells spin again. A locked cell has a picture, a label and a frame over it.</summary>
public abstract class HoldAndSpin : PrizePlayType
{
    protected const int AllColumns = -1;

    /// <summary>The picture of a locked cell, the flash under which it comes, and its frame.</summary>
    public Template? icon_pre, turnGold, goldFrame;

    /// <summary>Where pictures lie, where frames and flashes, and where labels and all that flies.</summary>
    public Node AddLockLayer = null!, LockFrameLayer = null!, Layer200 = null!;

    public Vector3 scale_lock_label = Style.SlotIconLabelScale;
    public float duration_TurnGold = 0.75f;

    protected readonly Dictionary<int, Node> _lockMap = [], _lockLabelMap = [], _iconGoldAniMap = [];

    /// <summary>All locked cells, also those whose flash has only begun.</summary>
    readonly HashSet<int> m_locked = [];

    /// <summary>All cells that the server says are locked.</summary>
    protected abstract IEnumerable<int> Listed { get; }

    protected abstract long PrizeOf(int cell);

    public bool CheckAdded(int cell) => m_locked.Contains(cell);

    protected int[] NewCells(int colIndex = AllColumns) =>
        [.. Listed.Where(cell => !CheckAdded(cell) && Model.FindIconColIndex(cell) is { } place && (colIndex == AllColumns || place.colIndex == colIndex))];

    protected void LockAtOnce(int cell)
    {
        if (!m_locked.Add(cell))
            return;
        AddNewLockIcon(cell);
        AddLockIconGoldFrame(cell, goldFrame);
    }

    protected void LockInFlash(int cell, string sound)
    {
        m_locked.Add(cell);
        Sound(sound);
        CheckAndAddLabel(cell);
        TurnInFlash(cell, turnGold, "RespinIconChangeClip", goldFrame);
    }

    /// <summary>The cell gets a new picture and frame while a flash hides it.</summary>
    protected void TurnInFlash(int cell, Template? flash, string sound, Template? frame)
    {
        AddLockIconTurnGoldFrame(cell, flash, sound);
        After(duration_TurnGold * 0.5f, () => AddNewLockIcon(cell));
        After(duration_TurnGold * 0.9f, () => AddLockIconGoldFrame(cell, frame));
    }

    protected void AddLockIconTurnGoldFrame(int cell, Template? flash, string sound)
    {
        Put(flash, cell, LockFrameLayer, -1, "flash_")?.Destroy(duration_TurnGold);
        Sound(sound);
    }

    void AddNewLockIcon(int cell)
    {
        Replace(_lockMap, cell, Put(icon_pre, cell, AddLockLayer, name: "lockIcon_"));
        CheckAndAddLabel(cell);
        OnLocked();
    }

    /// <summary>One more cell shows its picture.</summary>
    protected virtual void OnLocked()
    {
    }

    /// <summary>All frames begin anew, to run in step.</summary>
    void AddLockIconGoldFrame(int cell, Template? frame)
    {
        Replace(_iconGoldAniMap, cell, Put(frame, cell, LockFrameLayer, name: "IconFrameAni"));
        foreach (Node each in _iconGoldAniMap.Values)
            Restart(each);
    }

    void CheckAndAddLabel(int cell)
    {
        if (!_lockLabelMap.ContainsKey(cell))
            AddRewordLabel(cell, PrizeOf(cell));
    }

    protected virtual void AddRewordLabel(int cell, long prize) => Replace(_lockLabelMap, cell,
        Describe(prize) is var (text, color) ? FunctionUtil.AddLabel(text, color, scale_lock_label, Place(cell, Layer200) with { Z = 0 }, Layer200) : null);

    /// <summary>Null only takes away what the cell had.</summary>
    protected static void Replace(Dictionary<int, Node> map, int cell, Node? made)
    {
        if (map.Remove(cell, out Node? old))
            old.Destroy();
        if (made != null)
            map[cell] = made;
    }

    /// <summary>Lets something fly from a cell to a place on the screen, and leaves it there.</summary>
    protected Node? Fly(Template? flier, int cell, Node target, float seconds)
    {
        const float OverLabels = -10;
        Node? made = Put(flier, cell, Layer200, OverLabels, "fly_");
        made?.MoveTo(Layer200.ToLocal(target.WorldPosition) with { Z = OverLabels }, seconds, Ease.InQuad);
        return made;
    }

    /// <summary>No cell is locked any more.</summary>
    protected void OutterReset()
    {
        foreach (Dictionary<int, Node> map in new[] { _lockMap, _lockLabelMap, _iconGoldAniMap })
        {
            Clear([.. map.Values]);
            map.Clear();
        }
        m_locked.Clear();
    }

    /// <summary>A board that is found on entry is to be seen before its respins go on.</summary>
    public static float RestorePause => Result is null && Respins.CanRespin ? 1.5f : 0;
}
