namespace Game.Lobby;

/// <summary>A piece of the lobby that leaves while the player is in one of its rooms.</summary>
public abstract class FeaturedOnly : Listening
{
    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.ShowTournament, EM_GAMEEVENT.ShowHigtLImit, EM_GAMEEVENT.ShowFeatur);
        Node.SetActive(Global.sceneTabShowType == SceneTabShowType.Featur && !Global.EnterHighRollerFromGame);
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        if (eventId is EM_GAMEEVENT.ShowTournament or EM_GAMEEVENT.ShowHigtLImit)
            Node.SetActive(false);
        else if (eventId == EM_GAMEEVENT.ShowFeatur)
            Node.SetActive(true);
    }
}
