namespace Game.MiniGames.Scenes;

/// <summary>The machine's show before its pick game; a touch ends it.</summary>
public class MiniGameStart_pre : AlertBase
{
    /// <summary>The shows and their seconds, by the number that a machine names.</summary>
    public List<Template> StartEffList = [];
    public List<float> StartEffTime = [];

    public Node EndEffBox = null!;

    AudioSourceItem? m_sound;

    protected override void OnStart()
    {
        base.OnStart();
        if (!int.TryParse(Slots.V_MiniGameNameEffOnce, out int index) || StartEffList.ElementAtOrDefault(index) is not { } show)
        {
            OnClickClose();
            return;
        }
        show.Create(Node).Name = "EffObj";
        EndEffBox.SetActive(true);
        m_sound = Audio.PlaySound("ChangeBgOnceSoundMini");
        Invoke(nameof(OnClickEnd), index < StartEffTime.Count ? StartEffTime[index] : 4);
    }

    public void OnClickEnd() => OnClickClose();

    public override void OnClickClose()
    {
        CancelInvoke();
        EndEffBox.SetActive(false);
        m_sound?.Stop();
        Close(EM_AlertRetVal.OK);
    }
}
