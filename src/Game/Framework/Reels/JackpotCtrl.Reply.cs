/*
 * Copies the jackpot values in a spin's result to the Once fields of Machine, from which Aim later
 * takes the fixed part of each tier's target. UpdateJackPotData asks the sources in a fixed order,
 * and a later one overwrites what an earlier one wrote: first the parsed types of s_sources, then
 * the entries read by TakeList, then PlayType140Parse. On the way it may give the result a special
 * win, and at the end it updates the respin marks.
 */
using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels.Results;
using static Game.Framework.Reels.Results.PlayType;

namespace Game.Framework.Reels;

/// <summary>Here: what a spin's result says of the jackpots goes to the machine, where every panel finds it.</summary>
public partial class JackpotCtrl
{
    const int Scatters = 3;

    /// <summary>Play types that know the values of the jackpots. Of several the last one counts.</summary>
    static readonly PlayType[] s_sources =
    [
        Type_215_ZuviraDev, Type_213_VirizOriviza, Type_210_Ziriredozo, Type_202_ZizuvuzudaZizuduv, Type_189_ZezuriduvazeVuri2,
        Type_187_ZerudaVurur2, Type_198_VuziziDuzer, Type_192_ZeduzEradu, Type_180_DovorUrara, Type_177_ZurevozArer,
        Type_175_DirarEzazi_Jackpot, Type_174_VurivavoVedorid, Type_159_DoroviVirovod2_SpinInfo, Type_157_RiduvovIzuzede2_Respin,
        Type_171_Vodeder7772_JackpotValue, Type_156_Vudavor4_Jackpot, Type_153_ZoredovOdir2, Type_151_ZezorIvidirer, Type_203_RidureZizod,
        Type_147_RidureZizod,
    ];

    public void UpdateJackPotData()
    {
        if (NewSlotModel.Instance.spinResult is not { } result)
            return;
        // Types that are absent, or whose data isn't a PlayTypeJackpotParse, are passed over. If
        // both Type_215 and Type_147 have values, those of Type_147 stay, being last in the list.
        foreach (PlayType source in s_sources)
            if (result.GetOnePlayTypeParseData(source) is PlayTypeJackpotParse values)
                Take(Machine, values);

        TakeList(Machine, result, Type_130_JackPot_Minigame, 4);
        if (result.GetPlayByType(Type_146_RuvudoVizuzTurntable)?.Sections.Count > 1)
            result.specialInfo = Special(result, NewSlotConst.IconType_12_Bonus);
        TakeList(Machine, result, Type_146_RuvudoVizuzTurntable, 3);
        TakeList(Machine, result, Type_164_ZorovevTurntable, 4);
        // Runs after the check for bonus symbols, so its special win replaces that one when both
        // apply.
        if (result.GetPlayByType(Type_151_ZezorIvidirer)?.Sections.Count > 1 && CellsOf(result, NewSlotConst.IconType_13_Scatter).Count() >= Scatters)
            result.specialInfo = Special(result, NewSlotConst.IconType_13_Scatter);

        // Grand isn't part of this play type and keeps the value it had.
        if (result.Play<PlayType140Parse>() is { } roses)
        {
            (Machine.OnceMini, Machine.OnceMinor, Machine.OnceMajor) = (roses.miniValue, roses.minorValue, roses.majorValue);
            // A spin that wins no jackpot leaves the earlier OnceRewardNum in place.
            if (roses.curJackpotValue > 0)
                Machine.OnceRewardNum = roses.curJackpotValue;
        }
        MarkRespins(Machine, result);
    }

    static void Take(MissionDB.MissionInfo machine, PlayTypeJackpotParse values)
    {
        (long mini, long minor, long major, long grand) = (values.miniValue, values.minorValue, values.majorValue, values.grandValue);
        // The four values are written together after the switch, so a type that differs from the
        // common pattern has to adjust them here.
        switch (values)
        {
            case PlayType213Parse:
                mini = minor;
                break;
            case PlayType210Parse:
                mini = minor = major = grand;
                break;
            // Puts back the Mini that the machine already has, which the common assignment below
            // would otherwise overwrite.
            case PlayType171Parse:
                mini = machine.OnceMini;
                break;
            case PlayType192Parse wheels:
                machine.OnceMaxi = wheels.maxiValue;
                break;
        }
        (machine.OnceMini, machine.OnceMinor, machine.OnceMajor, machine.OnceGrand) = (mini, minor, major, grand);
    }

    /// <summary>Values from the first section of an entry; of three there is no Mini.</summary>
    static void TakeList(MissionDB.MissionInfo machine, SpinResultData result, PlayType source, int count)
    {
        // A section with any other number of values is ignored as a whole.
        if (result.GetPlayByType(source)?.Sections.Split(0).Longs() is not { } values || values.Count != count)
            return;
        // Counting from the end serves both lengths: 10, 20, 30, 40 gives Mini 10, Minor 20, Major
        // 30 and Grand 40, while 20, 30, 40 fills the last three and leaves Mini alone.
        if (count == 4)
            machine.OnceMini = values[0];
        (machine.OnceMinor, machine.OnceMajor, machine.OnceGrand) = (values[^3], values[^2], values[^1]);
    }

    /// <summary>A special win of all symbols of one kind.</summary>
    static SpecialInfo Special(SpinResultData result, int symbol) => new($"0,{symbol},{string.Join('_', CellsOf(result, symbol))}");

    /// <summary>
    /// Cells are counted from 0 and symbols compared as text. With symbol 13 in cells 2, 7 and 11,
    /// Special builds "0,13,2_7_11".
    /// </summary>
    static IEnumerable<int> CellsOf(SpinResultData result, int symbol)
    {
        string name = symbol.ToString();
        return Enumerable.Range(0, result.iconsData.Length).Where(slot => result.iconsData[slot] == name);
    }

    static void MarkRespins(MissionDB.MissionInfo machine, SpinResultData result)
    {
        RespinManager respins = RespinManager.Instance;
        if (respins.IsEnterRespin || respins.IsInRespin)
            (machine.HasRezezoRespin, machine.RespinSpinNumNow) = (true, 1);
        // A totalWin of -1 leaves the count of respins as it is; any other value, 0 included, sets
        // it to zero.
        if (result.Play<PlayType157Parse>() is { totalWin: not -1 })
            respins.respinLeftTime = 0;
        // Has to come last, as it overrides the marks set above when both conditions hold.
        if (respins.IsOutterRespin)
            (machine.HasRezezoRespin, machine.RespinSpinNumNow) = (false, 0);
    }
}
