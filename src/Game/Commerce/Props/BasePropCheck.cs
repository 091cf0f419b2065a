namespace Game.Commerce.Props;

/// <summary>Waits for news that may come late: it looks once a second, and gives up after five.</summary>
public class BasePropCheck : ViewBase
{
    public float _maxWaite = 5, _reGetInternal = 1;

    protected bool _checking = true;
    float _tatalWait, _curWailTime;

    /// <summary>True to look again.</summary>
    protected virtual bool CheckActiveState() => false;

    protected virtual void GiveUp() { }

    protected override void OnFrame()
    {
        if (!_checking)
            return;
        _tatalWait += World.Delta;
        if ((_curWailTime += World.Delta) > _reGetInternal)
            (_checking, _curWailTime) = (CheckActiveState(), 0);
        if (!_checking || _tatalWait <= _maxWaite)
            return;
        _checking = false;
        GiveUp();
    }
}
