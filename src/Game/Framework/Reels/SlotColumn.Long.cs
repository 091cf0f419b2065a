namespace Game.Framework.Reels;

/// <summary>Here: tall pictures over several cells, and tall animations over the whole column.</summary>
public partial class SlotColumn
{
    /// <summary>The next spin takes the tall animation away, too.</summary>
    public bool autoCleanLong = true;

    /// <summary>The symbol that draws the tall picture.</summary>
    public SlotIcon? longSlotIcon;

    Node? _longSpAni;

    /// <inheritdoc cref="SlotIcon.ChangeToLongIcon"/>
    public void SetLongIcon(string atlasPreName, string textureName, string spriteName, float longHeight, int coverMaxIndex, int coverMinIndex,
        bool clearPre = true, float zDepth = 0)
    {
        if (clearPre)
            ClearLongIcon();
        SlotIcon? icon = GetIconByIndex(0);
        if (icon?.ChangeToLongIcon(atlasPreName, textureName, spriteName, longHeight, ResetStep, coverMaxIndex, coverMinIndex, zDepth) == true)
            longSlotIcon = icon;
    }

    public void ClearLongIcon()
    {
        if (longSlotIcon.Exists())
            longSlotIcon.ClearLong();
        longSlotIcon = null;
        if (autoCleanLong)
            ClearLongAni();
    }

    public void PlayLongAni(string atlasPreName, string textureName, string spriteName, float longHeight, float zDepth = 0)
    {
        var sprite = new Sprite { Size = new(256, longHeight) };
        if (EffectView.Instance.OrNull() is not { } effects || !sprite.Dress(PackageArt.Animations + atlasPreName, textureName, spriteName))
            return;
        ClearLongAni();
        _longSpAni = new Node($"long_cover_{myColIndex}_full") { Position = new(0, 0, zDepth) };
        _longSpAni.SetParent(Node);
        var frames = new Node("spAni");
        frames.SetParent(_longSpAni);
        frames.Add(sprite);
        frames.Add(new FrameAnimation { Rate = 13 });
        _longSpAni.SetParent(effects.iconEftsLayer, keepPlace: true);
        _longSpAni.Scale = new(1, 1.01f, 1);
    }

    public void ClearLongAni() => FunctionUtil.DestroyObj(ref _longSpAni);

    /// <summary>Slides the tall picture over the whole column; false when there is none.</summary>
    public bool TweenFullCover(float duration, Action? callBack = null, string clipName = "")
    {
        if (!longSlotIcon.Exists())
            return false;
        longSlotIcon.TweenFullCover(duration, callBack);
        FunctionUtil.PlaySound(clipName, duration);
        return true;
    }
}
