using Engine.Animation;
using Engine.Widgets;

namespace Engine;

public sealed partial class World
{
    readonly List<Move> m_moves = [];
    readonly Stack<List<Node>> m_spareLists = new();

    double m_pictureStaysUntil;

    internal DrawOrder DrawOrder { get; }

    /// <summary>The window shows the last picture still.</summary>
    public bool PictureStays => Now < m_pictureStaysUntil;

    /// <summary>For a scene that needs some frames until all has its place.</summary>
    public void KeepPicture(float seconds) => m_pictureStaysUntil = Now + seconds - Tolerance;

    /// <summary>Something that is seen or touched came, went or changed its place among the others.</summary>
    internal void Reorder() => DrawOrder.Stale = true;

    /// <summary>Lists what the player sees now, from back to front. It changes nothing in the world.</summary>
    /// <param name="which">Leaves out the others.</param>
    public void Draw(DrawList list, Func<Widget, bool>? which = null)
    {
        list.Screen = Area.Around(ScreenSize);
        list.Window = Area.Around(WindowArea);
        DrawOrder.Draw(list, which);
    }

    internal void Start(Move move) => m_moves.Add(move);

    void AdvanceMoves()
    {
        int count = m_moves.Count;
        for (int i = 0; i < count; i++)
            m_moves[i].Advance();
        m_moves.RemoveAll(static move => move.Done);
    }

    /// <summary>A list for the time of a call; objects are switched on and off too often to make one each time.</summary>
    internal List<Node> Borrow() => m_spareLists.TryPop(out List<Node>? list) ? list : [];

    internal void GiveBack(List<Node> list)
    {
        list.Clear();
        m_spareLists.Push(list);
    }
}
