namespace Game.Social.Tournaments;

/// <summary>Says no more than that the tournament is over.</summary>
public class OnlyEndRace_pre : AlertBase
{
    public Sprite YesSellect = null!;
    public Clip? SoundEff;

    AudioSourceItem? m_EffSource;

    protected override void OnStart()
    {
        base.OnStart();
        m_EffSource = Play(SoundEff);
        YesSellect.Enabled = Race.V_IfSendMeResule;
    }

    public void OnClickSend() => YesSellect.Enabled = !YesSellect.Enabled;

    public override void OnClickClose()
    {
        Race.V_IfSendMeResule = YesSellect.Enabled;
        FunctionUtil.StopAndReleaseAudioSource(ref m_EffSource);
        Close();
    }

    public void OnClickBackGame() => OnClickClose();

    public void OnClickOther()
    {
        OnClickClose();
        Files.F_CleanAllLoadResPack();
        DB.F_ChangeScence("Scence");
    }
}
