using System.Numerics;
using Game.Framework.Engine;

namespace Game.Framework.Reels;

/// <summary>
/// A symbol on a reel. The name of its sprite is its number. Around the picture it carries all that the machine lays on a cell:
/// grey, animations, borders, amounts. <see cref="Reset"/> leaves the plain picture.
/// </summary>
public partial class SlotIcon : ViewBase
{
    const string EffectFolder = "AllEff/ChangeWildEff/";

    /// <summary>The picture; its depth orders the symbols of a column.</summary>
    public Sprite sp = null!;

    /// <summary>The cell of the result that it shows, or -1.</summary>
    public int gridIndex = -1;

    /// <summary>A number that a play type keeps with the symbol until it is reset.</summary>
    public long LabelValue;

    SlotColumn? _parentColumn;
    readonly Waits m_waits = new();

    static EffectView? Effects => EffectView.Instance.OrNull();

    public void Init(string iconName, SlotColumn parentColumn)
    {
        RefreshIcon(iconName);
        _parentColumn = parentColumn;
    }

    protected override void OnDestroy()
    {
        m_waits.End();
        DoReset();
    }

    public void RefreshIcon(string iconName) => sp.SpriteName = iconName;

    public string GetIcon() => sp.SpriteName;

    /// <summary>-1 for a picture that is no symbol.</summary>
    public int GetIconIndex() => int.TryParse(sp.SpriteName, out int icon) ? icon : -1;

    public int GetDepth() => sp.Depth;

    public void UpdateDepth(int depth) => sp.Depth = depth;

    public void UpdateZDepth(float zDepth) => sp.Node.Z = zDepth;

    public void SetGridIndex(int colIndex, int RowIndex) => gridIndex = NewSlotModel.Instance.TramsfornIconColIndex(new(colIndex, RowIndex));

    public Vector3 GlobalPosition => Node.WorldPosition;

    public Vector3 GetLeftBottomPoint() => _parentColumn?.GetIconLeftBottomPoint(this) ?? Vector3.Zero;

    public Vector3 GetRightTopPoint() => _parentColumn?.GetIconRightTopPoint(this) ?? Vector3.Zero;

    /// <summary>Draws the picture again.</summary>
    public void ShowIcon() => sp.Enabled = true;

    /// <summary>Leaves out the picture, but nothing that lies on it.</summary>
    /// <param name="autoRestWhenNextSpin">Until the next spin.</param>
    public void HideIcon(bool autoRestWhenNextSpin = false)
    {
        sp.Enabled = false;
        if (autoRestWhenNextSpin)
            NewSlotCtrl.Instance.OrNull()?.newSlotView.OrNull()?.AddToResetList(this);
    }

    public void Show()
    {
        ShowIcon();
        Node.SetActive(true);
    }

    /// <summary>Hides the symbol with all that lies on it.</summary>
    public void Hide() => Node.SetActive(false);

    /// <summary>Shows a sprite of an atlas drawn on the machine's own texture; false, and nothing changes, when it has no such texture.</summary>
    public bool SetRes(string atlasPrePath, string textureName, string spriteName)
    {
        if (!sp.Dress(atlasPrePath, textureName, spriteName))
            return false;
        sp.MakePixelPerfect();
        return true;
    }

    public bool SetIcon(string atlasPrePath, string textureName, string spriteName) => SetRes(atlasPrePath, textureName, spriteName);

    public void UpdateAtalas(string atlasPrePath, string textureName) => sp.Dress(atlasPrePath, textureName, null);

    /// <summary>Becomes another symbol under an effect that stays.</summary>
    public void RefreshIconAnim(string iconName, string PrefabName)
    {
        Assets.Template(EffectFolder + PrefabName)?.Create(Node);
        RefreshIcon(iconName);
    }

    /// <summary>Another symbol in the same place, which belongs to the caller.</summary>
    /// <param name="iconSp">Its picture; null is the same one.</param>
    /// <param name="layer">Where it goes without leaving its place on the screen; null leaves it beside this one.</param>
    public SlotIcon? CloneIcon(string? iconSp = null, Node? layer = null, float zInLayer = 0)
    {
        if (_parentColumn?.iconPrefab?.Create(Node.Parent) is not { } node || node.Get<SlotIcon>() is not { } copy)
            return null;
        (node.Position, node.Scale) = (Node.Position, Node.Scale);
        copy.sp.Atlas = sp.Atlas;
        copy.sp.Size = sp.Size;
        copy.RefreshIcon(string.IsNullOrEmpty(iconSp) ? GetIcon() : iconSp);
        copy.UpdateDepth(GetDepth());
        if (layer is null)
            return copy;
        node.SetParent(layer, keepPlace: true);
        node.Z = zInLayer;
        return copy;
    }

    /// <summary>Flies in a layer to the place of another symbol.</summary>
    public void MoveTo(SlotIcon targetIcon, Node targetLayer, float duration)
    {
        const float InFront = -20;
        Node.SetParent(targetLayer, keepPlace: true);
        Node.SetActive(true);
        FunctionUtil.MoveObj(Node, Node.Position with { Z = InFront }, targetLayer.ToLocal(targetIcon.GlobalPosition) with { Z = InFront }, duration);
    }

    public void ScaleFromTo(Vector3 fromScale, Vector3 toScale, float duration) => FunctionUtil.ScaleObj(Node, fromScale, toScale, duration);

    public void Reset()
    {
        DoReset();
        Show();
    }

    /// <summary>Takes off everything but a grey that is to stay.</summary>
    public void DoReset()
    {
        gridIndex = -1;
        LabelValue = 0;
        HideBorderEft();
        HideIconEft();
        HideIconAni();
        ClearParticleEft();
        ClearLabel();
        CleanSimpleLabel();
        HideLineBorder();
        ShowIcon();
        if (!grayAutoReset)
            return;
        HideGray();
        HideShaderGray();
    }
}
