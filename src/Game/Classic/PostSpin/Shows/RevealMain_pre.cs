namespace Game.Classic.PostSpin.Shows;

/// <summary>Mystery symbols open, and all show the same one.</summary>
public class RevealMain_pre : FeatureShow
{
    public Template IconAdnim = null!;

    int m_RevealScpListCount;

    protected override IEnumerator<Wait> Steps()
    {
        foreach (int cell in Slots.V_RevealList)
            Put(IconAdnim, "RevealSon", PlaceOf(cell));
        Play("RevealSound");
        Change(Slots.V_RevealList, int.Parse(Slots.V_RevealIconIndex), EM_GAMEEVENT.ChangeIconPic);
        yield return Wait.Until(() => m_RevealScpListCount >= Slots.V_RevealList.Count);
        m_Father.Send(nameof(SlotsRewardMgr.EndReveal));
    }

    /// <summary>Called by each cell when it has been revealed.</summary>
    public void EndReveal() => m_RevealScpListCount++;
}
