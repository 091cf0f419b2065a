using System.Numerics;

namespace Game.Lobby;

/// <summary>A row of dots, one for each page of a list, and the marker on the page that shows.</summary>
public class ScenceSelectBGMgr : Listening
{
    const float MarkerZ = -2;

    public Node? m_MovePoint;

    /// <summary>Places of the dots, the last page first.</summary>
    public List<Vector2> m_MovePointList = [];

    public void InitBG()
    {
        safeUseDB();
        Hear(EM_GAMEEVENT.ScenceSelect);
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        if (eventId == EM_GAMEEVENT.ScenceSelect && int.TryParse(Parameter1, out int page))
            MovePoint(page);
    }

    /// <param name="index">One step past either end comes in again at the other.</param>
    public void MovePoint(int index)
    {
        int count = m_MovePointList.Count;
        if (index < 0)
            index += count;
        else if (index >= count)
            index -= count;
        Place(count - 1 - index);
    }

    public void MovePointListAdd(float x, float y) => m_MovePointList.Add(new(x, y));

    public void MovePointAdd(Node MovePoint)
    {
        m_MovePoint = MovePoint;
        Place(m_MovePointList.Count - 1);
    }

    void Place(int dot)
    {
        if (m_MovePoint != null && dot >= 0 && dot < m_MovePointList.Count)
            m_MovePoint.Position = new(m_MovePointList[dot], MarkerZ);
    }

    public void MovePointListClear()
    {
        Node.Position = new(0, 124, -4.4f);
        foreach (Sprite sprite in Node.GetAllInChildren<Sprite>())
            sprite.Node.Destroy();
        m_MovePointList.Clear();
    }
}
