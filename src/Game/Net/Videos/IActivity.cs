namespace Game.Net.Videos;

/// <summary>An offer that takes turns with others in one place of the screen.</summary>
public interface IActivity
{
    bool IsActive { get; }

    void CheckState();

    void ShowActivity();

    void HideActivity();
}
