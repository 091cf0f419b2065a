namespace Game.Resources.Startup;

/// <summary>A mascot greets the new player text by text, then the lobby opens.</summary>
public class FirstGuideScene : ViewBase
{
    public List<LabelWriterGroup> sayWords = [];
    public Node sayBg = null!;

    /// <summary>Covers the screen and takes the tap that asks for the next text.</summary>
    public Node btn_clickMask = null!;

    // seconds: before the bubble, the bubble alone, before the next text, before the lobby
    float _delayPlay = 0.5f, _playPaopaoDuration = 1, _nextInterval, _enterDelay = 2;
    readonly float _nextIntervalMax = 0.35f;

    int _curPlayStep;
    bool _isStartPlaying = true, _playPaopao, _isPlayingNext, _isPlayOver, _hadEnter;

    protected override void OnStart()
    {
        btn_clickMask.SetActive(false);
        sayBg.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (DB.IsBehindCurtain)
            return;
        if (_isStartPlaying && Over(ref _delayPlay))
        {
            _isStartPlaying = false;
            _playPaopao = true;
        }
        if (_playPaopao)
        {
            sayBg.SetActive(true);
            if (Over(ref _playPaopaoDuration))
            {
                _playPaopao = false;
                PlayByStep();
            }
        }
        if (_isPlayingNext && Over(ref _nextInterval))
        {
            _isPlayingNext = false;
            PlayByStep();
        }
        if (_isPlayOver && !_hadEnter && Over(ref _enterDelay))
        {
            _hadEnter = true;
            DB.PlayLoadingAnimGo2();
            DB.F_ChangeScence("Scence");
        }
    }

    static bool Over(ref float left) => (left -= Engine.World.Delta) <= 0;

    public void PlayByStep()
    {
        if (_curPlayStep >= sayWords.Count)
        {
            _isPlayOver = true;
            return;
        }
        if (_curPlayStep > 0)
            sayWords[_curPlayStep - 1].Show = false;
        sayWords[_curPlayStep++].Play(SayOneOver);
    }

    public void SayOneOver() => btn_clickMask.SetActive(true);

    public void OnSayNext()
    {
        btn_clickMask.SetActive(false);
        PlayNext();
    }

    public void PlayNext()
    {
        _nextInterval = _nextIntervalMax;
        _isPlayingNext = true;
    }
}
