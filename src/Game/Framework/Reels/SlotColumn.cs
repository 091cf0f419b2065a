using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Reels.Layouts;
using static Game.Framework.Engine.NewSlotConst;

namespace Game.Framework.Reels;

/// <summary>
/// A column of reels on the configurable framework: a strip of symbols that moves as one object behind a window. Symbols that leave
/// it below come back above. To stop, the result is written into the symbols above the window, and the strip runs until it stands there.
/// </summary>
public partial class SlotColumn : ViewBase
{
    /// <summary>For each row of the window there are as many symbols on the strip.</summary>
    const int Spare = 4;

    const string Empty = "21";

    /// <summary>The template of a symbol.</summary>
    public Template iconPrefab = null!;

    public int myColIndex;

    /// <summary>Rows of the result.</summary>
    public int colResultslen;

    /// <summary>The place on the strip where the result begins, -1 as long as there is none.</summary>
    public int startChangeIconIndex;

    /// <summary>The way from one symbol to the next.</summary>
    public float ResetStep;

    public float clipW, clipH;

    /// <summary>The depth for the next symbol that comes back above.</summary>
    public int iconMinDepth;

    /// <summary>The strip, its lowest symbol first.</summary>
    readonly List<SlotIcon> _slotIcons = [];

    /// <summary>Symbols that are always empty, on machines whose reels have gaps.</summary>
    readonly HashSet<SlotIcon> _emptyIcons = [];

    /// <summary>Where the cells of the result were at the last look.</summary>
    readonly List<Vector3> _iconGridPos = [];

    Node _iconsParentTF = null!;
    bool _isSpecial;
    float _iconWidth, _iconHeight;

    static NewSlotModel Model => NewSlotModel.Instance;

    public int rowCount { get; private set; }

    float ClipTop => clipH / 2;

    float ClipBottom => -clipH / 2;

    protected override void OnCreate() => _iconsParentTF = Node.Find("Icons")!;

    /// <param name="initStopAnchorType">None takes the machine's.</param>
    public void Init(ColunmConfig colunmCfg, Action? initCallBack = null, RollStopAnchor initStopAnchorType = RollStopAnchor.None)
    {
        myColIndex = colunmCfg.index;
        rowCount = colResultslen = colunmCfg.iconCount;
        (_iconWidth, _iconHeight) = (colunmCfg.iconWidth, colunmCfg.iconHeight);
        ResetStep = _iconHeight + colunmCfg.iconInternal;
        _originalSpeed = rollSpeed = colunmCfg.rollSpeed;
        _isSpecial = colunmCfg.isSpecial;
        _needRollScale = colunmCfg.rollScale;
        (clipW, clipH) = (colunmCfg.clipWidth, colunmCfg.clipHeight);
        if (Node.Get<ClipPanel>() is { } window)
            (window.ClipCenter, window.ClipSize) = (new(colunmCfg.clipX, colunmCfg.clipY), new(clipW, clipH));

        UpateStartY(initStopAnchorType == RollStopAnchor.None ? Model.typeViewConfigVo.stopAnchorType : initStopAnchorType);
        InitView();
        initCallBack?.Invoke();
    }

    /// <summary>Where the lowest symbol stands at first, so that the strip already rests as it does after a spin.</summary>
    public void UpateStartY(RollStopAnchor stopAnchorType)
    {
        _nextIconResetToY = stopAnchorType switch
        {
            RollStopAnchor.AnchorMiddle => ClipBottom,
            RollStopAnchor.AnchorBottom => ClipBottom + ResetStep / 2,
            RollStopAnchor.Anchor3_3_InLine => -ResetStep,
            _ => rowCount switch { 3 => -ResetStep, 2 => -110, _ => 0 },
        };
        _nextResetY = _nextIconResetToY - ResetStep;
    }

    void InitView()
    {
        int filled = Model.needRamdomEmpty ? World.Random.Next(2) : -1;
        for (int i = 0; i < Spare * rowCount; i++)
        {
            Node node = iconPrefab.Create(_iconsParentTF);
            node.Name = "Icon_" + i;
            node.Position = new(0, _nextIconResetToY, 0);
            if (node.Get<SlotIcon>() is not { } icon)
                continue;
            icon.Init(Empty, this);
            icon.sp.Size = new(MathF.Min(_iconWidth, _iconHeight));
            if (filled == -1 || i % 2 == filled || _isSpecial)
                ShowFirst(icon);
            else
                _emptyIcons.Add(icon);
            icon.UpdateDepth(iconMinDepth = -i);
            _slotIcons.Add(icon);
            _nextIconResetToY += ResetStep;
        }
        UpdateGridPos();
        ScaleIcons();
    }

