using Game.Features;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels.Results;
using Game.MiniGames;

namespace Game.Framework.Engine;

/// <summary>Here: what the spins have brought.</summary>
public partial class NewSlotModel
{
    /// <summary>Null from the start of the reels until the answer.</summary>
    public SpinResultData? spinResult;

    /// <summary>The results that have won the free spins and respins under way.</summary>
    public SpinResultData? freeSpinTriggerResult, reSpinTriggerResult;

    /// <summary>A play type that changes every result before it is shown.</summary>
    public Action<SpinResultData>? SpinResultChangeAction;

    public bool HaveResult => spinResult != null;

    public void ParseSpinResult(string xml)
    {
        TurnReset();
        spinResult = new(xml, colunmsConfig);
        RespinManager.Instance.CheckSpinResult();
    }

    /// <summary>Forgets what ended with the last result.</summary>
    public void TurnReset()
    {
        RespinManager.Instance.RespinAlertHadShow = false;
        cantChangeIndexLs.Clear();
        RespinManager.Instance.RespinStateReset();
        if (!FreespinManager.Instance.HaveNextFreeSpin)
            freeSpinTriggerResult = null;
    }

    /// <summary>To be called when the reels start.</summary>
    public void Reset()
    {
        _colRamdomReplaceMap.Clear();
        spinResult = null;
        MiniGameMamager.Instance.haveMiniGame = MiniGameMamager.Instance.isPlayend = false;
        RespinManager.Instance.hadShowRespinTotalAlert = false;
    }

    public void CheckChangeResult()
    {
        if (SpinResultChangeAction is null || spinResult is null)
            return;
        SpinResultChangeAction(spinResult);
        if (freeSpinTriggerResult != null)
            freeSpinTriggerResult = spinResult;
        if (reSpinTriggerResult != null)
            reSpinTriggerResult = spinResult;
    }

    public void RecordFreeSpinTriggerResult() => freeSpinTriggerResult = spinResult;

    public void RecordReSpinTriggerResult() => reSpinTriggerResult = spinResult;

    public void CleanFreeSpinTriggerResult() => freeSpinTriggerResult = null;

    public void CleanSpinTriggerResult() => reSpinTriggerResult = null;

    /// <summary>Goes back to the result that has won the respins, or else the free spins.</summary>
    public void ResetSpinResult() => spinResult = reSpinTriggerResult ?? freeSpinTriggerResult ?? spinResult;

    /// <summary>What the spin has won. Respins tell the total of the whole feature at their end, instead of lines.</summary>
    public long GetWin() => spinResult is not { } result ? 0
        : result.Play<PlayType159Parse>() is { totalWin: > 0 and var blocks } ? blocks
        : result.Play<PlayType153Parse>() is { win: > 0 and var locked } ? locked
        : result.Play<PlayType157Parse>() is { totalWin: > 0 and var collected } ? collected
        : result.Play<PlayType180Parse>() is { totalWin: > 0 and var bones } ? bones
        : result.Play<PlayType202Parse>() is { totalWin: > 0 and var kings } ? kings
        : result.Play<PlayType213Parse>() is { winJackPotType: >= 0, finalWin: > 0 and var lanterns } ? lanterns + result.win
        : result.Play<PlayType215Parse>() is { totalWin: > 0 and var wheels } ? wheels + result.win
        : result.win;

    /// <summary>The win in bets.</summary>
    public long GetWinRate() => curSelMult == 0 ? 0 : (spinResult?.win ?? 0) / curSelMult;

    public bool CheckJackPot() => spinResult?.Play<PlayType140Parse>() is { WonJackpot: true };

    public bool CheckIconColIndexInRewordIcon(int slotIndex) => spinResult?.CheckIconColIndexInRewordIcon(slotIndex) == true;

    public bool CheckIconColIndexInRewordIcon(GridLocation grid) => spinResult?.CheckIconColIndexInRewordIcon(grid) == true;
}
