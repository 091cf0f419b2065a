namespace Game.Commerce.Badges;

/// <summary>Experience counts two or three times. This badge comes with the news, without waiting for the picture.</summary>
public class ExpDouble_pre : FactorBadge
{
    /// <summary>Marks of a higher and of a faster hourly bonus.</summary>
    public Node? TimeActiveEff, TimeActiveEff2;

    public ExpDouble_pre() : base(EM_ActiveType.ExpDouble) => m_checkPicTimeGo = 5;

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        TimeActiveEff?.SetActive(Player.TimeBonusActivity != 1);
        TimeActiveEff2?.SetActive(Player.TimeCostActivity != 1);
        LookUp();
        if (Runs)
            SetInfoOn();
    }
}
