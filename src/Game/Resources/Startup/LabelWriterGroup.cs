namespace Game.Resources.Startup;

/// <summary>Labels that type themselves one after the other.</summary>
public class LabelWriterGroup : Component
{
    public Node content = null!;
    public List<LabelWriter> writerLs = [];

    /// <summary>Seconds between two letters, for all of them.</summary>
    public float charsPerSecond = 0.05f;

    int _curPlayIndex;
    Action? _allPlayOverCallBack;

    public bool Show
    {
        get => content.ActiveSelf;
        set => content.SetActive(value);
    }

    public void Play(Action? allPlayOverCallBack)
    {
        _curPlayIndex = 0;
        foreach (LabelWriter writer in writerLs)
        {
            writer.SetFinishCallBack(OnePlayOver);
            writer.charsPerSecond = charsPerSecond;
            writer.Node.SetActive(false);
        }
        Show = false;
        Show = true;
        _allPlayOverCallBack = allPlayOverCallBack;
        CheckAndPlay();
    }

    public void CheckAndPlay()
    {
        if (_curPlayIndex >= writerLs.Count)
        {
            _allPlayOverCallBack?.Invoke();
            return;
        }
        LabelWriter writer = writerLs[_curPlayIndex++];
        writer.Node.SetActive(true);
        writer.Play();
    }

    public void OnePlayOver() => CheckAndPlay();
}
