namespace Game.PlayTypes.SeaGod;

/// <summary>A label on a symbol with its factor, its jackpot, or both.</summary>
public class VurivavoVedorid_JIABEI_pre : Component
{
    public Node x2 = null!, x3 = null!, mini = null!, minor = null!, major = null!, grand = null!;

    /// <param name="jackpot">-1 Mini to -4 Grand.</param>
    public void ShowRateAndJackpot(int rate, int jackpot)
    {
        x2.SetActive(rate == 2);
        x3.SetActive(rate == 3);
        mini.SetActive(jackpot == -1);
        minor.SetActive(jackpot == -2);
        major.SetActive(jackpot == -3);
        grand.SetActive(jackpot == -4);
    }
}
