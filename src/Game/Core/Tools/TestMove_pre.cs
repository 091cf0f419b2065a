/*
 * Keeps its object flying without end: Fly moves it through m_next to m_end, and DestroyEnd,
 * called on arrival, picks a new start, time and way point and calls Fly again.
 */
using System.Numerics;

namespace Game.Core.Tools;

/// <summary>Flies its object along curved ways, each time with another easing.</summary>
[Unused("to try an effect by hand")]
public class TestMove_pre : ViewBase
{
    public Vector3 m_end;

    /// <summary>Taken in turn.</summary>
    public List<Ease> IndexList = [Ease.Linear];

    Vector3 m_next;
    float m_time;
    int index;

    protected override void OnStart()
    {
        m_time = Between(4, 5);
        m_next = new(-300, 250, Node.Z);
        Fly();
    }

    /// <summary>
    /// The remainder wraps the growing index around the list, which must not be empty.
    /// </summary>
    void Fly() => Node.MoveAlong([m_next, m_end], m_time, IndexList[index % IndexList.Count], DestroyEnd);

    void DestroyEnd()
    {
        index++;
        Node.Position = new(600, 300, 0);
        m_time = Between(4, 5);
        m_next = new(Between(-300, 500), Between(-200, 300), Node.Z);
        Fly();
    }

    float Between(float from, float to) => from + World.Random.NextSingle() * (to - from);
}
