using System.Numerics;

namespace Game.MiniGames.Scenes;

/// <summary>Anything in the scene of a pick game. Pictures and sounds are the machine's own, or else those that all machines share.</summary>
public abstract class PickPiece : ViewBase
{
    /// <summary>The layout of a classic game.</summary>
    protected static RedoubleDB.SelectLimtMiniGame GamePos => Picks.V_GetGamePos;

    /// <summary>The layout and the outcome of a data-driven game.</summary>
    protected static RedoubleDB.MiniGameBase NewGame => Picks.V_NewMiniGameInfo!;

    protected static PickTable GameData => new(NewGame.GameData);

    protected PickSceneView Scene => Node.GetInParent<PickSceneView>()!;

    protected static Texture? OwnPicture(string? name) => string.IsNullOrEmpty(name) ? null : Files.Package?.Texture(name);

    /// <returns>False when there is no such picture; the sprite then stays as it is.</returns>
    protected static bool ShowPicture(Sprite sprite, string? name, float zoom = 1)
    {
        if (OwnPicture(name) is { } own)
            sprite.Whole = own;
        else if (name != null && Assets.Atlas("PickGames") is { } shared && shared.Find(name) != null)
            (sprite.Atlas, sprite.SpriteName) = (shared, name);
        else
            return false;
        sprite.Size = sprite.NaturalSize * zoom;
        return true;
    }

    /// <summary>The sixteen frames of a picture.</summary>
    protected static Atlas? Frames(string name) =>
        (OwnPicture(name) ?? Assets.Texture(name)) is { } picture ? Assets.Atlas("Frames")?.With(name, picture) : null;

    protected static void Play(string sound) => Audio.PlaySound(sound);

    /// <summary>Moves a node without changing its depth.</summary>
    protected static void Place(Node node, Vector2 place) => node.Position = new(place, node.Z);

    protected static void Dress(Label label, Vector2 size, Color color) => (label.TextSize, label.Color) = (size.Y, color);

    /// <summary>A label that jumps when its text changes.</summary>
    protected static void Write(Label label, string text)
    {
        if (label.Text == text)
            return;
        label.Text = text;
        label.Node.Scale = new(1.3f, 1.3f, 1);
        label.Node.ScaleTo(Vector3.One, 0.25f);
    }

    protected static void FadeIn(Node node)
    {
        node.SetActive(true);
        (node.Alpha, node.Scale) = (0, new(0.4f, 0.4f, 1));
        node.FadeTo(1, 0.2f);
        node.ScaleTo(Vector3.One, 0.35f, Ease.OutBack);
    }

    /// <summary>Makes a part below this one; null, with a line in the log, when its template is of another kind.</summary>
    protected T? Create<T>(Template template, string name, Vector3 place) where T : class
    {
        Node node = template.Create(Node);
        (node.Name, node.Position) = (name, place);
        if (node.Get<T>() is { } part)
            return part;
        Log.Error("创建小游戏可点击btn时无法找到指定脚本！");
        node.Destroy();
        return null;
    }

    protected override void OnDestroy() => UnregisterObjEvent(this as EventHandler);
}
