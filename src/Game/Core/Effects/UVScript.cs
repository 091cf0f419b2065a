namespace Game.Core.Effects;

public enum EUVPlayMode { Loop, Once }

/// <summary>Plays a picture that is a sheet of frames, on the sprite of its object.</summary>
[Unused("for templates; none needs it now")]
public class UVScript : ViewBase
{
    /// <summary>Columns and rows of the sheet.</summary>
    public int X = 1, Y = 1;

    /// <summary>Seconds of a frame.</summary>
    public float reTime = 0.1f;

    public bool isUseRandom;

    /// <summary>Once: the object goes after the last frame.</summary>
    public EUVPlayMode uvPlayMode;

    Sprite m_sprite = null!;
    float intervalTime;
    int m_column, m_row, m_steps;

    protected override void OnStart()
    {
        m_sprite = Node.Get<Sprite>()!;
        intervalTime = reTime;
        if (m_sprite.Atlas is { Texture: { } texture } atlas && atlas.Find(m_sprite.SpriteName) is { } sheet)
            m_sprite.Atlas = new Atlas(sheet.Name, [.. Frames(sheet)], atlas.Scale, texture);
        Show();
    }

    IEnumerable<AtlasSprite> Frames(AtlasSprite sheet)
    {
        int width = sheet.Width / X, height = sheet.Height / Y;
        for (int row = 0; row < Y; row++)
            for (int column = 0; column < X; column++)
                yield return new(Name(column, row), sheet.X + column * width, sheet.Y + row * height, width, height,
                    default, default, (width, height), default);
    }

    static string Name(int column, int row) => $"{column}_{row}";

    /// <summary>A step of one column, or of all but two or three.</summary>
    int randomFrame() => World.Random.Next(3) is > 0 and int kind ? Math.Max(0, X - 1 - kind) : 1;

    void Show() => m_sprite.SpriteName = Name(m_column, m_row);

    protected override void OnFrame()
    {
        if ((intervalTime -= World.Delta) >= 0)
            return;
        intervalTime = reTime;
        m_column += isUseRandom ? randomFrame() : 1;
        if (m_column >= X)
        {
            m_column = 0;
            m_row = (m_row + 1) % Y;
        }
        Show();
        if (uvPlayMode == EUVPlayMode.Once && ++m_steps == X * Y)
            Node.Destroy();
    }
}
