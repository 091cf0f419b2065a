/*
 * Switches the background and four edges of a cell's frame on or off. Show sets all five each
 * time, so nothing lingers from an earlier call.
 */
namespace Game.Framework.Reels;

/// <summary>A frame around a cell, side by side.</summary>
public class SlotBorder : Component
{
    public Sprite bg = null!, topLine = null!, bottomLine = null!, leftLine = null!, rightLine = null!;

    public void Show(bool showBg, bool showLeft, bool showRight, bool showTop, bool showBottom)
    {
        Node.SetActive(true);
        bg.Node.SetActive(showBg);
        leftLine.Node.SetActive(showLeft);
        rightLine.Node.SetActive(showRight);
        topLine.Node.SetActive(showTop);
        bottomLine.Node.SetActive(showBottom);
    }

    /// <summary>
    /// Only the parent node goes off; the parts keep their own states until the next Show.
    /// </summary>
    public void Hide() => Node.SetActive(false);
}
