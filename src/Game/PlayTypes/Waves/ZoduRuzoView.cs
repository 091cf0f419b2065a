/*
 * Drives the wild wave of the free spins and the tall wilds that results bring. InitExtendStart
 * restores a wave when the machine is entered among free spins; otherwise
 * StartResetExtendCallBackStart sets it to the last reel. From then on ShowResultPre plays the
 * water and, while that covers the reels, PlayWaveMove shows the wave and moves its two indexes
 * on. The stop callbacks handle tall wilds reel by reel, and ChangeDawn removes the wave and
 * brings back the day background.
 */
using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.Views;
using Game.Framework.Reels;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Waves;

/// <summary>Tall wilds in paid spins; in free spins a wave of two wild reels that rolls one reel to the left each time.</summary>
public class ZoduRuzoView : NewSlotFlowView
{
    const string WildAtlas = "StandWildLoop_256", WildTexture = "BigRankWild", FirstFrame = "01";
    const int ToLeft = 0, Opening = 3, Closing = 4;
    const float oneWaveCostTime = 1.5f;

    /// <summary>
    /// The columns that carry the wave's animation now. Only PlayWaveMove fills it, and
    /// CleanColWaves relies on it to know what to clear.
    /// </summary>
    readonly List<SlotColumn> _waveColumns = [];

    /// <summary>The column that the wave reaches next, and the one behind it; -1 for none.</summary>
    int curColWave, followColWave;

    /// <summary>The machine was entered with the wave under way.</summary>
    bool isInWaveState;

    static FreespinManager FreeSpins => FreespinManager.Instance;

    public override float InitExtendStart()
    {
        slotColumns.ForEach(column => column.autoCleanLong = false);
        ResetWave();
        if (!NewSlotCtrl.IsInFreeSpin)
            return 0;
        // Rebuilds the position from the free spins played: with five columns and 2 played, the
        // wave shows on indexes 3 and 4, and the next step takes 2 and 3. With 1 played the
        // follower is 5, which matches no column, so only the last reel is wild.
        curColWave = slotColumns.Count - NewSlotCtrl.FreeSpinCurTime;
        followColWave = curColWave + 1;
        PlayWaveMove();
        // Set after ResetWave, which clears it. It keeps StartPreCall from playing the opening and
        // StartResetExtendCallBackStart from throwing the restored wave away.
        isInWaveState = true;
        return 0;
    }

    void ResetWave()
    {
        CleanColWaves();
        (curColWave, followColWave, isInWaveState) = (slotColumns.Count - 1, -1, false);
    }

    void PlayWaveMove()
    {
        // The old columns must be cleared first, or the one that the wave leaves would keep its
        // animation and drop out of the list.
        CleanColWaves();
        // Indexes outside the reels match nothing, so the wave comes in and leaves one reel wide
        // without a bounds check.
        _waveColumns.AddRange(slotColumns.Where((_, column) => column == curColWave || column == followColWave));
        _waveColumns.ForEach(column => column.PlayLongAni(WildAtlas, WildTexture, FirstFrame, 552, -24.72f));
        // The column just reached becomes the follower, and the next target is one further left: 4
        // and -1 become 3 and 4.
        followColWave = curColWave--;
    }

    void CleanColWaves()
    {
        _waveColumns.ForEach(column => column.ClearLongAni());
        _waveColumns.Clear();
    }

    /// <summary>Water rolls over the reels.</summary>
    /// <param name="covered">What happens while it hides them.</param>
    void PlayWave(int effect, TimerUtil.TimerComplete? covered = null)
    {
        EffectView effects = EffectView.Instance!;
        effects.customEftPrefab[effect].CreateAt(effects.iconEftsLayer, new(0, 0, -36.8f)).Destroy(oneWaveCostTime);
        PlaySound("WaveMoveClip", needStopPreClip: false);
        // Half of 1.5 s is 0.75 s, so the change happens midway through the effect, which is
        // destroyed at its end.
        if (covered != null)
            After(oneWaveCostTime / 2, covered);
    }

    public override float StartPreCall()
    {
        if (!FreeSpins.IsEnterFreespin || isInWaveState)
            return 0;
        PlayWave(Opening);
        EffectView.Instance!.ClearColSpeedUpLight();
        return oneWaveCostTime + 1.9f;
    }

    public override float StartResetExtendCallBackStart()
    {
        // Resets outside free spins, and on entering them unless a restored wave is under way.
        // During the later free spins the indexes must survive, since each step builds on the
        // last.
        if (!NewSlotCtrl.IsInFreeSpin || FreeSpins.IsEnterFreespin && !isInWaveState)
            ResetWave();
        return 0;
    }

    public override float ShowResultPre()
    {
        if (!FreeSpins.IsInFreespin && !isInWaveState)
            return 0;
        PlayWave(ToLeft, PlayWaveMove);
        // 0.75 + 0.5 = 1.25 s, which leaves half a second after PlayWaveMove has changed the
        // reels.
        return oneWaveCostTime / 2 + 0.5f;
    }

    public override void OnePreStopCallBack(int colIndex)
    {
        // A null or empty list matches nothing. The first cell gives the lower end and the last
        // cell the upper, so a single cell serves as both.
        if (Result?.CheckColHaveLongIcon(colIndex) is [var lowest, ..] cells)
            slotColumns[colIndex].SetLongIcon(WildAtlas, WildTexture, FirstFrame, 550, cells[^1].rowIndex, lowest.rowIndex, zDepth: -16);
    }

    public override void OneStopCallBack(int colIndex)
    {
        ColSpeedUpEft(colIndex, (int)PlayType.Type_125_LightSpeedUp);
        if (Result?.CheckColHaveLongIcon(colIndex) is { Count: > 0 })
            PlaySound("waveIconApearClip", needStopPreClip: false);
    }

    /// <summary>Free spins are over.</summary>
    public void ChangeDawn() => PlayWave(Closing, () =>
    {
        const string DayAtlas = "Game/SlotFrameworkProject/NewSlotsBg", DayTexture = "MainBg";
        // Takes only the animations away; the indexes stay until ResetWave runs at a start outside
        // free spins.
        CleanColWaves();
        UpdateLevelBg(DayTexture, DayAtlas);
        UpdateSlotPanelBg(DayTexture, DayAtlas);
    });
}
