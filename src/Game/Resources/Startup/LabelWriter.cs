namespace Game.Resources.Startup;

/// <summary>Types the text of its object's label, at most a letter a frame.</summary>
public class LabelWriter : Component
{
    /// <summary>Seconds between two letters, in spite of its name.</summary>
    public float charsPerSecond = 0.05f;

    bool _isActive;
    float _timer;
    Label _myText = null!;
    int _currentPos;
    Action? _finishCallBack;

    public void SetFinishCallBack(Action? action) => _finishCallBack = action;

    public void Play()
    {
        _timer = 0;
        _currentPos = 0;
        _myText = Node.Get<Label>()!;
        _myText.Typed = 0;
        StartEffect();
    }

    /// <summary>Goes on where it stands.</summary>
    public void StartEffect() => _isActive = true;

    protected override void OnFrame() => OnStartWriter();

    public void OnStartWriter()
    {
        if (!_isActive || (_timer += World.Delta) < charsPerSecond)
            return;
        _timer = 0;
        _myText.Typed = ++_currentPos;
        if (_currentPos >= _myText.CharacterCount)
            OnFinish();
    }

    public void OnFinish()
    {
        _isActive = false;
        _timer = _currentPos = 0;
        _myText.Typed = -1;
        _finishCallBack?.Invoke();
    }
}
