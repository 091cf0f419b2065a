using Game.Features;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels.Layouts;
using Game.Framework.Reels.Results;

namespace Game.Framework.Reels;

/// <summary>Here: the result is written into the symbols that will stand in the window.</summary>
public partial class SlotColumn
{
    const long NoValue = -9999;

    /// <summary>A machine's own result for its special column.</summary>
    public Action? SpecialReslutCall { get; set; }

    /// <summary>A machine's own way to write on symbols; then they aren't greyed here either.</summary>
    public Action<SlotIcon>? CustomSetLabelAction { get; set; }

    /// <summary>How far in front amounts are written.</summary>
    public float LabelDepth { get; set; } = -11;

    /// <param name="checkStartIndx">Look for the place above the window first; else it stays where it is.</param>
    public void SetStopResult(bool checkStartIndx)
    {
        if (checkStartIndx)
            FindStopPlace();
        if (startChangeIconIndex == -1)
            Log.Error($"colIndex: {myColIndex}  Fail to get startChangeIconIndex : -1");
        else if (Model.spinResult is { } result)
        {
            if (_isSpecial)
                ShowSpecialResult(result);
            else if (result.GetColResultByColIndex(myColIndex) is { } symbols)
                ShowResult(result, symbols);
        }
    }

    void FindStopPlace()
    {
        int rows = Model.spinResult?.GetColResultByColIndex(myColIndex)?.Length ?? rowCount;
        startChangeIconIndex = FirstAbove();
        while ((startChangeIconIndex == -1 || startChangeIconIndex + rows > _slotIcons.Count) && RaiseLowest())
            startChangeIconIndex = FirstAbove();    // stopped before the strip had rolled on
        if (startChangeIconIndex == -1)
            return;
        float? rest = _curStopAnchor switch
        {
            RollStopAnchor.AnchorMiddle => ClipBottom,
            RollStopAnchor.AnchorBottom => ClipBottom + ResetStep / 2,
            RollStopAnchor.Anchor3_3_InLine => -ResetStep,
            RollStopAnchor.Anchor3_3_OutLine => -ResetStep / 2,
            _ => null,
        };
        if (rest is { } height)
            _stopTargetY = _iconsParentTF.Y - (HeightOf(_slotIcons[startChangeIconIndex]) - height);
    }

    int FirstAbove() => _slotIcons.FindIndex(icon => HeightOf(icon) - ResetStep / 2 > ClipTop);

    /// <summary>Only the second symbol counts: a factor or a prize.</summary>
    void ShowSpecialResult(SpinResultData result)
    {
        if (SpecialReslutCall != null)
        {
            SpecialReslutCall();
            return;
        }
        if (GetIconByIndex(1) is not { } icon)
            return;
        icon.RefreshIcon("1");
        if (result.GetPlayByType(PlayType.Type_127_SpecialRate) is { } factor)
            ShowSymbol(icon, Model.GetRateIconIndex(factor.Sections.Int(0)));
        if (result.Play<PlayType172Parse>() is { } prize)
            ShowSymbol(icon, Model.GetRateIconIndex(prize.type));
    }

    void ShowResult(SpinResultData result, int[] symbols)
    {
        colResultslen = symbols.Length;
        for (int row = 0; row < symbols.Length && GetIconByIndex(row) is { } icon; row++)
        {
            icon.SetGridIndex(myColIndex, row);
            ShowSymbol(icon, symbols[row].ToString(), result.GetIconLabel(myColIndex, row), result.GetIconLabelValue(myColIndex, row));
        }
        for (int place = 0; place < _slotIcons.Count; place++)
            _slotIcons[place].UpdateDepth(place < startChangeIconIndex ? startChangeIconIndex - place - 2 : startChangeIconIndex - place);
        iconMinDepth = startChangeIconIndex - _slotIcons.Count + 1;
    }

    /// <summary>Writes on a symbol that has just got a new picture, and greys it like the others.</summary>
    /// <param name="targetValue">The text; without one, symbols that carry amounts get any.</param>
    /// <param name="trueValue">What the text is worth, for its colour.</param>
    public void CheckAddLabel(SlotIcon slotIcon, string targetIconSpIndex, string? targetValue = null, long trueValue = NoValue)
    {
        if (CustomSetLabelAction != null)
        {
            CustomSetLabelAction(slotIcon);
            return;
        }
        if (!string.IsNullOrEmpty(targetValue))
            Write(slotIcon, targetValue, trueValue == NoValue ? FunctionUtil.GetLabelColor(targetValue) : FunctionUtil.GetLabelColor(trueValue),
                trueValue, coins => FunctionUtil.MomeyConvert2(coins));
        else if (Model.CheckAddIconLabelCfg())
        {
            if (Model.CheckNeedAddLabel(targetIconSpIndex))
            {
                long value = Model.GetRamdomLabel(true);
                Write(slotIcon, Filler(value), FunctionUtil.GetLabelColor(value), value, Filler);
            }
            else
                slotIcon.CleanSimpleLabel();
        }
        GrayLikeOthers(slotIcon);
    }

    static string Filler(long coins) => FunctionUtil.MomeyConvert2(coins, Model.defaultRetainCount);

    void Write(SlotIcon icon, string text, Color color, long value, Func<long, string> write) =>
        PrizeAtBet.Follow(icon.ShowSimpleLabel(text, Model.SlotIconLabelPath, true, false, Style.SlotIconLabelScale, new(0, 0, LabelDepth), color),
            value, write);
}
