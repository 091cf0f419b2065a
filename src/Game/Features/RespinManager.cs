using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels.Layouts;
using Game.Framework.Reels.Results;

namespace Game.Features;

/// <summary>Respins of the configurable framework, as its results tell of them.</summary>
public class RespinManager : SingletonSimple<RespinManager>
{
    /// <summary>Who may tell of respins; the last one in this order counts.</summary>
    static readonly PlayType[] s_sources =
    [
        PlayType.Type_211_Ziriredozo, PlayType.Type_202_ZizuvuzudaZizuduv, PlayType.Type_182_RavudOzeda, PlayType.Type_180_DovorUrara,
        PlayType.Type_179_RuvedudEdevuda, PlayType.Type_153_ZoredovOdir2, PlayType.Type_157_RiduvovIzuzede2_Respin,
        PlayType.Type_159_DoroviVirovod2_SpinInfo,
    ];

    /// <summary>When the respins end, the reels show again what had won them.</summary>
    public bool showTriggerView = true;

    /// <summary>-1: no respins.</summary>
    public int respinLeftTime = -1, respinTotalTime = -1;

    public bool hadShowRespinTotalAlert;

    public int lastRespinLeftTime = -1;

    /// <summary>The machine wants a popup, pressed to start the respins.</summary>
    public bool ShowAlertPressStartRespin { get; set; }

    public bool RespinPressStartHadShow { get; set; }

    /// <summary>The machine wants a popup that tells of the respins.</summary>
    public bool ShowAlertWhenTriggerRespin { get; set; }

    public bool RespinAlertHadShow { get; set; }

    /// <summary>The result has won respins.</summary>
    public bool IsEnterRespin { get; set; }

    /// <summary>Respins are under way: from the result that wins them to the last one.</summary>
    public bool IsInRespin => respinTotalTime >= 1 && respinLeftTime >= 0;

    /// <summary>Another respin follows.</summary>
    public bool CanRespin => respinTotalTime >= 1 && respinLeftTime > 0;

    /// <summary>The result is the last respin. To ask ends the entry, too.</summary>
    public bool IsOutterRespin
    {
        get
        {
            bool isLast = respinLeftTime == 0 && respinTotalTime > 0;
            if (isLast)
                IsEnterRespin = false;
            return isLast;
        }
    }

    /// <summary>The server has given new respins.</summary>
    public bool IsRespinReset => lastRespinLeftTime >= 0 && respinLeftTime >= lastRespinLeftTime;

    /// <summary>What the respins have won, when the machine tells of it; else -1.</summary>
    public long RespinTotal => NewSlotModel.Instance.spinResult?.Play<PlayType140Parse>()?.respinTotal ?? -1;

    /// <summary>Reads a new result.</summary>
    public void CheckSpinResult()
    {
        NewSlotModel model = NewSlotModel.Instance;
        bool isRose = model.playType == PlayTypeView.RedevureRozaru2View;
        bool isTold = false;
        foreach (PlayType source in isRose ? [PlayType.Type_140_RedevureRozaru2] : s_sources)
            if (model.spinResult?.GetOnePlayTypeParseData(source)?.Respins is var (left, total))
            {
                (lastRespinLeftTime, respinLeftTime, respinTotalTime) = (respinLeftTime, left, total);
                isTold = true;
            }

        if (isTold)
            IsEnterRespin = !IsEnterRespin && !IsRespinReset && respinLeftTime >= 1 && respinLeftTime == respinTotalTime;
        if (isRose ? !isTold : isTold && respinLeftTime < 0)
            RespinReset();
        if (showTriggerView && (IsEnterRespin || IsInRespin && model.reSpinTriggerResult is null))
            model.RecordReSpinTriggerResult();
    }

    /// <summary>Forgets respins that are over.</summary>
    public void RespinStateReset()
    {
        if (!CanRespin)
            respinLeftTime = respinTotalTime = lastRespinLeftTime = -1;
    }

    public void RespinReset()
    {
        respinLeftTime = respinTotalTime = lastRespinLeftTime = -1;
        IsEnterRespin = false;
    }

    /// <summary>The total is to be shown now; true once.</summary>
    public bool CheckRespinTotalShow() => SimpleCheckRespinTotalShow() && FirstTime(ref hadShowRespinTotalAlert);

    public bool SimpleCheckRespinTotalShow() => RespinTotal != -1 && IsOutterRespin;
}
