namespace Game.PlayTypes.Twins;

/// <summary>Says that respins are won, closes by itself, and lets what follows the spin go on.</summary>
public class RiduvovIzuzede2_RespinTrigger_pre : ZoredovOdir2_RespinTrigger_pre
{
    protected override void Leave() => End(clicks: false, "0");
}
