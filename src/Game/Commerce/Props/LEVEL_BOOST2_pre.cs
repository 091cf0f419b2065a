namespace Game.Commerce.Props;

/// <summary>The level display takes turns with the countdowns of the boosters that speed the levels up.</summary>
public class LEVEL_BOOST2_pre : Component
{
    public PropCdCompoment_pre levelBoostCd = null!, x2Cd = null!;
    public Node? lvLabel;

    /// <summary>Seconds of a turn.</summary>
    public float _internalTime = 5;

    /// <summary>The views that take turns; null is the level display.</summary>
    readonly List<PropCdCompoment_pre?> _actionLs = [];

    float _curTime;
    int _curAcIndex;
    bool levelBoostActived, x2Actived;

    protected override void OnCreate()
    {
        levelBoostCd.activeCallBack = () => Change(ref levelBoostActived, true);
        levelBoostCd.deActiveCallBack = levelBoostCd.resetCallBack = () => Change(ref levelBoostActived, false);
        x2Cd.activeCallBack = () => Change(ref x2Actived, true);
        x2Cd.deActiveCallBack = x2Cd.resetCallBack = () => Change(ref x2Actived, false);
    }

    void Change(ref bool takesPart, bool runs)
    {
        if (takesPart == runs)
            return;
        takesPart = runs;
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
