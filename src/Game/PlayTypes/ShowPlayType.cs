using Game.Framework.Reels;

namespace Game.PlayTypes;

/// <summary>A play type that puts on a show around the reels, and perhaps another one for each bet.</summary>
public abstract class ShowPlayType : ReelPlayType
{
    /// <summary>What lies on the symbols that have landed; it goes when the reels start.</summary>
    protected readonly LandingEffects go_IconApearEftLs = new();

    /// <summary>The total bet that is shown.</summary>
    protected long _curBet;

    protected override void OnCreate() => _curBet = Model.totalBet;

    public override float StartResetExtendCallBackStart()
    {
        go_IconApearEftLs.Clear();
        return 0;
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? parameter1, string? parameter2)
    {
        if (eventId != EM_GAMEEVENT.BetValueChange || _curBet == Model.totalBet)
            return;
        _curBet = Model.totalBet;
        if (IsInit)
            ChangeViewByBet();
    }

    /// <summary>The player has chosen another total bet.</summary>
    protected virtual void ChangeViewByBet() { }

    /// <summary>A column rolls these symbols only, beginning with those that wait outside its window.</summary>
    protected void SetFillers(int colIndex, params List<int> symbols)
    {
        Model.AddColRamdomIcon(colIndex, symbols);
        foreach (SlotIcon icon in slotView.slotColumns[colIndex].GetSlotIconsOutOfReslut())
            icon.RefreshIcon(Model.GetIcon(colIndex).ToString());
    }
}
