using Game.Commerce;
using Game.Net.Videos;

namespace Game.Quests.Timed;

/// <summary>Fetches the pictures of the running quests and gives each a widget in one of two slots.</summary>
public class QuestMgr : Listening, IActivity
{
    public QuestSlot[] QuestType_Father = [];

    /// <summary>In a machine the stored quests show from the start; the lobby waits for its sync.</summary>
    public bool IsGame;

    readonly HashSet<Quest> m_shown = [], m_downloading = [];

    public bool IsActive => m_shown.Count > 0;

    public void CheckState() { }

    public void ShowActivity() => Node.SetActive(true);

    public void HideActivity() => Node.SetActive(false);

    protected override void OnStart()
    {
        foreach (Quest quest in Quest.All)
            Hear(quest.News);
        if (IsGame)
            InitQuest();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) =>
        InitQuset_Bg(Quest.All.First(quest => quest.News == EventId));

    /// <summary>Builds all widgets anew.</summary>
    public void InitQuest()
    {
        m_shown.Clear();
        foreach (QuestSlot slot in QuestType_Father)
            slot.Clear();
        foreach (Quest quest in Quest.All)
            InitQuset_Bg(quest);
    }

    void InitQuset_Bg(Quest quest)
    {
        if (m_shown.Contains(quest) || quest.Resource() == "")
            return;
        if (m_downloading.Add(quest))
            ServerPicture.Fetch(this, [quest.Picture], () => Quest_DownFinsh_CallBack(quest));
    }

    /// <summary>Without a picture there is no widget; the quest's next news tries again.</summary>
    void Quest_DownFinsh_CallBack(Quest quest)
    {
        m_downloading.Remove(quest);
        if (!quest.IsOver() && quest.LoadPicture() is { } picture && m_shown.Add(quest))
            QuestType_Father[quest.Slot].Add("Quests/Widgets/" + quest.Name).Picture.ShowPicture(picture);
    }
}