    /// <summary>The machine opens without scatters: some of them at rest would pass for a win that nothing follows.</summary>
    void ShowFirst(SlotIcon icon)
    {
        int draws = 0;
        do
            ShowFiller(icon);
        while (icon.GetIconIndex() is IconType_12_Bonus or IconType_13_Scatter && ++draws < 20);
    }

    void ShowFiller(SlotIcon icon) => ShowSymbol(icon, Model.GetRandomIcon(myColIndex, _isSpecial));

    void ShowSymbol(SlotIcon icon, string symbol, string? label = null, long value = NoValue)
    {
        icon.RefreshIcon(symbol);
        CheckAddLabel(icon, symbol, label, value);
    }

    /// <summary>Takes away what lay over the whole column.</summary>
    public void CleanView() => ClearLongIcon();

    public List<SlotIcon> GetAllSlotIcons() => _slotIcons;

    /// <summary>The result, from the lowest row up.</summary>
    public List<SlotIcon> GetResultIcon() => _slotIcons.GetRange(First, Math.Min(colResultslen, _slotIcons.Count - First));

    public List<SlotIcon> GetSlotIconsOutOfReslut() => [.. _slotIcons.Except(GetResultIcon())];

    int First => Math.Max(0, startChangeIconIndex);

    /// <summary>A symbol of the result by its row.</summary>
    public SlotIcon? GetIconByIndex(int iconIndex)
    {
        int place = startChangeIconIndex + iconIndex;
        if (startChangeIconIndex == -1)
            Log.Error(" Fail to get startChangeIconIndex : -1");
        else if (place < 0 || place >= _slotIcons.Count)
            Log.Error(" Out of indexRange : " + place);
        else
            return _slotIcons[place];
        return null;
    }

    /// <summary>A symbol by its place on the strip.</summary>
    public SlotIcon GetIconByIndexMore(int index) => _slotIcons[index];

    public int GetIconIndex(SlotIcon icon) => _slotIcons.IndexOf(icon);

    public void UpdateGridPos()
    {
        _iconGridPos.Clear();
        foreach (SlotIcon icon in GetResultIcon())
            _iconGridPos.Add(Node.ToLocal(icon.GlobalPosition));
    }

    /// <summary>Where a row was at the last <see cref="UpdateGridPos"/>.</summary>
    public Vector3 GetGirdPos_Global(int index) => index >= 0 && index < _iconGridPos.Count ? Node.ToWorld(_iconGridPos[index]) : Vector3.Zero;

    /// <summary>Where a row is now.</summary>
    public Vector3 GetGirdPos_Global_Discard(int index) => GetIconByIndex(index)?.GlobalPosition ?? Vector3.Zero;

    public Vector3 GetIconRightTopPoint(SlotIcon? slotIcon) => Corner(slotIcon, 0.5f);

    public Vector3 GetIconLeftBottomPoint(SlotIcon? slotIcon) => Corner(slotIcon, -0.5f);

    public Vector3 GetIconRightTopPoint(int slotIndex) => Corner(GetIconByIndex(slotIndex), 0.5f);

    public Vector3 GetIconLeftBottomPoint(int slotIndex) => Corner(GetIconByIndex(slotIndex), -0.5f);

    Vector3 Corner(SlotIcon? icon, float part) =>
        icon is null ? Vector3.Zero : icon.GlobalPosition + new Vector3(_iconWidth, _iconHeight, 0) * part;

    /// <summary>Copies the result into a layer, where it belongs to the caller.</summary>
    /// <param name="changeIcon">Another picture for all of them.</param>
    public void CloneResultIconTo(Node targetLayer, string? changeIcon = null, float zDepth = 0)
    {
        foreach (SlotIcon icon in GetResultIcon())
            if (icon.CloneIcon(changeIcon) is { } copy)
            {
                copy.Node.Z = -0.65f;
                copy.Node.SetParent(targetLayer, keepPlace: true);
            }
    }

    /// <summary>Moves the strip up by some cells, and the result stays where it is.</summary>
    public void SetOffsetShow(int stepOffset)
    {
        _iconsParentTF.Y += stepOffset * ResetStep;
        startChangeIconIndex -= stepOffset;
    }

    public void UpdateIconAnimZDepth(float value) => _slotIcons.ForEach(icon => icon.iconAnimZDepth = value);
}
