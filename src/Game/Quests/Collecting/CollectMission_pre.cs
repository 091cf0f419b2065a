/*
 * Lists the levels of the collection and claims their bonuses. Opening it asks for the rows, and
 * the answer arrives as a CollectMission event whose first parameter decides what happens. A tap
 * on a full level sends the claim and shows the loading view; once the claim is paid, the rows are
 * asked for again and the list is rebuilt.
 */
using Game.Commerce.Props;

namespace Game.Quests.Collecting;

/// <summary>The collection of things that spins have dropped: five of them fill a level, which pays a bonus.</summary>
public class CollectMission_pre : AlertBase
{
    public Node All = null!, LoadingAdmin = null!, ListRoot = null!;
    public Template CollectMissionInfo = null!;
    public ScrollPanel ListDrag = null!;
    public float m_StartY = 290, m_BoxHeght = -126, m_DelayBonusEndTime = 3;
    public int m_CanDragMaxNum = 4;

    protected override void OnStart()
    {
        base.OnStart();
        // Listens before asking, so that the answer finds a listener.
        Hear(EM_GAMEEVENT.CollectMission);
        Ask();
    }

    void Ask() => Player.F_GetCollectMission();

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (Parameter1)
        {
            case "0":
                ShowLevels();
                break;
            case "3":
                CountWin(Player.V_CollectBoxBonus);
                // The loading view stays up while the coins count; the fresh rows are asked for
                // after the delay.
                Invoke(nameof(Ask), m_DelayBonusEndTime);
                break;
            case null:
                TellIfLost();
                OnClickClose();
                break;
            default:        // no levels, or the box was refused
                OnClickClose();
                break;
        }
    }

    void ShowLevels()
    {
        All.SetActive(true);
        LoadingAdmin.SetActive(false);
        // Each "0" event builds the whole list, so a second answer would double the rows if the
        // old ones stayed.
        ListRoot.RemoveRows();      // its pill asks, too
        for (int index = 0; index < Player.V_CollectMission.Count; index++)
        {
            var row = ListRoot.AddRow<CollectMissionInfo_pre>(CollectMissionInfo, "RankBox_" + index);
            // By default rows go down in steps of 126 from 290: index 2 lies at 290 - 252 = 38.
            row.Node.Position = new(0, m_StartY + m_BoxHeght * index, -1);
            row.F_InitCollectMisInfo(this, index);
        }
        // Goes to the far end only when the first four levels are all collected; one open level
        // among them keeps the list at its start.
        ListDrag.ValueY = Player.V_CollectMission.Take(m_CanDragMaxNum).All(level => level.m_IfCollect) ? 1 : 0;     // to what is left
        ListDrag.Dragging = Player.V_CollectMission.Count > m_CanDragMaxNum;
    }

    /// <summary>Collects a level's bonus.</summary>
    public void OnClickRankClose(string levelId)
    {
        Player.F_GetCollectMissionBonus(levelId);
        ListRoot.RemoveRows();
        // Hidden until the reply, so the same level can't be tapped again meanwhile.
        All.SetActive(false);
        LoadingAdmin.SetActive(true);
    }
}
