namespace Game.Classic.FeatureBars.Prizes;

/// <summary>Lights the jackpot whose popup the chain has queued, until the next spin.</summary>
public abstract class WolfJackpotBar : FeatureBar
{
    /// <summary>The machine's code of the jackpot won: -1 for <see cref="Smallest"/>, and so on down.</summary>
    protected abstract ref string Code { get; }

    protected abstract JackpotTier Smallest { get; }

    protected override void Init()
    {
        Resize("min");      // at full size their lowest row would stand behind the console
        On(EM_GAMEEVENT.StartSpin, () => Light(null));
        On(EM_GAMEEVENT.ZazoVade2Jackpot, () =>
        {
            if (int.TryParse(Code, out int code) && code < 0 && Smallest - code - 1 <= JackpotTier.Grand)
                OnWon(Smallest - code - 1);
            Code = "0";
        });
    }

    protected virtual void OnWon(JackpotTier tier) => Light(tier);
}
