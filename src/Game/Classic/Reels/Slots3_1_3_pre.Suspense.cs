/*
 * Decides, as each reel from the second on is told to stop, whether it turns longer, and gives the
 * reels before it their special sounds, flashes and lights. StopRollRow calls
 * EveryRowBonusScatterCount for the reel before, then Weigh, and reads m_ifStartBounsScatterEvent
 * right after; CheckLastReel follows once all have been told. m_done holds what the spin has had,
 * so that a condition that stays true acts once. Lighting a reel sets its entry in m_bonusList or
 * m_scatterList to zero, so a reel has to be counted before it is lit.
 */
namespace Game.Classic.Reels;

/// <summary>What the bonus and scatter symbols on the reels that stand mean for the next one.</summary>
public partial class Slots3_1_3_pre
{
    /// <summary>What happens once in a spin.</summary>
    enum Once { BonusSound, ScatterSound, SecondScatterSound, BonusLight, ScatterLight, MoreScatters, AllBonus, AllScatters, FirstFlash, SecondFlash }

    /// <summary>
    /// Cleared by initScatterBonusCount, while EndSuspense resets the running counts and
    /// m_fiveSoundPlayed. Both have to run between two spins, or old entries keep sounds and lights
    /// away.
    /// </summary>
    readonly HashSet<Once> m_done = [];
    bool m_fiveSoundPlayed;

    static bool HasSuspenseSound => Slots.V_SpeedUpSoundName != "";
    static bool HasFiveSound => Slots.V_SpeedFiveSoundName != "";
    static bool HasFlash => Slots.V_FirstSpeedUpAnimName != "";
    static bool HasNoBonus => Slots.V_NoBonus != "";

    /// <summary>The machine counts scatters instead of reels with scatters, up to a number of its own.</summary>
    static bool CountsScatters => Slots.V_SpeedScattarNum != "";

    /// <summary>
    /// Throws when the setting isn't a number, so CountsScatters has to be asked first, as the
    /// conditions below do.
    /// </summary>
    static int NeededScatters => int.Parse(Slots.V_SpeedScattarNum);

    static bool ArtOrFive => HasSuspenseArt || HasFiveSound;

    /// <summary>Scatters have the sound of five on machines that count them.</summary>
    static bool ScatterSounds => CountsScatters ? HasFiveSound : HasSuspenseArt;

    /// <summary>
    /// Whether one more reel could be enough. Where scatters are counted, a reel full of them is
    /// assumed: with 3 cells to a reel and 8 needed, 5 so far will do, 4 won't.
    /// </summary>
    bool ScattersMayDo => CountsScatters ? m_scatterNumGOing + IconInRowCount >= NeededScatters : m_scatterGOing >= 2;

    /// <summary>
    /// Whether it is enough already; the argument has no effect where scatters are counted.
    /// </summary>
    bool ScattersDo(int reels) => CountsScatters ? m_scatterNumGOing >= NeededScatters : m_scatterGOing >= reels;

    /// <summary>Adds what a reel that stands has brought.</summary>
    public void EveryRowBonusScatterCount(int reel)
    {
        if (Slots.V_NoBonusSpeed == "" && m_bonusList.ElementAtOrDefault(reel) > 0)
            m_bounsGOing++;
        // Two scatters on one reel add 2 to m_scatterNumGOing, but 1 to m_scatterGOing. A reel
        // missing from the list counts as empty.
        int scatters = m_scatterList.ElementAtOrDefault(reel);
        if (CountsScatters)
            m_scatterNumGOing += scatters;
        if (scatters > 0)
            m_scatterGOing++;
    }

    /// <summary>
    /// Takes the reel about to be told to stop; the totals cover those before it. A sixth reel
    /// would pass unweighed, with the flag as the fifth left it.
    /// </summary>
    void Weigh(int reel)
    {
        switch (reel)
        {
            case 1: WeighSecond(); break;
            case 2: WeighThird(); break;
            case 3: WeighFourth(); break;
            case 4: WeighFifth(); break;
        }
    }

    void WeighSecond()
    {
        if (HasFlash && m_scatterGOing == 1)
            Flash(Once.FirstFlash);
        if (m_bounsGOing > 0)
            Sound(Once.BonusSound, 0, ArtOrFive);
        if ((CountsScatters ? m_scatterNumGOing : m_scatterGOing) > 0)
            Sound(Once.ScatterSound, 0, ArtOrFive);
    }

