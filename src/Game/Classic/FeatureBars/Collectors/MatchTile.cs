using System.Numerics;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>A cover of a <see cref="MatchGame"/>.</summary>
public class MatchTile : Component
{
    const float Missed = 0.4f;

    public Node Cover = null!, Light = null!;

    /// <summary>What may lie below the tile: a picture for each kind.</summary>
    public List<Node> Faces = [];

    public bool IsOpen => !Cover.ActiveSelf;
    public int Kind { get; private set; }

    public void Open(int kind, bool isMissed = false)
    {
        Kind = kind;
        Cover.SetActive(false);
        Faces.ElementAtOrDefault(kind)?.SetActive(true);
        if (isMissed)
            Node.FadeTo(Missed, 0.3f);
    }

    /// <summary>Shows that the tile has won: it beats until the game closes.</summary>
    public void Shine()
    {
        Light.SetActive(true);
        Beat();
    }

    void Beat() => Node.ScaleTo(new(1.12f, 1.12f, 1), 0.25f, Ease.InOutQuad, () => Node.ScaleTo(Vector3.One, 0.25f, Ease.InOutQuad, Beat));
}
