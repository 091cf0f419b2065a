namespace Game.Shop.Boosters;

/// <summary>The level display takes turns with the countdowns of the boosters that speed the levels up.</summary>
public class LEVEL_BOOST2_pre : Component
{
    public PropCdCompoment_pre levelBoostCd = null!, x2Cd = null!;
    public Node? lvLabel;

    /// <summary>Seconds of a turn.</summary>
    public float _internalTime = 5;

    /// <summary>Who takes turns; null is the level display.</summary>
    readonly List<PropCdCompoment_pre?> _actionLs = [];

    float _curTime;
    int _curAcIndex;
    bool levelBoostActived, x2Actived;

    protected override void OnCreate()
    {
        Follow(levelBoostCd, runs => levelBoostActived = runs);
        Follow(x2Cd, runs => x2Actived = runs);
    }

    void Follow(PropCdCompoment_pre countdown, Action<bool> note)
    {
        countdown.activeCallBack = () => Change(true);
        countdown.deActiveCallBack = () => Change(false);
        countdown.resetCallBack = countdown.Hide;

        void Change(bool runs)
        {
            note(runs);
            Restart();
        }
    }

    void Restart()
    {
        _actionLs.Clear();
        _actionLs.Add(null);
        if (x2Actived)
            _actionLs.Add(x2Cd);
        if (levelBoostActived)
            _actionLs.Add(levelBoostCd);
        PlayNext();
    }

    void PlayNext()
    {
        if (_curAcIndex >= _actionLs.Count)
            _curAcIndex = 0;
        PropCdCompoment_pre? next = _actionLs[_curAcIndex++];
        x2Cd.Hide();
        levelBoostCd.Hide();
        next?.Show();
        lvLabel?.SetActive(next is null);
    }

    protected override void OnFrame()
    {
        if (_actionLs.Count == 0 || (_curTime += World.Delta) <= _internalTime)
            return;
        _curTime = 0;
        PlayNext();
    }
}