    /// <summary>
    /// Two reels are counted, so suspense can begin here at the earliest.
    /// </summary>
    void WeighThird()
    {
        if (HasFlash && m_scatterGOing == 2)
            Flash(Once.SecondFlash);
        else if (HasFlash && !HasSuspenseSound && m_scatterGOing == 1)
            Flash(Once.FirstFlash);
        if (m_bounsGOing > 0)
            Sound(Once.BonusSound, 1, ArtOrFive);
        if (m_scatterGOing >= 1)
            Sound(Once.ScatterSound, 1, ScatterSounds);
        // Has an entry of its own, because the first reel may have used up ScatterSound.
        if (CountsScatters && m_scatterGOing >= 2)
            Sound(Once.SecondScatterSound, 1, HasFiveSound);
        if (m_bounsGOing >= 2)
        {
            BeginSuspense();
            if (m_done.Add(Once.BonusLight))
                LightBonus(1);
        }
        if (ScattersMayDo)
        {
            BeginSuspense();
            if (m_done.Add(Once.ScatterLight))
                LightScatters(1);
        }

        void BeginSuspense()
        {
            // Bonus and scatters can both get here in one spin; the flag lets the first set the
            // sound, while each lights its own reels.
            if (!m_ifStartBounsScatterEvent)
                StopRowRunSound(1, ArtOrFive);
            m_ifStartBounsScatterEvent = true;
        }
    }

    void WeighFourth()
    {
        if (HasFlash && !HasSuspenseSound && m_scatterGOing is 1 or 2)
            Flash(m_scatterGOing == 2 ? Once.SecondFlash : Once.FirstFlash);
        if (m_bounsGOing > 0)
            Sound(Once.BonusSound, 2, ArtOrFive);
        // The product is what the reels still to come can hold: 6 with 5 reels of 3 cells. If 8
        // are needed, 2 scatters keep the chance open and 1 doesn't.
        if (!CountsScatters && m_scatterGOing >= 1
            || CountsScatters && m_scatterNumGOing > 0 && m_scatterNumGOing + IconInRowCount * (RowCount - 3) >= NeededScatters)
            Sound(Once.ScatterSound, 2, ScatterSounds);
        if (CountsScatters && m_scatterGOing >= 3)
            StopRowRunSound(2, HasFiveSound);
        else if (CountsScatters && m_scatterGOing == 2)
            Sound(Once.SecondScatterSound, 2, HasFiveSound);

        // Has to come before EndIfComplete: it turns suspense on even with three bonus reels, and
        // that call turns it off again.
        LightUp(2);
        if (m_ifStartBounsScatterEvent)
            EndIfComplete();
        if (!HasSuspenseSound)
            return;

        // with a sound for the bonus only, scatters bring no suspense to the last reels
        if (HasNoBonus || m_done.Contains(Once.ScatterLight))
        {
            m_ifStartBounsScatterEvent = false;
            if (m_done.Contains(Once.ScatterLight) && !m_done.Contains(Once.AllScatters))
                DestroyAll(ScatterspeedUpList);
        }
        // Ending it for the scatters has dropped a bonus suspense as well; one that has begun and
        // isn't complete comes back.
        m_ifStartBounsScatterEvent |= !HasNoBonus && m_done.Contains(Once.BonusLight) && !m_done.Contains(Once.AllBonus);
    }

    /// <summary>Three reels have brought all it takes: no more suspense.</summary>
    void EndIfComplete()
    {
        if (m_bounsGOing >= 3)
            m_done.Add(Once.AllBonus);
        else if (ScattersDo(3))
            m_done.Add(Once.AllScatters);
        else
        {
            // The entry is added last, so it is used up just when three reels hold scatters whose
            // number falls short. Suspense then goes on: one on each makes 3 where 6 are needed.
            if (!CountsScatters || m_scatterGOing < 3 || !m_done.Add(Once.MoreScatters))
                return;
            LightBoth(2);
            m_fiveSoundPlayed = true;
            StopRowRunSound(2, HasFiveSound);
            return;
        }
        StopRowRunSound(2, ArtOrFive);
        m_ifStartBounsScatterEvent = false;
        LightBoth(2);
    }

    void WeighFifth()
    {
        if (HasFlash && !HasSuspenseSound && m_scatterGOing == 2)
            Flash(Once.SecondFlash);
        if (HasSuspenseSound && HasNoBonus)
        {
            m_ifStartBounsScatterEvent = false;
            return;
        }
        LightUp(3);
        if (m_ifStartBounsScatterEvent)
            EndOnFourth();
        if (m_ifStartBounsScatterEvent)
            return;

        if (m_bounsGOing >= 3)
            LightBonusOf(3);
        if (!HasSuspenseSound && ScattersDo(3))
            LightScattersOf(3);
        // Counts the last reel from the result, before it lands. CheckLastReel won't add it again,
        // as it returns when the flag is off.
        EveryRowBonusScatterCount(4);
        if (m_bounsGOing >= 4)
            LightBonusOf(4);
        if (!HasSuspenseSound && ScattersDo(4))
            LightScattersOf(4);
    }

