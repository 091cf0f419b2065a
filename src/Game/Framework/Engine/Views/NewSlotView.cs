using System.Numerics;
using Game.Framework.Reels;
using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.Views;

/// <summary>Shows what a spin brings, and is the play types' tool box for symbols and cells.</summary>
public abstract partial class NewSlotView : NewSlotBaseView
{
    // Landing animations; a machine that shows respins its own way switches them off for that time.
    public bool ScatterEnable { get; set; } = true;
    public bool BonusEnable { get; set; } = true;
    public bool SpecialIconEnable { get; set; } = true;

    public SlotIcon? GetIconByIconColIndex(GridLocation? iconColIndex) =>
        iconColIndex != null && Column(iconColIndex.colIndex) is { } column ? column.GetIconByIndex(iconColIndex.rowIndex) : null;

    public SlotIcon? GetIconByIndex(int iconIndex) => GetIconByIconColIndex(Model.FindIconColIndex(iconIndex));

    public List<SlotIcon> GetColSpinReslut(int colIndex) => Column(colIndex)?.GetResultIcon() ?? [];

    /// <summary>The symbol's number, or -1.</summary>
    public int GetIconSpIndex(int rowIndex, int colIndex)
    {
        List<SlotIcon> icons = GetColSpinReslut(colIndex);
        return rowIndex >= 0 && rowIndex < icons.Count ? icons[rowIndex].GetIconIndex() : -1;
    }

    /// <summary>The slot index of a neighbour, or -1.</summary>
    public int FindAroundIconIndex(GridLocation? iconColIndex, FindIconType type) =>
        iconColIndex != null && Neighbour(iconColIndex, type) is var cell && IsShown(cell) ? Model.TramsfornIconColIndex(cell) : -1;

    public int FindAroundIconIndex(int iconIndex, FindIconType type) => FindAroundIconIndex(Model.FindIconColIndex(iconIndex), type);

    public SlotIcon? FindAroundIcon(int iconIndex, FindIconType type) =>
        Model.FindIconColIndex(iconIndex) is { } cell && Neighbour(cell, type) is var next && IsShown(next) ? GetIconByIconColIndex(next) : null;

    static GridLocation Neighbour(GridLocation cell, FindIconType type) => type switch
    {
        FindIconType.Left => cell with { colIndex = cell.colIndex - 1 },
        FindIconType.Right => cell with { colIndex = cell.colIndex + 1 },
        FindIconType.Top => cell with { rowIndex = cell.rowIndex + 1 },
        _ => cell with { rowIndex = cell.rowIndex - 1 },
    };

    bool IsShown(GridLocation cell) => cell.rowIndex >= 0 && cell.rowIndex < GetColSpinReslut(cell.colIndex).Count;

    SlotColumn? Column(int index) => index >= 0 && index < slotColumns.Count ? slotColumns[index].OrNull() : null;

    public void ChangeSlotIcon(int iconIndex, int spIndex) => GetIconByIndex(iconIndex)?.RefreshIcon(spIndex.ToString());

    public void ChangeColSlotIcon(int colIndex, int spIndex) =>
        GetColSpinReslut(colIndex).ForEach(icon => icon.RefreshIcon(spIndex.ToString()));

    public void UpdateSlotIcon(int iconIndex, string spName) => GetIconByIndex(iconIndex)?.RefreshIcon(spName);

    public void UpdateSlotIcon(GridLocation iconColIndex, string spName) => GetIconByIconColIndex(iconColIndex)?.RefreshIcon(spName);

    /// <summary>Lets a symbol, or a copy of it, fly to the place of another.</summary>
    /// <param name="changeSp">What the copy looks like.</param>
    /// <returns>The symbol that flies.</returns>
    public SlotIcon? MoveIcon(Action? callBack, SlotIcon? from, SlotIcon? to, Node? layer = null, bool useClone = true, string? changeSp = null,
        float zInLayer = 0, float duration = 1, float delay = 0)
    {
        layer ??= EffectView.Instance.OrNull()?.iconEftsLayer;
        if (!from.Exists() || !to.Exists() || layer is null || (useClone ? from.CloneIcon(changeSp, layer, zInLayer) : from) is not { } flying)
            return null;
        After(delay, () => flying.MoveTo(to, layer, duration));
        if (callBack != null)
            After(duration + delay + 0.1f, () => callBack());
        return flying;
    }

    public SlotIcon? MoveIcon(Action? callBack, int fromIndex, int toIndex, Node? layer = null, bool useClone = true, string? changeSp = null,
        float zInLayer = 0, float duration = 1, float delay = 0) =>
        MoveIcon(callBack, GetIconByIndex(fromIndex), GetIconByIndex(toIndex), layer, useClone, changeSp, zInLayer, duration, delay);

