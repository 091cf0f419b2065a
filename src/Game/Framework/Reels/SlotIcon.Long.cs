namespace Game.Framework.Reels;

/// <summary>Here: a tall picture over several cells of the column.</summary>
public partial class SlotIcon
{
    Sprite? _longSpObj;

    /// <summary>Lays the picture from the top of one cell down, or from the bottom of another one up; false without such a picture.</summary>
    /// <param name="smallHeight">Height of a cell.</param>
    /// <param name="coverMinIndex">The lowest cell; from 0 the highest counts.</param>
    public bool ChangeToLongIcon(string atlasPreName, string textureName, string spriteName, float longHeight, float smallHeight,
        int coverMaxIndex, int coverMinIndex, float zDepth)
    {
        bool fromBelow = coverMinIndex != 0;
        if (_parentColumn?.GetIconByIndex(fromBelow ? coverMinIndex : coverMaxIndex) is not { } end)
            return false;
        var sprite = new Sprite { SpriteName = spriteName, Size = new(256, longHeight), Depth = 300 };
        if (!sprite.Dress(PackageArt.Animations + atlasPreName, textureName, spriteName))
            return false;
        ClearLong();
        float reach = (longHeight - smallHeight) / 2;
        var node = new Node($"long_cover{coverMinIndex}_{coverMaxIndex}") { Position = new(0, end.Node.Y + (fromBelow ? reach : -reach), zDepth) };
        node.SetParent(Node.Parent);
        _longSpObj = node.Add(sprite);
        return true;
    }

    public void ClearLong()
    {
        _longSpObj?.Node.Destroy();
        _longSpObj = null;
    }

    /// <summary>Slides the tall picture to the middle of the column.</summary>
    public void TweenFullCover(float duration, Action? callBack = null)
    {
        if (!_longSpObj.Exists())
            return;
        Node cover = _longSpObj.Node;
        cover.SetParent(Node.Parent?.Parent, keepPlace: true);
        cover.MoveTo(cover.Position with { Y = 0 }, duration, end: callBack);
    }
}
