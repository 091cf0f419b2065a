/*
 * Shows the pill that opens the collection and tells whether a bonus waits there. It asks for the
 * rows at its start, works out IsWaiting anew at each CollectMission event, and sets its
 * visibility and words from that in every frame.
 */
using Game.Lobby.Widgets;

namespace Game.Quests.Collecting;

/// <summary>The way to the collection, which begins with the daily tasks.</summary>
public class CollectionButton : Listening, IGift
{
    public Node Main = null!;

    /// <summary>The pill's words: always, and when a row is full.</summary>
    public Node Title = null!, Full = null!;

    public bool IsWaiting { get; private set; }

    /// <summary>
    /// The count is checked because TrueForAll holds for an empty list, which would hide the pill
    /// before any rows have come.
    /// </summary>
    static bool IsCollected => Player.V_CollectMission is { Count: > 0 } rows && rows.TrueForAll(row => row.m_IfCollect);

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.CollectMission);
        AskForRows();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) =>
        IsWaiting = Enumerable.Range(0, Player.V_CollectMission.Count).Any(CollectMissionInfo_pre.IsFull);

    protected override void OnFrame()
    {
        // Checked per frame, so reaching the level or collecting the last row takes effect without
        // an event.
        Main.SetActive(Player.V_Level >= Player.TasksOpenLvl && !IsCollected);
        Title.SetActive(!IsWaiting);
        Full.SetActive(IsWaiting);
    }

    public void OnClick() => Popups.F_ShowAlert(EM_AlertStyle.CollectMission, "", Node, nameof(AskForRows));

    public void AskForRows() => Player.F_GetCollectMission();
}
