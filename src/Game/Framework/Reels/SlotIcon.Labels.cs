using System.Numerics;

namespace Game.Framework.Reels;

/// <summary>Here: what is written on a symbol: an amount, or a template of the machine with a text or picture.</summary>
public partial class SlotIcon
{
    static readonly Color s_amount = Style.Rgb(246, 245, 2);

    public Node? simpleLabel;
    public string simpleLabelValue = "";

    /// <summary>The template shows a picture, not a text.</summary>
    public bool isShowLabelIcon;

    Node? _labelObj;

    /// <param name="labelPrefabPath">Empty is the machine's usual template.</param>
    /// <param name="autoSetJackpotColor">The name of a jackpot has its own colour.</param>
    /// <param name="autoSetColor">Everything else is yellow.</param>
    public Node? ShowSimpleLabel(string txtValue, string? labelPrefabPath, bool autoSetJackpotColor, bool autoSetColor, Vector3 scale,
        Vector3 position, Color appointColor)
    {
        CleanSimpleLabel();
        simpleLabelValue = txtValue;
        Color color = autoSetColor ? s_amount : appointColor;
        if (autoSetJackpotColor && txtValue is "Mini" or "Minor" or "Major" or "Grand")
            color = FunctionUtil.GetLabelJackpotValueColor(txtValue);
        return simpleLabel = FunctionUtil.AddLabel(txtValue, color, scale * Zoom, position, Node, labelPrefabPath);
    }

    public Node? ShowSimpleLabel(string txtValue, Vector3 scale, Vector3 position, string? labelPrefabPath = null,
        bool autoSetJackpotColor = true, bool autoSetColor = true) =>
        ShowSimpleLabel(txtValue, labelPrefabPath, autoSetJackpotColor, autoSetColor, scale, position, Color.White);

    public void CleanSimpleLabel()
    {
        simpleLabelValue = "";
        FunctionUtil.DestroyObj(ref simpleLabel);
    }

    /// <param name="txt">Null leaves the template's text.</param>
    /// <param name="spName">Null leaves the template's picture.</param>
    public void ShowLabel(Template labelPre, string? txt = null, string? spName = null)
    {
        ClearLabel();
        _labelObj = labelPre.Create(Node);
        if (txt != null && _labelObj.GetInChildren<Label>() is { } label)
            label.Text = txt;
        if (spName != null && _labelObj.GetInChildren<Sprite>() is { } sprite)
            sprite.SpriteName = spName;
        isShowLabelIcon = spName != null;
    }

    public void ShowLabel(string labelPrePath, string? txt = null, string? spName = null)
    {
        if (Assets.Template(labelPrePath) is { } template)
            ShowLabel(template, txt, spName);
    }

    public Node? GetLabel() => _labelObj;

    public void HideLabel() => _labelObj?.SetActive(false);

    public void ReShowLabel() => _labelObj?.SetActive(true);

    public void ClearLabel()
    {
        FunctionUtil.DestroyObj(ref _labelObj);
        isShowLabelIcon = false;
    }

    public void PlayLabelTweenScale(Vector3 fromScale, Vector3 toScale, float duration) =>
        FunctionUtil.ScaleObj(_labelObj, fromScale, toScale, duration);
}
