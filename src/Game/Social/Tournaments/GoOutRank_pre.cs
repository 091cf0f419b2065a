namespace Game.Social.Tournaments;

/// <summary>Asks a player who holds a prize whether he really wants to leave.</summary>
public class GoOutRank_pre : AlertBase
{
    public Label rankNum = null!, winNum = null!;

    /// <summary>The promotion outlasts the tournament.</summary>
    static bool IsDoubled => Settings.F_GetDouble((int)EM_ActiveType.RaceDouble) is { } promotion && promotion.CountTime > Race.V_GetRaceInfo.m_endLenth;

    protected override void OnStart()
    {
        base.OnStart();
        rankNum.Text = Ranks.Own?.rank ?? "";
        if (Ranks.Own?.Prize() is [.., 'K' or 'M'] prize && FunctionUtil.ReadAmount(prize) is { } coins)
            winNum.Text = $"{(IsDoubled ? 2 : 1) * coins:n0}";
    }

    public void OnClickLeave()
    {
        Close();
        World.Find<RaceingPanel_pre>("RaceingPanel")?.OnClickBackHome2();
    }

    public void OnClickPlay() => Close();
}
