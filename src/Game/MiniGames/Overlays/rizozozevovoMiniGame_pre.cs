namespace Game.MiniGames.Overlays;

/// <summary>Safes to crack.</summary>
public class rizozozevovoMiniGame_pre : AskedPicksPopup
{
    public PickBoard safeBoxGos = null!;

    protected override void OnStart()
    {
        PlayMusic("MiniGameBGM");
        base.OnStart();
    }

    protected override void PlayMainActive()
    {
        base.PlayMainActive();
        (safeBoxGos.Picked, safeBoxGos.IsLocked) = (OnSafeBoxClick, false);
    }

    void OnSafeBoxClick(int safe)
    {
        Play("MiniGameHitItem");
        (_, string text, string picture) = F_GetGameSelNum();
        safeBoxGos[safe].Node.Get<SafeBoxItem_pre>()!.Open(text, picture);
        if (safeBoxGos.IsLocked = PicksLeft < 1 || safeBoxGos.Covers.All(cover => cover.IsOpen))
            Invoke(nameof(BonusEnd), 0.5f);
    }

    void BonusEnd()
    {
        ShowEnd();
        Invoke(nameof(StartCount), 1);
    }

    void StartCount() => CountUp(() => CloseInAutoSpins(nameof(CloseBonus)));
}
