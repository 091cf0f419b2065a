/*
 * Shows a strike that the machine's data describes by kind and value, and pays a jackpot if it
 * brought one. A storm may announce it, and stays until the next spin starts. The strike shows its
 * sign for two seconds; then the jackpot's popup, or the bar itself, calls AllPlayEnd, which drops
 * the data and hands back to the chain.
 */
using Game.Features;

namespace Game.Classic.FeatureBars.Prizes;

/// <summary>Thunder that may strike any spin: it multiplies the win, brings a jackpot, or turns symbols wild.</summary>
public class DedozEvezevaPlay_pre : FeatureBar
{
    /// <summary>
    /// A third kind, "2", has frames for its sign but neither words nor lightning.
    /// </summary>
    const string Times = "0", Jackpot = "1";
    const float Length = 2;

    /// <summary>The lightning, the storm that announces it, and the sign of what it brings.</summary>
    public Template ThunderEff = null!, ThunderPlayEff = null!, ThunderPlayIcon = null!;
    public Atlas? DedozEvezevaIconAtlas;

    Node? ThunderPlayObj;

    /// <summary>Jackpots, kind, value, and perhaps the award.</summary>
    static string Part(int index) => Machine.DedozEvezevaData?.ElementAtOrDefault(index) ?? "";

    /// <summary>The frames that a machine may have for the sign.</summary>
    static string resName => (Part(1), Part(2)) switch
    {
        (Times, "2") => "icon_10_Anim",
        (Times, "5") => "icon_21_Anim",
        (Times, "7") => "icon_6_Anim",
        (Times, "10") => "icon_15_Anim",
        (Times, "20") => "icon_16_Anim",
        (Jackpot, "0") => "icon_22_Anim",
        (Jackpot, "1") => "icon_23_Anim",
        (Jackpot, "2") => "icon_19_Anim",
        (Jackpot, "3") => "icon_20_Anim",
        ("2", _) => "WildAnim",
        _ => "",
    };

    /// <summary>
    /// Kind "0" with value "5" gives "x5"; a jackpot whose value is no number gives an empty text.
    /// </summary>
    static string Words => Part(1) switch
    {
        Times => "x" + Part(2),
        Jackpot when int.TryParse(Part(2), out int tier) => $"{(JackpotTier)tier}".ToUpperInvariant(),
        _ => "",
    };

    protected override void Init()
    {
        On(EM_GAMEEVENT.HasDedozEvezevaSpinPlay, Announce);
        On(EM_GAMEEVENT.HasDedozEvezevaPlay, Strike);
        On(EM_GAMEEVENT.StartSpin, () =>
        {
            // The fade ends after the field is emptied, so its callback holds the storm in a local
            // of its own.
            ThunderPlayObj?.FadeTo(0, 0.5f, end: ThunderPlayObj is { } storm ? () => storm.Destroy() : null);
            ThunderPlayObj = null;
        });
    }

    void Announce()
    {
        if (Slots.V_LastWin == 0)
            return;
        ThunderPlayObj = Put(ThunderPlayEff);
        Play("ThunderSpinAudio");
    }

    void Strike()
    {
        if (Part(1) is Times or Jackpot && Slots.V_LastWin >= 1)
        {
            Put(ThunderEff).Destroy(Length);
            After(1.5f, () => Play("HasThunderJackpotAudio"));
        }
        Node sign = Write(Put(ThunderPlayIcon), Words);
        if (MachineFrames.InitWildAnimRes(resName, DedozEvezevaIconAtlas, optional: true) is { } frames)
        {
            FrameAnimation show = sign.GetInChildren<FrameAnimation>()!;
            show.Node.Get<Sprite>()!.Atlas = frames;
            show.Play();
        }
        sign.Destroy(Length);
        Play("ThunderBonusIconAudio");
        After(Length, DedozEvezevaPlayEnd);
    }

    void DedozEvezevaPlayEnd()
    {
        // Kinds other than a jackpot leave OnceRewardNum alone. If no popup opens, AllPlayEnd must
        // be called here, or the chain would go on waiting.
        if (Part(1) != Jackpot || !long.TryParse(Part(3), out Machine.OnceRewardNum)
            || !Popups.F_ShowAlert(EM_AlertStyle.ComJackPotBonus, "", Node, nameof(AllPlayEnd)))
            AllPlayEnd();
    }

    public void AllPlayEnd()
    {
        // The chain's next pass runs inside End, so the data has to be gone before it.
        Forget();
        End();
    }

    protected override void Forget() => Machine.DedozEvezevaData = null;
}
