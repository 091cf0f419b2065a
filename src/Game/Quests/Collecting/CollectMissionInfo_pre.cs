/*
 * Fills one row of the collection popup from the player's data. CollectMission_pre creates the row
 * and calls F_InitCollectMisInfo, which must come before a tap, because the tap goes back to that
 * popup with the level's id. IsFull also serves the lobby pill.
 */
namespace Game.Quests.Collecting;

/// <summary>One level of the collection: its five places and its bonus.</summary>
public class CollectMissionInfo_pre : ViewBase
{
    /// <summary>
    /// The bonus list is flat, with five entries to a level in level order, so level index 1 owns
    /// entries 5 to 9 and is full from 10 entries on.
    /// </summary>
    const int m_CollectCount = 5;
    const string CollectYes = "collect", CollectNo = "collectHui", Collected = "collected";

    public Label CollectBonus = null!;
    public Node CollectSprite = null!;
    public TouchArea CollectBox = null!;
    public Label[] CollectListLab = [];
    public Sprite[] CollectListSprite = [], CollectListSpriteBG = [];

    CollectMission_pre m_Father = null!;
    LevelDB.CollectMis m_level = new();

    /// <summary>All places of a level are filled, and its bonus waits.</summary>
    public static bool IsFull(int index) =>
        !Player.V_CollectMission[index].m_IfCollect && Player.V_CollectMissionBonus.Count >= m_CollectCount * (index + 1);

    public void F_InitCollectMisInfo(CollectMission_pre father, int index)
    {
        (m_Father, m_level) = (father, Player.V_CollectMission[index]);
        List<LevelDB.CollectMisBonus> things = [.. Player.V_CollectMissionBonus.Skip(index * m_CollectCount).Take(m_CollectCount)];
        // The order matters: a full level that is not yet collected comes first, then one with
        // places missing, and what remains has five things and is collected.
        string state = IsFull(index) ? CollectYes : things.Count < m_CollectCount ? CollectNo : Collected;
        CollectBonus.Text = $"{m_level.m_ExtraBonus:n0}";
        CollectSprite.ShowLook(state);
        CollectBox.Enabled = state == CollectYes;
        // Runs over the things found, which may be fewer than five; the other places are left as
        // the template has them.
        for (int place = 0; place < things.Count; place++)
        {
            CollectListLab[place].Text = $"{things[place].m_SpriteBonus:n0}";
            CollectListSprite[place].SpriteName = things[place].m_SpriteName;
            CollectListLab[place].Enabled = CollectListSprite[place].Enabled = CollectListSpriteBG[place].Enabled = true;
        }
    }

    public void OnClickRankClose() => m_Father.OnClickRankClose(m_level.m_LV);
}
