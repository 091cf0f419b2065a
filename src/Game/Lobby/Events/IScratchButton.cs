namespace Game.Lobby.Events;

/// <summary>The button of the scratch cards, on the object "BtnScratch". It shows and hides itself.</summary>
public interface IScratchButton
{
    /// <summary>True while it shows.</summary>
    bool CheckScratch();

    void UpdateSkin();
}