    /// <param name="useOldFunc">The place at the start of the spin, wherever the symbol is now.</param>
    public Vector3 GetGridPosByIconIndex_Global_Discard(GridLocation? iconColIndex, bool useOldFunc = true) =>
        iconColIndex is null || Column(iconColIndex.colIndex) is not { } column ? Vector3.Zero
            : useOldFunc ? column.GetGirdPos_Global(iconColIndex.rowIndex)
            : column.GetGirdPos_Global_Discard(iconColIndex.rowIndex);

    /// <inheritdoc cref="GetGridPosByIconIndex_Global_Discard"/>
    public Vector3 GetGridPosByIndex_Global_Discard(int iconIndex, bool useOldFunc = true) =>
        GetGridPosByIconIndex_Global_Discard(Model.FindIconColIndex(iconIndex), useOldFunc);

    public Vector3 GetGridPosByIndex_Global_New(GridLocation? iconColIndex) => GetGridPosByIconIndex_Global_Discard(iconColIndex);

    public Vector3 GetGridPosByIndex_Global_New(int iconIndex) => GetGridPosByIndex_Global_Discard(iconIndex);

    public Vector3 GetSlotIconPosition_Globle(int iconIndex) => GetIconByIndex(iconIndex)?.GlobalPosition ?? Vector3.Zero;

    public Vector3 GetSlotIconPosition_Local(int iconIndex) => GetIconByIndex(iconIndex)?.Node.Position ?? Vector3.Zero;

    public Vector3 GlobalposToSlotPanelPos(Vector3 globalPos) => Node.ToLocal(globalPos);

    public Vector3 SlotIconGlobalposToSlotPanelPos(SlotIcon slotIcon) => Node.ToLocal(slotIcon.GlobalPosition);

    public void ShowAllIconGray(bool autoReset = true, bool isTween = false, float tweenDuration = 0.6f) =>
        slotColumns.ForEach(column => column.ShowAllIconGray(autoReset, isTween, tweenDuration));

    public void HideAllIconGray(bool isTween = false, float tweenDuration = 0.6f) =>
        slotColumns.ForEach(column => column.HideAllIconGray(isTween, tweenDuration));

    public void ShowAllIconGray_Shader() => slotColumns.ForEach(column => column.ShowAllIconGray_Shader());

    public void HideAllIconGray_Shader() => slotColumns.ForEach(column => column.HideAllIconGray_Shader());

    public void HideAllIconBorderEft() => slotColumns.ForEach(column => column.HideAllIconBorderEft());

    public void UpdateIconAnimZDepth(float z) => slotColumns.ForEach(column => column.UpdateIconAnimZDepth(z));

    public void ShowAllIcons() => SetColunmsShow(true);

    public void HideAllIcons() => SetColunmsShow(false);

    public void PanelMoveTo(float x, float y, float z, float duration) => Node.MoveTo(new(x, y, z), duration);

    public void PanelScaleTo(float x, float y, float z, float duration) => Node.ScaleTo(new(x, y, z), duration);

    public void PanelMoveAndScale(Vector3 position, Vector3 scale, float duration, Action? callBack = null)
    {
        if (World.Find("PlayTableObj") is { } table)
            (table.Position, table.Scale) = (position, scale);
        PanelMoveTo(position.X, position.Y, position.Z, duration);
        PanelScaleTo(scale.X, scale.Y, scale.Z, duration);
        After(duration, () =>
        {
            UpdateGrigPos();
            callBack?.Invoke();
        });
    }

    public void UpdateSlotPanelBg(string textureName, string atlasPrePath) => Repaint(newSlotPanel, "slots", textureName, atlasPrePath);

    public void UpdateLevelBg(string textureName, string atlasPrePath) => Repaint(newSlotBg, "bg", textureName, atlasPrePath);

    static void Repaint(Sprite? sprite, string spriteName, string textureName, string atlasPrePath)
    {
        if (sprite.Exists() && NewSlotCtrl.LoadAtlas(atlasPrePath, textureName) is { } atlas)
            (sprite.Atlas, sprite.SpriteName) = (atlas, spriteName);
    }

    public void SpeedUpCol(int colIndex, int addSpeed)
    {
        if (Column(colIndex) is not { } column)
            return;
        column.SpeedUp(addSpeed);
        EffectView.Instance.OrNull()?.AddColSpeedUpLight(colIndex, column);
    }

    public void DeleteColLight(int colIndex) => EffectView.Instance.OrNull()?.DeleteColLight(colIndex);

    public AudioSourceItem? PlaySound(string clipName, bool isLoop = false, Clip? targetClip = null, bool needStopPreClip = true) =>
        NewSlotCtrl.PlaySound(clipName, isLoop, targetClip, needStopPreClip);
}
