using System.Numerics;
using static Game.Core.EM_GAMEEVENT;

namespace Game.Framework.Engine.Bridge;

/// <summary>Here: how free spins begin and end.</summary>
public partial class NewSlotBridgeCtrl
{
    /// <summary>Seconds before the next free spin, when nothing is shown in between.</summary>
    const float ShortWait = 0.3f;

    bool OpenFreeSpinEnd()
    {
        Slots.TakeEndFreeSpin();
        Send(EndFreeSpinStart);
        StopAutoSpin();
        if (Open(EM_AlertStyle.FreeSpinEnd, end: nameof(CloseFreeSpinE)))
            return true;
        Slots.TakeFreeSpinAll();
        CloseFreeSpinE();
        return true;
    }

    /// <summary>One machine starts its free spins itself.</summary>
    static bool HasFreeSpinStartStatic() => Slots.V_IsNewFreeSpinStatic && !Has(PlayTypeImplement.PlayType_DoroviVirovod_Normal);

    bool OpenFreeSpinStart()
    {
        if (FreeSpins.IsEnterFreespin && jackpotWin > 0)
            ShowWholeWin();
        _showingFreespinStartEft = Slots.TakeNewFreeSpin() && Open(EM_AlertStyle.FreeSpinStart, end: nameof(CloseFreeSpinB));
        return _showingFreespinStartEft;
    }

    /// <summary>The total of free spins goes on from this: a jackpot is part of it, also beside a big win that was counted alone.</summary>
    void ShowWholeWin()
    {
        Slots.V_LastWin = winNum + jackpotWin;
        MyGameConsole.OrNull()?.WriteWin(Slots.V_LastWin);
    }

    public void CloseFreeSpinB()
    {
        bool isNewRun = Slots.V_IsSellectFreeSpin || Slots.V_FreeSpinNum < Slots.V_NewFreeSpin;
        if (isNewRun)
            CreatAfterEff(Slots.V_FreeSpinResNameEffAfterTimeB, "_FreeSpinAfterPrefab", m_AudioFreeSpinAfterStart);
        CloseAlertAndCheckNext();
        Slots.TakeSellectFreeSpin();
    }

    /// <summary>Pays the total, once the player has seen it and, if he was offered one, the wheel that multiplies it.</summary>
    public void CloseFreeSpinE()
    {
        if (IsWheelOffered("freespin") && OpenOfferedWheel(nameof(CloseFreeSpinE)))
            return;
        CreatAfterEff(Slots.V_FreeSpinResNameEffAfterTimeE, "_FreeSpinEndAfterPrefab", m_AudioFreeSpinAfterEnd);
        CloseGetFreeReward();
    }

    void CloseGetFreeReward()
    {
        if (Slots.V_FreeSpinBonusAll != 0 && !FreeSpins.IsEnterFreespin)
        {
            CountWin(Slots.V_FreeSpinBonusAll, "true");
            Slots.TakeFreeSpinBonusAll();
        }
        GoOn(0.1f);
    }

    /// <summary>Plays the machine's own effect around the start or the end of free spins, if it has one.</summary>
    void CreatAfterEff(string time, string template, Clip? clip)
    {
        if (!int.TryParse(Slots.V_FreeSpinResNameEffAfter, out int effect) || !int.TryParse(time, out int seconds))
            return;
        SetWait(seconds);
        Node? shown = Assets.Template($"FreeSpinResources/FreeSpinAfterPrefab/{effect}{template}")?.Create(World.Find("Camera"));
        shown?.Position = new Vector3(0, 0, -600);
        m_waits.After(seconds, () =>
        {
            shown.OrNull()?.Destroy();
            SetWait(ShortWait);
        });
        if (clip != null)
            Audio.F_PlayNewAudioClip(clip);

        void SetWait(float wait)
        {
            if (MyGameConsole.Exists())
                MyGameConsole.V_WaitFreeSpinTime = wait;
        }
    }
}
