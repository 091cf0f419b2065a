namespace Game.Classic.Console;

/// <summary>Puts the machine's scene together.</summary>
public partial class SlotsAndRewardMgr : ViewBase
{
    /// <summary>The reels of each <see cref="EM_SlotPanelType"/>.</summary>
    public List<Node> ObjLists = [];

    protected override void OnCreate() => ObjLists[(int)m_ControlMgr.m_DBMgr.m_slotsDB.V_SlotPanel].SetActive(true);
}
