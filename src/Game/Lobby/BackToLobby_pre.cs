namespace Game.Lobby;

/// <summary>Asks whether to leave the machine.</summary>
public class BackToLobby_pre : AlertBase
{
    public void OnClickYes() => Close(EM_AlertRetVal.OK);
}
