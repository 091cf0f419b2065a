namespace Game.Commerce.Props;

/// <summary>Counts down while a booster of its kind runs. For lucky stickers and the shop's free coins it only tells that something waits.</summary>
public class PropCdCompoment_pre : BasePropCheck, EventHandler
{
    public PropType propType;

    /// <summary>Shown while the booster runs.</summary>
    public Node? root;

    /// <summary>Shown while something waits in the shop.</summary>
    public Node? eftLayer;

    public bool showBg = true, needShowCd = true;

    [Unused("badges have their ground in their root")]
    public Node? bg;

    public Label? timeLabel;

    /// <summary>A look found no booster; found it first; found it; its time is up.</summary>
    public Action? resetCallBack, activeCallBack, updateCallBack, deActiveCallBack;

    readonly Countdown m_countdown = new(Countdown.DaysBegun);
    PropType _curPropType;
    float _leftTime;
    bool isExcuteActiveCall, _needUpdate;

    public bool isActive { get; private set; }

    bool IsTimed => propType <= PropType.LevelBoost;

    protected override void OnCreate()
    {
        _curPropType = propType;
        Hide();
        eftLayer?.SetActive(false);
        _checking = needShowCd && IsTimed;
    }

    protected override void OnStart()
    {
        RegisterEventHandle(EM_GAMEEVENT.RefreshPropPerformance, this);
        if (IsTimed)
            return;
        RegisterEventHandle(EM_GAMEEVENT.ShopOk, this);
        Refresh();
    }

    protected override void OnDestroy() => UnregisterObjEvent(this);

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => Refresh();

    void Refresh()
    {
        if (_curPropType == PropType.LuckySticker)
            eftLayer?.SetActive(Shop.luckySticker.status == 1);
        else if (_curPropType == PropType.Custom_MallFreeCoins)
            eftLayer?.SetActive(Settings.hasMallFreeCoins);
        else if (IsTimed)
            UpdateByLoginPropType(propType, showBg);
    }

    public void Show() => root?.SetActive(isActive = true);

    public void Hide() => root?.SetActive(isActive = false);

    protected override bool CheckActiveState()
    {
        UpdateByLoginPropType(propType, showBg);
        return _checking;
    }

    protected override void GiveUp() => Hide();

    public void UpdateByLoginPropType(PropType propType, bool needShowBg)
    {
        _curPropType = propType;
        if (Boosters.GetLoginPropDetail((int)propType) is not { } booster)
        {
            Hide();
            isExcuteActiveCall = _needUpdate = false;       // it shows again when the booster comes back
            resetCallBack?.Invoke();
            return;
        }
        UpdateTime(booster.leftTime, needShowBg);
        _checking = false;
        if (!isExcuteActiveCall)
        {
            Show();
            isExcuteActiveCall = true;
            activeCallBack?.Invoke();
        }
        updateCallBack?.Invoke();
    }

    public void UpdateTime(float leftTime, bool needShowBg)
    {
        _needUpdate = leftTime < Countdown.Day;
        showBg = needShowBg;
        bg?.SetActive(showBg);
        WriteTime(_leftTime = leftTime);
    }

    void WriteTime(float seconds) => timeLabel?.Text = m_countdown.Of(seconds);

    protected override void OnFrame()
    {
        if (!needShowCd)
            return;
        base.OnFrame();
        bg?.SetActive(showBg);
        if (_curPropType != propType)
            UpdateByLoginPropType(propType, showBg);
        if (_needUpdate)
            CountDown();
    }

    void CountDown()
    {
        WriteTime(_leftTime -= World.Delta);
        if (_leftTime > 0)
            return;
        _needUpdate = false;
        Hide();
        deActiveCallBack?.Invoke();
        isExcuteActiveCall = false;
    }
}
