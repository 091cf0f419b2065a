using System.Numerics;

namespace Game.Framework.Reels;

/// <summary>Here: jackpots that the bet is too low for are covered; a tap on the cover tells how much it takes.</summary>
public partial class JackpotCtrl
{
    const int BetTip = 10318;
    const float FlashSeconds = 1.5f, TipSeconds = 4;

    // for each jackpot

    /// <summary>The bet that it takes.</summary>
    public Label[] BetLab = [];

    /// <summary>The tip with that bet.</summary>
    public Node[] BetObj = [];

    /// <summary>The areas to tap for a jackpot's tip.</summary>
    public TouchArea[] BetBox = [];

    /// <summary>The cover: an object, or only a picture.</summary>
    public Node[] BgObj = [];

    /// <inheritdoc cref="BgObj"/>
    public Sprite[] BgSprite = [];

    /// <summary>Pop up when a jackpot is locked or unlocked.</summary>
    public Node? Lock, unLock;

    int m_openTip = -1;
    float m_BetGo;

    bool IsLocked(int tier) => (double)m_myMission.AllJackPotBet[tier] * m_myMission.OpenRule > Slots.V_PlayCost;

    /// <summary>At the beginning, without a flash.</summary>
    public void ChangeBetStatusOutOfLock()
    {
        LabelInit();
        SetLocks();
    }

    public void LabelInit()
    {
        for (int i = 0; i < Math.Min(BetLab.Length, m_myMission.AllJackPotBet.Count); i++)
        {
            float bet = m_myMission.AllJackPotBet[i] * m_myMission.OpenRule;
            BetLab[i].Text = Text(BetTip, bet.ToString("n0"));
            BgObj.ElementAtOrDefault(i)?.Get<JackpotLock>()?.Tell(bet);
        }
    }

    /// <summary>Opens and locks jackpots after the bet has changed.</summary>
    public void ChangeBetStatus()
    {
        for (int i = 0; i < LockCount; i++)
            if (IsLocked(i) != BetBox[i].Enabled)
                Flash(IsLocked(i));
        SetLocks();
    }

    int LockCount => Math.Min(BetBox.Length, m_myMission.AllJackPotBet.Count);

    void SetLocks()
    {
        for (int i = 0; i < LockCount; i++)
        {
            bool locked = IsLocked(i);
            BetBox[i].Enabled = locked;
            BgObj.ElementAtOrDefault(i)?.SetActive(locked);
            if (BgObj.Length == 0 && i < BgSprite.Length)
                BgSprite[i].Enabled = locked;
        }
    }

    void Flash(bool locked)
    {
        if (locked)
            LockJackpot();
        else
            UnLockJackpot();
    }

    public void LockJackpot() => PopUp(Lock, nameof(CloseLockJackpot));

    public void UnLockJackpot() => PopUp(unLock, nameof(CloseUnLockJackpot));

    /// <summary>Sends the other one away: it isn't true any more.</summary>
    void PopUp(Node? flash, string close)
    {
        CancelInvoke(nameof(CloseLockJackpot));
        CancelInvoke(nameof(CloseUnLockJackpot));
        CloseLockJackpot();
        CloseUnLockJackpot();
        flash?.SetActive(true);
        flash?.Get<TweenScale>()?.PlayForward();
        Invoke(close, FlashSeconds);
    }

    public void CloseLockJackpot() => Close(Lock);

    public void CloseUnLockJackpot() => Close(unLock);

    static void Close(Node? flash)
    {
        if (flash is null)
            return;
        flash.SetActive(false);
        flash.Get<TweenScale>()?.ResetToStart();
        flash.Scale = Vector3.Zero;
    }

    public void OnClickMini() => Toggle(0);

    public void OnClickMajor() => Toggle(1);

    public void OnClickGrand() => Toggle(2);

    public void OnClickGrand1() => Toggle(3);

    public void OnClickGrand2() => Toggle(4);

    void Toggle(int tip)
    {
        m_openTip = m_openTip == tip ? -1 : tip;
        m_BetGo = 0;
        for (int i = 0; i < BetObj.Length; i++)
            BetObj[i].SetActive(i == m_openTip);
    }

    void CloseOldTip()
    {
        if (m_openTip != -1 && (m_BetGo += World.Delta) > TipSeconds)
            Toggle(m_openTip);
    }
}
