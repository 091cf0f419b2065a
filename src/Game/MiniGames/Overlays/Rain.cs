using System.Numerics;

namespace Game.MiniGames.Overlays;

/// <summary>Things that fall through the screen in waves, to be caught.</summary>
public class Rain : Component
{
    public Template FlyIcon = null!;

    /// <summary>Seconds between two waves, and how many of them have passed at the start.</summary>
    public float CreatTime = 0.5f, CreatTimeGo;

    /// <summary>A wave is laid out on a grid above the screen: its places across and up, their distance, and how far above it begins.</summary>
    public int columns = 12, rows = 4;
    public Vector2 cell = new(100, 80);
    public float above = 90;

    /// <summary>No more come, and none can be caught.</summary>
    public bool IsLocked { get; set; } = true;

    public Action<FallingPick>? Caught { get; set; }

    protected override void OnFrame()
    {
        if (IsLocked || (CreatTimeGo += World.Delta) < CreatTime)
            return;
        CreatTimeGo = 0;
        int[] places = [.. Enumerable.Range(-columns / 2, columns)];
        World.Random.Shuffle(places);
        foreach (int place in places.Take(World.Random.Next(5, 10)))
        {
            FallingPick icon = FlyIcon.Create(Node).Get<FallingPick>()!;
            icon.Node.Position = new(place * cell.X, World.ScreenSize.Y / 2 + above + World.Random.Next(rows) * cell.Y, 1);
            icon.cover.button.Quick = true;
            icon.cover.button.Clicked += () =>
            {
                if (!IsLocked)
                    Caught?.Invoke(icon);
            };
        }
    }
}
