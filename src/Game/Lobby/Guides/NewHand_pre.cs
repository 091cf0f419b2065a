namespace Game.Lobby.Guides;

/// <summary>Points newcomers to a machine when they have done nothing for a while.</summary>
public partial class NewHand_pre : ViewBase
{
    public float StartTimeGo;
    public bool CanStart = true;
}
