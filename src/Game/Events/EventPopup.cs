namespace Game.Events;

/// <summary>A popup of an event. It shows once the event's module is open, and goes when that isn't to be had.</summary>
public abstract class EventPopup : AlertBase
{
    protected EventArt moduleTextureHelper = null!;

    bool m_wasPortrait;

    protected abstract string Module { get; }

    protected override void OnCreate() => moduleTextureHelper = Node.Get<EventArt>()!;

    protected override void OnStart()
    {
        base.OnStart();
        moduleTextureHelper.Load(Module, Init, GiveUp);
    }

    protected virtual void Init() { }

    protected virtual void GiveUp() => OnClickClose();

    /// <summary>For what fills a landscape screen, also over a portrait machine.</summary>
    protected void TurnScreen()
    {
        m_wasPortrait |= World.Portrait;
        World.Portrait = false;
    }

    protected void TurnScreenBack() => World.Portrait = m_wasPortrait;

    protected static AudioSourceItem? Play(string sound, bool loop = false) => Audio.PlaySound(sound, loop);

    protected static void Stop(ref AudioSourceItem? sound) => Audio.StopAndReleaseSound(ref sound);

    /// <summary>A pack that came with a prize opens after this popup.</summary>
    protected static void CheckAmazingCards(string from = "")
    {
        if (Player.AmazingCards_CardBox_card.Count > 0)
            Popups.F_ShowAlert(EM_AlertStyle.AmazingCards_CardBox, from);
    }
}
