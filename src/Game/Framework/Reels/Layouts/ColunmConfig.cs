namespace Game.Framework.Reels.Layouts;

/// <summary>One column of a reel panel; sizes are in units of the panel.</summary>
public class ColunmConfig
{
    /// <summary>The column's fillers come from a range of their own.</summary>
    public bool isSpecial;

    /// <summary>Symbols grow towards the middle of the window.</summary>
    public bool rollScale = true;

    public int index;
    public float x, y;

    /// <summary>Symbols to be seen.</summary>
    public int iconCount;

    public float iconWidth, iconHeight;

    /// <summary>The window, and how far its middle is off the column's.</summary>
    public float clipWidth, clipHeight, clipX, clipY;

    /// <summary>The gap between two symbols.</summary>
    public float iconInternal;

    /// <summary>Units in a second.</summary>
    public float rollSpeed;

    public bool randomLong;

    public ColunmConfig() { }

    public ColunmConfig(Reply column)
    {
        isSpecial = column.Text("mark") == "Special";
        rollScale = column.Text("rollScale") != "false";
        index = column.Int("index");
        x = column.Float("x");
        y = column.Float("y");
        iconCount = column.Int("iconCount");
        iconWidth = column.Float("iconWidth");
        iconHeight = column.Float("iconHeight");
        Fields clip = column.Split("clipRange");
        (clipWidth, clipHeight) = (clip.Float(0), clip.Float(1));
        iconInternal = column.Float("iconInternal");
        rollSpeed = iconHeight * column.Int("rollSpeed");
        randomLong = column.Text("randomLong") == "true";
    }

    public override string ToString() =>
        $"ColunmData -> index: {index} x:{x} y:{y} iconCount:{iconCount} iconWidth:{iconWidth} iconHeight: {iconHeight}"
        + $" clipWidth:{clipWidth} clipHeight:{clipHeight} iconInternal:{iconInternal} rollSpeed:{rollSpeed}";
}
