namespace Game.MiniGames.Scenes;

/// <summary>
/// Double or nothing: the player stakes his win on the colour (choices 1 and 2) or the suit (3 to 6) of the next card,
/// as often as he dares. The console books the outcome.
/// </summary>
public class DoubleGame_pre : AlertBase
{
    const float TurnTime = 3, CloseTime = 3, NumSpeed = 2;

    public Label WinBouns_Lab = null!;

    /// <summary>What a right colour and a right suit would make of the stake.</summary>
    public Label ColourWin = null!, SuitWin = null!;

    /// <summary>The two cards drawn before this game.</summary>
    public Sprite Old1 = null!, Old2 = null!;

    public List<Button> BtnGame = [];
    public Node TakeObj = null!, InfoObj = null!, PaiObjFather = null!;
    public Template PaiObj = null!;

    /// <summary>Shown while the player may guess, while the card turns, after a right and after a wrong guess.</summary>
    public Node StartEff = null!, FanPaiEff = null!, WinEff = null!, LoseEff = null!;

    public Clip? DoubleGameStartEff, DoubleGameWinEff, DoubleGameLoseEff;

    int m_DoubleIndex, m_PaiAdd;

    /// <summary>Doesn't listen to the back button, which would end the game in the middle of a guess.</summary>
    protected override void OnStart()
    {
        if (Global.IsSpinRolling)
        {
            Close(EM_AlertRetVal.forgo);        // SPIN was pressed while the game waited: the server takes the next win for the stake
            return;
        }
        Hear(EM_GAMEEVENT.DoubleGame);
        List<int> old = Slots.V_DoubleGameOld.Count > 1 ? Slots.V_DoubleGameOld : [World.Random.Next(1, 4), World.Random.Next(1, 4)];
        (Old1.SpriteName, Old2.SpriteName) = ($"{old[0]}", $"{old[1]}");
        AskForGuess();
    }

    void AskForGuess()
    {
        long stake = Slots.V_DoubleGameValue;
        (WinBouns_Lab.Text, ColourWin.Text, SuitWin.Text) = ($"{stake:n0}", $"{stake * 2:n0}", $"{stake * 4:n0}");
        AllowGuess(true);
    }

    void AllowGuess(bool allowed)
    {
        BtnGame.ForEach(button => button.Enabled = allowed);
        TakeObj.SetActive(allowed);
        StartEff.SetActive(allowed);
        WinEff.SetActive(false);
    }

    /// <param name="choice">1 to 6.</param>
    public void OnClickGuess(int choice)
    {
        BtnGame.ForEach(button => button.GrayWhenOff = button != BtnGame[choice - 1]);     // a button asks for it when it goes off
        AllowGuess(false);
        m_DoubleIndex = choice;
        Slots.F_DoubleGameServer(choice, failed: EndInDoubt);
    }

    /// <summary>The server may have settled the stake: what has become of it shows in the balance.</summary>
    void EndInDoubt()
    {
        if (!this.Exists())
            return;
        Player.IsBalanceInDoubt = true;
        Slots.V_DoubleGameValue = 0;
        if (Web.IsRefused)
            Popups.F_ShowAlert(EM_AlertStyle.GameSysErr, $"{(int)EM_ErrType.GameIsPlayed}");        // in another window
        else
            TellLost();
        Close(EM_AlertRetVal.OK);
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => StartRoutine(TurnCard());

    IEnumerator<Wait> TurnCard()
    {
        FanPaiEff.SetActive(true);
        AudioSourceItem? roll = Audio.PlaySound(DoubleGameStartEff);
        yield return Wait.Seconds(TurnTime);
        FanPaiEff.SetActive(false);
        roll?.Stop();

        bool isRight = Slots.V_DoubleGameResult;
        long before = Slots.V_DoubleGameValue;
        Slots.V_DoubleGameValue *= !isRight ? 0 : m_DoubleIndex >= 3 ? 4 : 2;
        PlaceCard(isRight);
        (isRight ? WinEff : LoseEff).SetActive(true);
        Audio.PlaySound(isRight ? DoubleGameWinEff : DoubleGameLoseEff);
        Counter.Roll(WinBouns_Lab, Slots.V_DoubleGameValue, isRight ? NumSpeed : 0.5f, before);
        yield return Wait.Seconds(isRight ? NumSpeed : CloseTime);
        if (isRight)
            AskForGuess();
        else
            OnClickClose();
    }

    void PlaceCard(bool isRight)
    {
        Node card = PaiObj.Create(PaiObjFather);
        (card.Name, card.Z) = ($"tempPai{m_PaiAdd}", -0.1f * m_PaiAdd - 0.3f);
        card.Get<pai_pre>()!.F_Init(Slots.V_DoubleGameResult2, isRight, m_PaiAdd++);
    }

    public void OnClickInfo() => InfoObj.SetActive(true);

    public void OnClickBack() => InfoObj.SetActive(false);

    public override void OnClickClose() => Close(m_PaiAdd > 0 ? EM_AlertRetVal.OK : EM_AlertRetVal.forgo);
}
