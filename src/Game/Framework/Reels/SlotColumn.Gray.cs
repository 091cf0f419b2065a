/*
 * Greys a column's symbols in two separate ways, plain and by shader, sparing those on the model's
 * ungrey list. Each way has a flag, which GrayLikeOthers reads to bring a single symbol in line
 * with the rest.
 */
namespace Game.Framework.Reels;

/// <summary>Here: all symbols step back, so that a few stand out.</summary>
public partial class SlotColumn
{
    bool _isShowGray, _isShowShaderGray;

    public void ShowAllIconGray(bool autoReset = true, bool isTween = false, float tweenDuration = 0.6f)
    {
        ForGrayIcons(icon => icon.ShowGray(autoReset, isTween, tweenDuration));
        _isShowGray = true;
    }

    public void HideAllIconGray(bool isTween = false, float tweenDuration = 0.6f)
    {
        // Goes through all symbols, spared ones too, so none stays grey if the ungrey list has
        // changed meanwhile.
        _slotIcons.ForEach(icon => icon.HideGray(isTween, tweenDuration));
        _isShowGray = false;
    }

    public void ShowAllIconGray_Shader()
    {
        ForGrayIcons(icon => icon.ShowShaderGray());
        _isShowShaderGray = true;
    }

    public void HideAllIconGray_Shader()
    {
        _slotIcons.ForEach(icon => icon.HideShaderGray());
        _isShowShaderGray = false;
    }

    public void HideAllIconBorderEft() => _slotIcons.ForEach(icon => icon.HideBorderEft());

    void ForGrayIcons(Action<SlotIcon> change)
    {
        foreach (SlotIcon icon in _slotIcons)
            if (!Model.CheckInUnGrayLs(icon.GetIconIndex()))
                change(icon);
    }

    void GrayLikeOthers(SlotIcon icon)
    {
        bool canBeGray = !Model.CheckInUnGrayLs(icon.GetIconIndex());
        // Shader grey wins when both flags are set.
        if (canBeGray && _isShowShaderGray)
            icon.ShowShaderGray();
        else if (canBeGray && _isShowGray)
            icon.ShowGray();
        else
        {
            // Clears both kinds, since the symbol may still carry grey from before.
            icon.HideShaderGray();
            icon.HideGray();
        }
    }
}
