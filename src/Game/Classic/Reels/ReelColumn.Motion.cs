using System.Globalization;

namespace Game.Classic.Reels;

/// <summary>How a reel moves. Speeds are downward; the strip has its place in <see cref="Node.Y"/>.</summary>
public abstract partial class ReelColumn
{
    /// <summary>Seconds that a reel may turn without a result before the game gives up.</summary>
    public float m_RollStartTime = 60;

    /// <summary>Seconds for the way back to the stop line; then it goes the quick way.</summary>
    public float slowDownTime = 2;

    /// <summary>Height of a cell.</summary>
    public int m_IconH;

    /// <summary>Cells a second.</summary>
    public float m_RollSpeed;

    /// <summary>Pixels a second.</summary>
    public float m_movePos;

    public float m_nowRollPos;

    /// <summary>The place of the strip at which something happens next: more symbols are needed, or the stop line is reached.</summary>
    public float m_NextCheckPos;

    /// <summary>How far the strip runs past the stop line, as a negative way.</summary>
    public int m_RollBackHeight;

    /// <summary>Turns at the speed of free spins.</summary>
    public bool m_ifFreeSpin;

    /// <summary>Turns on because it may bring a feature.</summary>
    public bool m_IfBonusScatterDelay;
    public float m_BonusScatterDelayTimeGo;

    /// <summary>The reel is on its way back and has yet to do what happens there once.</summary>
    protected bool m_checkOnceEnd;

    float m_RollStartGo, slowDownTimeGo, m_SlowDownTimeAdd;
    string m_variant = "";

    /// <summary>Turns by itself.</summary>
    public bool m_isRoll;

    public ReelStage Stage { get; private set; }

    protected override void OnFrame()
    {
        WatchForMissingResult();
        CountDelay();
        if (m_isRoll)
            Roll();
    }

    /// <summary>Turns at its speed from now on.</summary>
    protected void StartRolling()
    {
        m_isRoll = true;
        m_RollStartGo = 0;
        Smear("-fast");
        Accelerate(m_RollSpeed);
    }

    /// <summary>Too fast for the eye, symbols are a blur.</summary>
    void Smear(string variant)
    {
        m_variant = variant;
        foreach (Sprite icon in m_ImgObj)
            icon.Variant = variant;
    }

    protected void Accelerate(float speed)
    {
        m_RollSpeed = speed;
        m_movePos = speed * m_IconH;
    }

    /// <summary>Lays the result on the strip and stops there.</summary>
    protected void StopNow()
    {
        Stage = ReelStage.Stopping;
        CountStopIconPos();
        if (m_nowRollPos < m_NextCheckPos)
            Log.Warning($"当前位置:{m_nowRollPos}\n停下位置:{m_NextCheckPos}\n有异常");
    }

    protected void StopNow(float speed)
    {
        Accelerate(speed);
        StopNow();
    }

    /// <summary>Sets the stop line and lays the strip out so that the result arrives there.</summary>
    protected abstract void CountStopIconPos();

    void WatchForMissingResult()
    {
        if (!m_isRoll || (m_RollStartGo += World.Delta) <= m_RollStartTime)
            return;
        m_RollStartGo = float.NegativeInfinity;     // once
        if (DB.V_IfChangeing)
            return;
        Phone.CallZumiAnalysislog("T09", string.Create(CultureInfo.InvariantCulture,
            $"U:{Player.V_UserId}|M:0|G:{m_myMission.Id}|D:{(int)Phone.AllPlayTime}|L:{Player.V_Level}" +
            $"|R:{Phone.AllSpinWin}|C:{Phone.AllSpinBet}|P:-1|S:{Phone.AllSpinNum}"));
        Phone.AllSpinBet = Phone.AllSpinWin = Phone.AllSpinNum = 0;
        Phone.AllPlayTime = 0;
        Files.F_CleanAllLoadResPack();
        DB.F_ChangeScence("UserLogin", "");
    }

    void CountDelay()
    {
        if (!m_IfBonusScatterDelay || (m_BonusScatterDelayTimeGo -= World.Delta) > Tolerance)
            return;
        m_IfBonusScatterDelay = false;
        OnDelayOver();
    }

    protected const float Tolerance = 1e-4f;

    protected abstract void OnDelayOver();

