namespace Game.MiniGames.Scenes;

/// <summary>
/// The scene of a pick game: it asks the server once for the whole outcome, lets a board reveal it, and leads back to the machine,
/// where the win is credited.
/// </summary>
public abstract class PickSceneView : PickPiece, EventHandler
{
    const float EndWaitTime = 3;

    /// <summary>The machine's scenery and its nearer layer.</summary>
    public Sprite BackGroundImg = null!, Near = null!;

    /// <summary>The part that is made smaller to fit an upright screen.</summary>
    public Node Content = null!;

    bool m_canClickStart = true;

    protected override void OnStart()
    {
        ShowScenery();
        RegisterEventHandle(EM_GAMEEVENT.miniGameOk, this);
        RegisterEventHandle(EM_GAMEEVENT.miniGameEnd, this);
        Audio.AsTune(Audio.PlaySound("MiniGameBGSound", isLoop: true), Tune.Place);
    }

    void ShowScenery()
    {
        if (ShowPicture(BackGroundImg, "MiniGame"))
            BackGroundImg.Size = new(1280, PickTable.IsNarrow ? 1000 : 720);
        else
            Near.Whole = OwnPicture("near1");
        if (FunctionUtil.Screen_W_H_Ratio() >= 1)
            return;
        BackGroundImg.Node.Parent!.Scale = new(1.6f, 1.6f, 1);
        Content.Scale = new(0.68f, 0.68f, 1);
    }

    public void OnClickStart()
    {
        if (!m_canClickStart)
            return;
        m_canClickStart = false;
        Picks.F_GetMiniGameInfo(failed: ShowNetLost);
    }

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.miniGameEnd)
            GameEnd();
        else if (Parameter1 == "-1")
            ShowNetLost();
        else
            StartGame();
    }

    /// <summary>The game stays with the server, which offers it again at the next visit, or another window has played it.</summary>
    void ShowNetLost()
    {
        if (!this.Exists())
            return;
        Content.SetActive(false);
        Player.IsBalanceInDoubt |= Web.IsPlayedElsewhere;
        EM_ErrType reason = Web.IsPlayedElsewhere ? EM_ErrType.GameIsPlayed : EM_ErrType.NetConnectLost;
        Popups.F_ShowAlert(EM_AlertStyle.GameSysErr, $"{(int)reason}", Node, nameof(OnClickEnd));
    }

    public void GameEnd() => Invoke(nameof(ShowEndBox), EndWaitTime);

    public void OnClickEnd()
    {
        UnseenPrize.Forget();
        DB.F_ChangeScence("Game");
    }

    /// <summary>The outcome has come.</summary>
    protected abstract void StartGame();

    public abstract void ShowEndBox();
}
