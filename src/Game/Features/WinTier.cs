using static Game.Core.EM_WinRewardAudioStyle;

namespace Game.Features;

/// <summary>How large a win is against the bet. All that sounds, counts and waits asks here.</summary>
/// <param name="Limit">Bets that such a win doesn't reach.</param>
/// <param name="FreeLimit">The same in free spins, which leave two sizes out. Elsewhere these two sound, but nobody waits for them.</param>
/// <param name="Sound">Its clip; in free spins the one with "_freespin" behind the name.</param>
/// <param name="Own">What the clip is called in the package of a configurable machine, which may have its own.</param>
/// <param name="PopupDelay">Seconds from the end of its count to a popup that has waited for it.</param>
public sealed record WinTier(EM_WinRewardAudioStyle Size, float Limit, float FreeLimit, string Sound, string Own, float PopupDelay = 0.12f)
{
    static readonly WinTier[] s_tiers =
    [
        new(tinytinyWin, 0.2f, 0.5f, "tinytinyWin", "tinytinyWin"),
        new(tinyWin, 0.5f, 1, "tinyWin", "tinyWin"),
        new(addAddWin, 0.8f, 0, "AddAddWin", "AddAddWin"),
        new(addWin, 1.5f, 0, "AddWin", "AddWin"),
        new(smallsmallWin, 3, 2.5f, "SmallSmallWin", "smallsmallWin"),
        new(smallWin, 5, 5, "SmallWin", "smallWin", PopupDelay: 1),
        new(midmidWin, 7.5f, 7.5f, "MidMidWin", "midmidWin"),
        new(midWin, 10, 10, "MidWin", "midWin"),
    ];

    /// <summary>Bets from which on somebody cheers, and those from which on a win is a big one, of four classes.</summary>
    const int Cheered = 5;
    static readonly int[] s_bigWins = [10, 20, 50, 100];     // the server's Croupier knows the first as well

    static readonly string[] s_shouts = ["amazing1", "greatwin", "impressive1", "nice", "sweet3", "terrific", "winning"];
    static readonly string[] s_bigShouts =
        ["amazing", "congratulations3", "incredable3", "unblievable3", "youareamazing3", "youareunstoppable1"];

    /// <summary>On configurable machines respins within free spins are none.</summary>
    static bool InFreeSpins => FunctionUtil.IsNewFramework()
        ? FunctionUtil.IsInNewFrameworkFreespin() || FunctionUtil.IsOuterNewFrameworkFreespin()
        : Slots.V_SpinInFreeSpin;

    /// <summary>The tier of a win; null when there is none, or a big one.</summary>
    public static WinTier? Of(float win) =>
        win <= 0 ? null : Array.Find(s_tiers, tier => win < (InFreeSpins ? tier.FreeLimit : tier.Limit) * Slots.V_PlayCost);

    public static WinTier? OfLastWin => Of(Slots.V_LastWin);

    /// <summary>The class of a big win, 1 to 4; 0 for a smaller one.</summary>
    public static int BigWin(float win) => s_bigWins.Count(bets => win / Slots.V_PlayCost >= bets);

    /// <summary>Seconds for which the console counts the last win; a big one, which its popup has counted, like the largest of the others.</summary>
    public static int CountTime => Slots.V_LastWin > 0 ? (OfLastWin ?? s_tiers[^1]).Time : 1;

    public Clip? Clip => InFreeSpins ? Audio.GetAudioClip(Sound + "_freespin")
        : (FunctionUtil.IsNewFramework() ? Files.Package?.Clip(Own) : null) ?? Audio.GetAudioClip(Sound);

    /// <summary>Whole seconds that the clip lasts.</summary>
    public int Seconds => Math.Max(1, (int)(Clip?.Seconds ?? 0));

    /// <summary>For so many seconds the console counts and shows it, on configurable machines a second longer.</summary>
    public int Time => Seconds + (FunctionUtil.IsNewFramework() ? 1 : 0);

    public bool IsWaitedFor => FreeLimit > 0;

    /// <summary>Somebody cheers, and the music makes room; false when the win isn't worth it.</summary>
    public static bool Cheer(float win)
    {
        if (!(win / Slots.V_PlayCost >= Cheered))
            return false;
        (string[] shouts, int music) = BigWin(win) > 0 ? (s_bigShouts, 10) : (s_shouts, 3);
        if (Settings.V_Effect != 0)
            Audio.F_PlayNewAudioClip(Audio.GetAudioClip(shouts[World.Current.Random.Next(shouts.Length)]));
        SceneMusic.SetVolume(music);
        return true;
    }
}
