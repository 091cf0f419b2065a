using Game.Features;
using Game.Framework.Reels;
using Game.Framework.Reels.Layouts;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Bingo;

/// <summary>A single reel of prizes, which rolls when the player taps it and stops on the one that the server has chosen.</summary>
public class RovUvaziviVoveColumn_pre : SlotColumn
{
    const string LabelPath = "SlotFrameworkProject/Compoments/Labels/LabelWrap_RovUvaziviVove";

    static readonly ColunmConfig s_layout = new()
    {
        iconCount = 3, iconWidth = 298, iconHeight = 298, iconInternal = -149, isSpecial = true, rollScale = false,
        clipWidth = 157.3f, clipHeight = 349.6f, rollSpeed = 1490,
    };

    AudioSourceItem? _rollClip;
    Action? _clickCallBack, _showRewordCallback;

    public void Init_RovUvaziviVoveColumn(RewordColunmInfo_177 prizes)
    {
        LabelDepth = -1;
        CustomSetLabelAction = icon => SetLabelReword(icon, prizes.ramdomOptions[World.Random.Next(prizes.ramdomOptions.Count)]);
        SpecialReslutCall = () => SetLabelReword(GetIconByIndexMore(startChangeIconIndex + 1), prizes.ramdomOptions[prizes.rewordIndex]);
        CustomRollStartCall = () => _rollClip = MachineArt.Play("wheelRollingClip");
        CustomRollEndCall = () => FunctionUtil.StopAndReleaseAudioSource(ref _rollClip);
        Init(s_layout, null, RollStopAnchor.Anchor3_3_OutLine);
    }

    void SetLabelReword(SlotIcon icon, long prize)
    {
        string? jackpot = BingoPrize.Jackpot(prize)?.Name;
        icon.RefreshIcon(jackpot?.ToLowerInvariant() ?? "normal");
        if (jackpot is null)
            icon.ShowSimpleLabel(BingoPrize.Text(prize), new(1.3f), new(0, 0, LabelDepth), LabelPath);
        else
            icon.CleanSimpleLabel();
    }

    /// <summary>Offers the prize: from now on the column takes one tap.</summary>
    public void ShowReword(Action clickCallBack, Action callBack)
    {
        (_clickCallBack, _showRewordCallback) = (clickCallBack, callBack);
        this.TapInAutoSpins(nameof(OnPressColumn));
    }

    public void OnPressColumn()
    {
        if (_clickCallBack is not { } tapped)
            return;
        _clickCallBack = null;
        MachineArt.Play("wheelClikClip");
        tapped();
        StartRoutine(Roll());
    }

    IEnumerator<Wait> Roll()
    {
        yield return Wait.Seconds(0.5f);
        StartRoll();
        yield return Wait.Seconds(3.5f);
        StopRoll(RollStopAnchor.Anchor3_3_InLine, RollStopEffect.RollBack);
        yield return Wait.Seconds(1);
        _showRewordCallback?.Invoke();
    }
}
