namespace Game.Quests.Timed;

/// <summary>A place for one quest widget at a time: several take turns.</summary>
public class QuestSlot : Component
{
    /// <summary>Slides the slot out and back.</summary>
    public TweenPosition FatherTP = null!;

    /// <summary>Seconds of a turn.</summary>
    public float m_GoTime = 10;

    readonly List<Node> QuestList = [];
    float m_PassTime;
    int ChangeIndex;

    public QuestWidget Add(string template)
    {
        Node widget = Templates.Create(template, Node)!;
        QuestList.Add(widget);
        widget.SetActive(QuestList.Count == 1);
        return widget.Get<QuestWidget>()!;
    }

    public void Clear()
    {
        FunctionUtil.DestroyLsObjs(QuestList);
        ChangeIndex = 0;
    }

    protected override void OnFrame()
    {
        if ((m_PassTime += World.Delta) < m_GoTime)
            return;
        m_PassTime = 0;
        if (QuestList.Count < 2)
            return;
        FatherTP.PlayForward();
        Invoke(nameof(FatherTPPlayEnd), 0.6f);
    }

    void FatherTPPlayEnd()
    {
        if (QuestList.Count > 1)
        {
            QuestList[ChangeIndex].SetActive(false);
            ChangeIndex = (ChangeIndex + 1) % QuestList.Count;
            QuestList[ChangeIndex].SetActive(true);
        }
        FatherTP.PlayReverse();
    }
}