    void EndOnFourth()
    {
        if (m_bounsGOing >= 3)
        {
            // If three bonus reels were complete one reel earlier, LightUp has just set the flag
            // again. AllBonus is in m_done by then, so this stays silent and the flag is cleared
            // once more.
            Sound(Once.AllBonus, 3, ArtOrFive);
            m_ifStartBounsScatterEvent = false;
            LightBonusOf(3);
        }
        if (HasSuspenseSound)
            return;
        if (ScattersDo(3))
        {
            Sound(Once.AllScatters, 3, ScatterSounds);
            m_ifStartBounsScatterEvent = false;
            LightScattersOf(3);
        }
        else if (m_scatterGOing >= 4)
        {
            // Reached where scatters are counted, since ScattersDo(3) takes this case elsewhere.
            // Four reels with one each make 4; if 6 are needed, the flag is left as it is.
            LightBoth(3);
            StopRowRunSound(3, HasFiveSound);
        }
        else if (m_scatterGOing == 3 && m_done.Add(Once.MoreScatters))
        {
            LightBoth(3);
            StopRowRunSound(3, HasFiveSound && !m_fiveSoundPlayed);
        }
    }

    /// <summary>Two bonus reels, or enough scatters, bring suspense and light up what stands.</summary>
    void LightUp(int upTo)
    {
        if (m_bounsGOing >= 2)
        {
            m_ifStartBounsScatterEvent = true;
            if (Sound(Once.BonusLight, upTo, ArtOrFive))
                LightBonus(upTo);
        }
        if (!HasSuspenseSound && ScattersMayDo)
        {
            m_ifStartBounsScatterEvent = true;
            if (Sound(Once.ScatterLight, upTo, ScatterSounds))
                LightScatters(upTo);
        }
    }

    /// <summary>All reels have been told to stop.</summary>
    void CheckLastReel()
    {
        if (HasSuspenseSound && HasNoBonus)
            m_ifStartBounsScatterEvent = false;
        if (!m_ifStartBounsScatterEvent)
            return;
        EveryRowBonusScatterCount(4);
        if (m_bounsGOing >= 3)
            Sound(Once.AllBonus, 4, ArtOrFive);
        else if (ScattersDo(3))
            Sound(Once.AllScatters, 4, ScatterSounds);
        else
            return;
        m_ifStartBounsScatterEvent = false;
        // With HasNoBonus, the last reel is lit just when three scatter reels completed it, not
        // bonus reels or a number of scatters.
        if (!HasNoBonus || m_bounsGOing < 3 && !CountsScatters)
            LightBoth(4);
    }

    /// <summary>A reel lands with the special sound, the first time in a spin.</summary>
    bool Sound(Once once, int reel, bool has)
    {
        // The event is marked, and the answer is true, even when there is no sound to set; LightUp
        // relies on that to light the reels once.
        if (!m_done.Add(once))
            return false;
        StopRowRunSound(reel, has);
        return true;
    }

    void StopRowRunSound(int reel, bool has)
    {
        if (!has)
            return;
        foreach (ReelColumn column in GetColumns(reel))
            column.F_ChangeSpeedSound("");
    }

    /// <summary>Over the first or the second scatter of the result.</summary>
    void Flash(Once which)
    {
        int place = which == Once.FirstFlash ? 0 : 1;
        // The place is tested first, so a missing scatter doesn't use up the entry.
        if (place < m_scatterPos.Count && m_done.Add(which))
            CreateFlash(FirstSpeedUpAnim_pre, "speedUp" + m_scatterPos[place], m_scatterPos[place])?.StartAnim(m_scatterPos[place]);
    }

    void LightBonus(int upTo)
    {
        for (int reel = 0; reel <= upTo; reel++)
            Light(m_bonusList, reel, scatter: false);
    }

    void LightScatters(int upTo)
    {
        for (int reel = 0; reel <= upTo; reel++)
            Light(m_scatterList, reel, scatter: true);
    }

    void LightBoth(int reel)
    {
        Light(m_bonusList, reel, scatter: false);
        Light(m_scatterList, reel, scatter: true);
    }

    void LightBonusOf(int reel) => Light(m_bonusList, reel, scatter: false, again: true);

    void LightScattersOf(int reel) => Light(m_scatterList, reel, scatter: true);

    /// <param name="again">Its symbols count for a later light, too.</param>
    void Light(List<int> counts, int reel, bool scatter, bool again = false)
    {
        if (!HasSuspenseArt || counts.ElementAtOrDefault(reel) == 0)
            return;
        // Zero marks the reel as lit, and later calls pass it by. After LightBonus(1) with a bonus
        // on both reels, both entries are 0 while m_bounsGOing stays 2.
        if (!again)
            counts[reel] = 0;
        CreateFreeSpinAniObj(reel, scatter);
    }
}
