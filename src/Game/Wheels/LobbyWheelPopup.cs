using Game.Features;

namespace Game.Wheels;

/// <summary>A wheel of the lobby, whose music rests meanwhile.</summary>
public abstract class LobbyWheelPopup : BonusPopup
{
    [Names(Named.Clip)] public string BgSound = "VevoDivoWheelBgm";

    protected override void OnStart()
    {
        base.OnStart();
        SceneMusic.Pause();
        PlayMusic(BgSound);
    }

    protected static long[] Amounts(IEnumerable<string> texts) => [.. texts.Select(text => long.TryParse(text, out long coins) ? coins : 0)];

    /// <summary>The wheel has been turned in another window.</summary>
    protected static void TellCollected() => Popups.F_ShowAlert(EM_AlertStyle.GameSysErr, $"{(int)EM_ErrType.HadGetReward}");

    public void OnClickVipBonus() => Popups.F_ShowAlert(EM_AlertStyle.VipShowInfo, priority: true);

    public override void OnClickClose()
    {
        if (Vip.HasNewLevel && Once())
            Popups.F_ShowAlert(EM_AlertStyle.VipShowInfo, "1");
        Leave();
    }

    /// <summary>However it has ended: the shop closes it, too.</summary>
    protected override void OnDestroy()
    {
        base.OnDestroy();
        SceneMusic.GoOn();
    }

    protected void Leave()
    {
        StopMusic();
        Close(EM_AlertRetVal.Cancel);
    }
}
