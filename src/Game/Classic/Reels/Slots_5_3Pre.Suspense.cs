namespace Game.Classic.Reels;

/// <summary>The server names the reels that turn longer and the cells that flash.</summary>
public partial class Slots_5_3Pre
{
    const string UsedUp = "100";

    /// <summary>By symbol and level, what a reel sounds like that stops with a bonus or scatter, and what replaces it.</summary>
    static readonly (string Type, string Clip, string Usual)[] s_stopSounds =
    [
        ("13-1", "SpcStopSca", "SpcStopSca"), ("13-2", "SpcStopSca2", "SpcStopSca2"), ("13-3", "SpcStopSca3", "SpcStopSca3"),
        ("12-1", "SpcStopBon", "SpcStopBon"), ("12-2", "SpcStopBon2", "SpcStopSca2"), ("12-3", "SpcStopBon3", "SpcStopSca3"),
    ];

    /// <summary>The light of suspense on each reel.</summary>
    public readonly List<SpeedUpAnim_pre?> ScatterspeedUpList = [];

    /// <summary>No later reel can complete a feature in this spin.</summary>
    public bool StopBounsScatterEvent;

    readonly Dictionary<string, Clip?> m_NewSpeedAudio = [];

    protected override void LoadSounds()
    {
        base.LoadSounds();
        if (!HasSuspense)
            return;
        m_BonusScatterDelayAudio = Audio.GetAudioClip("SpcSpeedUp");
        foreach ((string type, string clip, string usual) in s_stopSounds)
            m_NewSpeedAudio[type] = FindClip(clip, optional: true) ?? Audio.GetAudioClip(usual);
    }

    public override void PlayNewSpeedEff(string type) => Play(m_NewSpeedAudio.GetValueOrDefault(type));

    /// <summary>Whether the sound of suspense was heard until now.</summary>
    public bool StopSpeedUpSound()
    {
        bool heard = Audio.F_IsPlayingSoundEff(m_BonusScatterDelayAudio);
        StopBonusScatterEff();
        return heard;
    }

    void initScatterBonusCount()
    {
        StopBounsScatterEvent = m_ifStartBounsScatterEvent = false;
        bool nines = Slots.V_TurntableType != "", wilds = !nines && Slots.V_WildFreeSpin;
        CountFeatureSymbols(symbol => symbol == ScatterSymbol || nines && symbol == 9 || wilds && symbol == WildSymbol);
    }

    /// <summary>A reel turns on at the speed of free spins, with light over it.</summary>
    void CreateFreeSpinAniObj(int reel)
    {
        F_DesSpeedUpAnim();
        foreach (ReelColumn column in GetColumns(reel))
            column.F_RunOut(freeSpin: true);
        ScatterspeedUpList[reel]?.F_StartAnim();
    }

    protected override bool BringsSuspense(int reel)
    {
        List<string> locked = Machine.runRowName;
        if (locked.Count > 0)
            m_ifStartBounsScatterEvent = !locked.Contains(RowLists[reel].Name);
        if (!Slots.V_WildFreeSpin)
            return m_ifStartBounsScatterEvent;

        if (StopBounsScatterEvent)
        {
            m_ifStartBounsScatterEvent = false;
            F_DesSpeedUpAnim();
        }
        StopBounsScatterEvent |= m_scatterList.ElementAtOrDefault(reel) == 0;
        return m_ifStartBounsScatterEvent;
    }

    /// <summary>The reel that had turned longer is about to land.</summary>
    void EndLight(int reel)
    {
        StopBonusScatterEff();
        ScatterspeedUpList.ElementAtOrDefault(reel)?.F_StopAnim();
    }

    public void F_DesSpeedUpAnim() => ScatterspeedUpList.ForEach(static light => light?.F_StopAnim());

    protected override void EndSuspense()
    {
        m_ifStartBounsScatterEvent = false;
        m_bonusList.Clear();
        m_scatterList.Clear();
        F_DesSpeedUpAnim();
    }

    /// <summary>What counts for a feature flashes when its reel lands, and has a sound of its own.</summary>
    /// <param name="reel">The last one that lands; others may do so together with it.</param>
    void FlashCells(int reel)
    {
        List<string> cells = Slots.SpeedUpReelShan;
        for (int i = 0; i < cells.Count && reel >= 0; i++)
        {
            if (!int.TryParse(cells[i], out int cell) || cells[i] == UsedUp)
                continue;
            int landed = FindReel(cell, out _);
            if (landed > reel)
                continue;
            CreateFlash(FlashTemplate, "speedUp" + cell, cell)?.StartAnim(cell);
            cells[i] = UsedUp;
            if (Slots.SpeedSoundDic.FirstOrDefault(sound => int.TryParse(sound.Key, out int place) && FindReel(place, out _) == landed).Value is { } type)
                foreach (ReelColumn column in GetColumns(landed))
                    column.F_ChangeSpeedSound(type);
        }
    }

    /// <summary>A flash for features that choose the cell themselves.</summary>
    public firstSpeedUpAnim_pre? CreateFirstFreeSpinAniObjFirst(int cell) => CreateFlash(FlashTemplate, "speedUp", cell);

    Template? FlashTemplate => Files.LoadOldGamePre("FirstSpeedUpAnim");
}
