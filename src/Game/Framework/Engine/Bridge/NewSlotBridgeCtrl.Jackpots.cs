using Game.Framework.Engine.PlayData;
using Game.Framework.Reels.Layouts;
using static Game.Framework.Engine.PlayTypeImplement;

namespace Game.Framework.Engine.Bridge;

/// <summary>Here: a jackpot on the reels and its popup.</summary>
public partial class NewSlotBridgeCtrl
{
    const string JackpotEnd = nameof(AddJackpotMomey);

    /// <summary>Opens the popup that pays the jackpot. Each kind of machine tells of it in its own words.</summary>
    bool PlayJackpot()
    {
        if (Result is not { } result)
            return false;
        if (Has(PlayType_VirizOriviza))
        {
            m_waits.After(View.TakeTurn(AfterSpin.FreeSpinRate) ?? 0, () => GoOnWithout(Open(EM_AlertStyle.VirizOriviza_GrandWin, end: JackpotEnd)));
            return true;
        }
        if (Model.playType == PlayTypeView.Vodeder7772View)
            return result.Play<PlayType172Parse>() is { } column
                && Pay(column.value, column.type switch { -3 => "Grand", -2 => "Major", -1 => "Minor", _ => null });
        if (Has(PlayType_Ziriredozo) && result.Play<PlayType210Parse>() is { } collected)
            return Pay(collected.winJackpotValue, "Grand");
        if (Has(PlayType_ZeduzEradu_Normal) && result.Play<PlayType192Parse>() is { } wheels)
            return !wheels.JackpotIsOnWheel
                && Pay(wheels.jackpotWin, wheels.jackpotWinType switch { -5 => "Grand", -4 => "Major", -3 => "Maxi", -2 => "Minor", -1 => "Min", _ => null });
        if (Has(PlayType_VurivavoVedorid_Normal) && result.Play<PlayType174Parse>() is { } scatter)
        {
            if (scatter.rewordRate > 1)
                StartRoutine(ShowDoubling(scatter.rewordRate));
            return Pay(scatter.rewordJackpotValue, Tier(scatter.rewordJackpotType));
        }
        if (result.Play<PlayType156Parse>() is { } symbols)
            return Pay(symbols.win, Tier(-symbols.jackpot));
        if (Has(PlayType_DirarEzazi_jackpot) && result.Play<PlayType175Parse>() is { } chili)
            return Pay(chili.JackpotBonus, Tier(chili.type), 3);
        if (Has(PlayType_vuziziduzer_changewild) && result.Play<PlayType198Parse>() is { } coin)
            return Pay(coin.JackpotBonus, Tier(coin.type), 1);
        if (result.FirstRecords.OfType<PlayTypeLockParse>().FirstOrDefault() is { WonJackpot: true } locked)
        {
            Global.JackpotNotAddMoney = true;
            _ = long.TryParse(locked.grandJackpotExtraInfo!.Split('-')[2], out long grand);
            return Pay(grand, "Grand", 1.5f);
        }
        return Open(EM_AlertStyle.ComJackPotBonus, result.Play<PlayType140Parse>()?.JackpotName ?? "");
    }

    static string? Tier(int code) => code switch { -1 => "Min", -2 => "Minor", -3 => "Major", -4 => "Grand", _ => null };

    /// <summary>False for a jackpot that nobody knows.</summary>
    bool Pay(long amount, string? tier, float seconds = 0)
    {
        jackpotWin = Machine.OnceRewardNum = amount;
        if (tier is null)
            return false;
        if (seconds == 0)
            return Open(EM_AlertStyle.ComJackPotBonus, tier, JackpotEnd);
        m_waits.After(seconds, () => GoOnWithout(Open(EM_AlertStyle.ComJackPotBonus, tier, JackpotEnd)));
        return true;
    }

    /// <summary>For popups that were announced and then don't open.</summary>
    void GoOnWithout(bool opened)
    {
        if (!opened)
            CloseAlertAndCheckNext();
    }

    public void AddJackpotMomey() => CloseAlertAndCheckNext();

    Node? JackpotPopup => World.Find("ComJackPotBonus-s(Clone)") ?? World.Find("ComJackPotBonus(Clone)");

    /// <summary>Pins a badge with the factor to the popup, once the player has seen what he has won.</summary>
    IEnumerator<Wait> ShowDoubling(int rate)
    {
        yield return Wait.Until(() => JackpotPopup != null);
        yield return Wait.Seconds(1.2f);
        if (JackpotPopup is not { } popup || Assets.Template("Trident/Doubling")?.Create(popup) is not { } badge)
            yield break;
        badge.Position = new(2.48f, -144.59f, -48);
        badge.Find("YIDONG/JIABEI/X2")?.SetActive(rate == 2);
        badge.Find("YIDONG/JIABEI/X3")?.SetActive(rate == 3);
    }
}
