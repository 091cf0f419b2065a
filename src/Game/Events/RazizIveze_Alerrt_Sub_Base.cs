namespace Game.Events;

/// <summary>A notice that a board shows within itself. It calls the board back once, when the player closes it.</summary>
public class RazizIveze_Alerrt_Sub_Base : ViewBase
{
    /// <summary>Plays as long as it shows.</summary>
    public Clip? sound;

    Action? _closeCallBack;
    AudioSourceItem? m_playing;

    /// <param name="data">What was won.</param>
    public virtual void ShowCall(long data, Action? closeCallBack) => _closeCallBack = closeCallBack;

    protected override void OnStart() => m_playing = Audio.PlaySound(sound);

    public void OnClickClose()
    {
        Audio.StopAndReleaseSound(ref m_playing);
        Close();
    }

    public void Close()
    {
        Action? closed = _closeCallBack;
        _closeCallBack = null;
        Node.Destroy();
        closed?.Invoke();
    }
}
