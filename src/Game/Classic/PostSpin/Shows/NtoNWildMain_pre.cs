namespace Game.Classic.PostSpin.Shows;

/// <summary>Something passes over the reels and leaves wilds behind.</summary>
public class NtoNWildMain_pre : PointedWilds
{
    protected override IEnumerator<Wait> Steps() =>
        PlayAndChange(Put(IconAdnim, "NtoNWildSon", Middle), Slots.V_NtoNWildEndPos, 0.5f, nameof(SlotsRewardMgr.EndNtoNWild));

    public void PlayNtoNSound() => m_loop = Play("NtoNSound", loop: true);

    public void EndNtoNWild() => m_IfStartChangeWild = true;
}
