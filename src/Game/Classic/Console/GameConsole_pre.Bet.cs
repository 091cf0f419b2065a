namespace Game.Classic.Console;

/// <summary>Choosing the bet. The ladder of bets goes round: below the lowest comes the highest, but not for who taps on in haste.</summary>
public partial class GameConsole_pre
{
    const int BetTitleText = 60059, MaxBetTitleText = 60060;

    /// <summary>Taps on one key with less than so many seconds between them are a series, which ends at the end of the ladder.</summary>
    const float LongestGap = 0.7f;

    /// <summary>Stands over the bet.</summary>
    public Label BetTitle = null!;

    /// <summary>Shown while the bet is the highest.</summary>
    public Node? MaxBetEff, MaxBetEff2;

    Clip? m_PlusBtnAudio, m_MinusBtnAudio;
    (bool IsAdd, double At) m_lastTap;

    bool ShowsMinBet => Bet.Text == $"{Player.V_MinBet:n0}";
    bool ShowsMaxBet => Bet.Text == $"{Player.V_MaxBet:n0}";

    public void OnClickMinus()
    {
        if (!MayChangeBet() || GoesOnTapping(isAdd: false) && ShowsMinBet)
            return;
        PlayChangeBet(false);
        if (ShowsMinBet)
            Slots.F_SetMaxBet();
        else
            Slots.F_SetSlotsMult(false);
    }

    public void OnClickAdd()
    {
        if (!MayChangeBet() || GoesOnTapping(isAdd: true) && ShowsMaxBet)
            return;
        PlayChangeBet(true);
        if (ShowsMaxBet)
            Slots.F_SetMinBet();
        else
            Slots.F_SetSlotsMult(true);
    }

    public void OnClickMaxBet()
    {
        if (!m_isSpinRoll)
        {
            PlayChangeBet(true);
            Slots.F_SetMaxBet();
        }
        Phone.GetEventTrack("click_Max_bet", "CLICK", "UI", 1);
    }

    bool MayChangeBet()
    {
        Send(EM_GAMEEVENT.ClickAmazingTips);
        CloseInfoNotice();
        return !m_isSpinRoll;
    }

    bool GoesOnTapping(bool isAdd)
    {
        (bool wasAdd, double before) = m_lastTap;
        m_lastTap = (isAdd, World.Now);
        return isAdd == wasAdd && World.Now - before < LongestGap;
    }

    /// <summary>Sounds like the way that the bet goes, also around the ends.</summary>
    public void PlayChangeBet(bool isAddBet)
    {
        bool falls = isAddBet ? Player.V_UseBet == Player.V_MaxBet : Player.V_UseBet != Player.V_MinBet;
        Audio.F_PlayNewAudioClip(falls ? m_MinusBtnAudio : m_PlusBtnAudio);
    }

    public void CheckMaxBetTitle()
    {
        bool isMax = ShowsMaxBet;
        BetTitle.Text = DB.F_GetStrById(isMax ? MaxBetTitleText : BetTitleText);
        MaxBetEff?.SetActive(isMax);
        MaxBetEff2?.SetActive(isMax);
    }
}
