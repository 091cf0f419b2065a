namespace Game.Quests.Timed;

/// <summary>A popup around a quest's picture. Without that picture on the disk it closes at once.</summary>
public abstract class QuestPopup(Quest quest) : AlertBase
{
    /// <summary>Hidden until the picture is there.</summary>
    public Node Main = null!;

    public Sprite ProgressUI = null!;

    protected Quest Quest => quest;

    /// <summary>Whether the back button closes it.</summary>
    protected virtual bool CanClickColse => true;

    protected override void OnStart()
    {
        base.OnStart();
        if (quest.LoadPicture() is not { } picture)
        {
            OnClickClose();
            return;
        }
        ProgressUI.ShowPicture(picture);
        Main.SetActive(true);
        Audio.PlaySound("popup-open", needStopPreClip: false);
        InitQusetData();
    }

    protected virtual void InitQusetData() { }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId != EM_GAMEEVENT.EscCloseAlert || CanClickColse)
            base.HandleEventMsg(EventId, Parameter1, Parameter2);
    }
}
