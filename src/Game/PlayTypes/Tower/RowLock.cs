namespace Game.PlayTypes.Tower;

/// <summary>Lies over a closed row and says how many prizes it takes to open it.</summary>
public class RowLock : Component
{
    public Label count = null!;

    public bool IsOpen { get; private set; }

    public void SetCount(int missing) => (count.Text, IsOpen) = (missing.ToString(), missing < 1);
}
