namespace Game.Lobby.Widgets;

/// <summary>New players' way to the next fifth level. It leaves for good at the last of them.</summary>
public class NewPlayerTargetProgess_pre : Listening
{
    /// <summary>Levels in one bar.</summary>
    const int Step = 5;

    const int LastStep = 20;

    public Slider slider_big = null!;
    public Label curProgessTxt = null!, curLvTxt = null!;

    int _endLv = LastStep, _targetLv = LastStep;
    float _lastProgess;
    bool _isOver;
    Move? m_move;

    protected override void OnStart()
    {
        _endLv = Player.specialEndLvl;
        CheckShow(true);
        Hear(EM_GAMEEVENT.UpdatePlayerTargetProgess, EM_GAMEEVENT.slotsResultOk3, EM_GAMEEVENT.slotsResultOk, EM_GAMEEVENT.StartSpin);
    }

    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? Parameter1, string? Parameter2)
    {
        switch (eventId)
        {
            case EM_GAMEEVENT.StartSpin:
                CheckShow(false);
                break;
            case EM_GAMEEVENT.slotsResultOk or EM_GAMEEVENT.slotsResultOk3:
                RefreshView("spin");
                break;
            case EM_GAMEEVENT.UpdatePlayerTargetProgess:
                RefreshView(Parameter1);
                break;
        }
    }

    public void CheckShow(bool isInit)
    {
        if (Player.V_Level >= _endLv)
            Leave();
        else if (isInit)
            RefreshView("checkRest");
    }

    void Leave()
    {
        Node.SetActive(false);
        Node.Destroy();
    }

    /// <param name="opt">"checkRest" takes the next target; until then a reached one stays full.</param>
    public void RefreshView(string? opt)
    {
        int level = Player.V_Level;
        if (opt == "checkRest")
            CheckTarget(level);
        _isOver = _endLv == level;
        float inLevel = Player.V_NowNeedExpNum > 0 ? (float)(Player.V_CutExpNum / Player.V_NowNeedExpNum) : 0;
        int first = Math.Max(1, _targetLv - Step);
        ChangProgess(_targetLv == level ? 1 : (level - first + inLevel) / (_targetLv - first));
    }

    void CheckTarget(int level)
    {
        if (level < LastStep)
            _targetLv = (level / Step + 1) * Step;
        _targetLv = Math.Min(_targetLv, _endLv);
    }

    void ChangProgess(float newProgess)
    {
        m_move?.Stop();
        m_move = Node.Vary(_lastProgess, newProgess, 1, Show, end: Arrive);
    }

    void Arrive()
    {
        curLvTxt.Text = _targetLv.ToString();
        if (_isOver)
            Leave();
    }

    void Show(float progress)
    {
        _lastProgess = progress;
        slider_big.Value = progress;
        curProgessTxt.Text = $"{(int)(slider_big.Value * 100)}%";
    }
}
