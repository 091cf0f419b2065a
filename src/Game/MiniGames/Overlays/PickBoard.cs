using System.Numerics;

namespace Game.MiniGames.Overlays;

/// <summary>Rows of covers. It takes picks only while it is unlocked, and tells of them by the cover's number.</summary>
public class PickBoard : Component
{
    public Template cover = null!;
    public int count = 12, perLine = 4;
    public Vector2 cell = new(160, 130);

    /// <summary>Lines run from top to bottom.</summary>
    public bool vertical;

    /// <summary>The lids' picture, as "ATLAS/SPRITE".</summary>
    public string lid = "";

    List<PickCover>? m_covers;

    public bool IsLocked { get; set; } = true;
    public Action<int>? Picked { get; set; }

    public IReadOnlyList<PickCover> Covers => m_covers ??= [.. Enumerable.Range(0, count).Select(Lay)];
    public PickCover this[int number] => Covers[number];

    protected override void OnStart() => _ = Covers;

    /// <summary>A last line that isn't full stands in the middle.</summary>
    PickCover Lay(int number)
    {
        int line = number / perLine, lines = (count + perLine - 1) / perLine, inLine = Math.Min(perLine, count - line * perLine);
        (float along, float across) = (number % perLine - (inLine - 1) / 2f, line - (lines - 1) / 2f);
        PickCover made = cover.Create(Node).Get<PickCover>()!;
        made.Node.Name = "item" + number;
        made.Node.Position = vertical ? new(across * cell.X, -along * cell.Y, 0) : new(along * cell.X, -across * cell.Y, 0);
        Sprite face = made.lid.Get<Sprite>()!;
        (face.Atlas, face.SpriteName) = (Assets.Atlas(lid.Split('/')[0]), lid.Split('/')[1]);
        made.lid.Get<Tween>()!.Duration += number * 7 % 5 * 0.07f;     // so that they don't sway in step
        made.button.Clicked += () =>
        {
            if (!IsLocked)
                Picked?.Invoke(number);
        };
        return made;
    }
}