    void Roll()
    {
        m_nowRollPos = Node.Y - m_movePos * World.Delta;
        if (Stage == ReelStage.Return)
            ComeBack();
        else if (m_nowRollPos > m_NextCheckPos)
            Approach();
        else
            ReachCheckPoint();
        Node.Y = m_nowRollPos;
    }

    /// <summary>Called in each frame on the way down to the next check point.</summary>
    protected virtual void Approach() { }

    void ReachCheckPoint()
    {
        if (m_IsDestroy)
            OnLevelQuit();
        else if (Stage == ReelStage.Stopping)
        {
            PassStopLine();
            Smear("");
            Stage = ReelStage.Overshoot;
            m_NextCheckPos += m_RollBackHeight;
        }
        else if (Stage == ReelStage.Overshoot)
            TurnBack();
        else
            AddSymbols();
    }

    protected virtual void PassStopLine() { }

    void TurnBack()
    {
        Stage = ReelStage.Return;
        m_nowRollPos = m_NextCheckPos + TurnBackStart;
        m_NextCheckPos -= m_RollBackHeight;
        m_movePos = -TurnBackSpeed;
        m_checkOnceEnd = true;
        slowDownTimeGo = m_SlowDownTimeAdd = 0;
    }

    /// <summary>The way back begins as much higher than the lowest point.</summary>
    protected abstract float TurnBackStart { get; }

    /// <summary>Upward speed in the first frame of the way back.</summary>
    protected abstract float TurnBackSpeed { get; }

    /// <summary>The speeds between which the reel changes on its way back.</summary>
    protected abstract (float From, float To) ReturnSpeeds { get; }

    /// <summary>The part of that change that happens in a second.</summary>
    protected abstract float ReturnRate { get; }

    /// <summary>More symbols for the next part of the way.</summary>
    protected abstract void AddSymbols();

    void ComeBack()
    {
        OnComeBack();
        m_SlowDownTimeAdd += World.Delta * ReturnRate;
        slowDownTimeGo += World.Delta;
        (float from, float to) = ReturnSpeeds;
        m_movePos = slowDownTimeGo > slowDownTime ? -m_RollSpeed * m_IconH : -float.Lerp(from, to, Math.Min(1, m_SlowDownTimeAdd));
        if (m_nowRollPos >= m_NextCheckPos)
            Land();
    }

    /// <summary>The first frame of the way back.</summary>
    protected bool HasJustTurned => slowDownTimeGo == 0;

    /// <summary>Called in each frame of the way back: the stop is heard, and the next reel may be told.</summary>
    protected abstract void OnComeBack();

    void Land()
    {
        m_nowRollPos = m_NextCheckPos;
        m_movePos = m_RollSpeed * m_IconH;
        Stage = ReelStage.Free;
        m_isRoll = false;
        OnBounceInEnd();
        if (!m_EndChangeIcon)
            return;
        m_EndChangeIcon = false;
        if (Slots.V_ChangeIcon.ContainsKey(m_RowNum))
            F_RealEndChangeIcon(m_EndChangeIconIndex);
    }

    /// <summary>The reel has landed, and tells the panel.</summary>
    protected virtual void OnBounceInEnd() => recvObj?.Send("RowInEnd", m_RowNum);

    /// <summary>Runs past the check point as at a stop, and comes back to it.</summary>
    public void InitStartAnim()
    {
        Stage = ReelStage.Overshoot;
        m_NextCheckPos += m_RollBackHeight;
    }

    /// <param name="special">The sound it was given, in place of the usual one.</param>
    protected void PlayStopSounds(string special)
    {
        if (m_NewStopVoice)
            Panel?.PlayNewSpeedEff(special);
        else if (SlotsStopSoundEff != null)
            Audio.F_PlayNewAudioClip(SlotsStopSoundEff);
        m_NewStopVoice = false;

        if (Slots.V_LockWildSound != "" && Slots.V_LockWildSoundList.Contains(m_RowNum))
            Panel?.PlayLockWildEff();
        if (Slots.V_FreespinWildSound != "" && (Slots.V_FreeSpinNum > 0 || Slots.V_FirstEndFreeSpin) && Slots.F_GetIconByIndex(3 * m_RowNum) == Wild)
            Panel?.PlayFreeSpinWildEff();
    }
}
