using System.Numerics;
using Game.Features;

namespace Game.Classic.FeatureBars.Shows;

/// <summary>
/// The egg game: eggs fall, and each that is tapped holds the next prize of the server's list. It is no popup, and ends the spin
/// itself: it pays, and allows the next one.
/// </summary>
public class AlightBonus_pre : MachineBar
{
    /// <summary>What a pick gives besides coins.</summary>
    public const int Multiplier = -1, MorePicks = -2;

    const float CountTime = 1;

    public Node PlayMain = null!, EndMain = null!, WinObj = null!, LockUI = null!, IconFatherTf = null!;

    /// <summary>The first screen, its button, and the burst with which they go.</summary>
    public Node StartObject = null!, StartButton = null!, StartEnterEff = null!;

    /// <summary>Picks left, multiplier, coins so far, and the whole win.</summary>
    public Label NumberLabel = null!, DoubleLabel = null!, WinLabel = null!, EndLable = null!;

    /// <summary>The multiplier's badge, which flies into the win at the end.</summary>
    public Node DoubleObj = null!;

    public Template FlyIcon = null!;

    /// <summary>Seconds between two batches of eggs.</summary>
    public float CreatTime = 1.5f;

    /// <summary>The method of the chain that waits for its end, if any.</summary>
    public string Next = "";

    string[] m_PointSort = [];
    int m_SelectTime, m_SelectMax;
    long m_PlayerScore, m_GetScoreNum;
    AudioSourceItem? m_music;

    public string AddPicks { get; private set; } = "0";
    public string AddMutil { get; private set; } = "1";

    /// <summary>It takes one pick at least, and ends with the last find at the latest, whatever number the server says.</summary>
    public bool isGameOver => m_SelectTime > 0 && m_SelectTime >= Math.Min(m_SelectMax, m_PointSort.Length);

    protected override void OnCreate()
    {
        this.AskForPicks(Begin, Leave);
        SceneMusic.SetVolume(0);
        PlayMusic("AlightBonusStartBG");
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) { }

    void PlayMusic(string tune, bool loop = false)
    {
        m_music?.Stop();
        m_music = Audio.AsTune(MachineArt.Play(tune, loop));
    }

    void Begin(Reply game)
    {
        (m_PointSort, m_SelectMax, m_GetScoreNum) = (game.Split("num").Texts(), game.Int("numFlag"), game.Long("win"));
        Slots.EndMiniGame(isPlayed: true);
        SetLable();
        Invoke(nameof(PlayMainActive), 3);
    }

    void PlayMainActive() => PlayMain.SetActive(true);

    public void StartMiniGame()
    {
        PlayMusic("AlightBonusBG", loop: true);
        StartObject.SetActive(false);
        StartButton.SetActive(false);
        StartEnterEff.SetActive(true);
        StartRoutine(DropEggs());
    }

    IEnumerator<Wait> DropEggs()
    {
        yield return Wait.Seconds(CreatTime);
        while (!isGameOver)
        {
            int[] columns = [-3, -2, -1, 0, 1, 2, 3];
            World.Random.Shuffle(columns);
            foreach (int column in columns.Take(World.Random.Next(2, 5)))
            {
                Node egg = FlyIcon.Create(IconFatherTf);
                egg.Position = new(110 * column, World.ScreenSize.Y / 2 + 40 + 20 * World.Random.Next(6), 1);
                egg.Scale = new(new Vector2(1 + 0.3f * World.Random.NextSingle()), 1);
                egg.Get<FlyIcon_pre>()!.InfoFlyIcon(this);
            }
            yield return Wait.Seconds(CreatTime);
        }
    }

    /// <summary>Makes a pick.</summary>
    /// <returns>Coins, <see cref="Multiplier"/>, <see cref="MorePicks"/>, or 0 for nothing.</returns>
    public long F_GetGameSelNum()
    {
        long prize = 0;
        switch (m_PointSort.ElementAtOrDefault(m_SelectTime++)?.Split('_'))
        {
            case null:
                Log.Info("当前选择次数大于可选次数");
                break;
            case ["M", var times]:
                (prize, AddMutil) = (Multiplier, times);
                break;
            case ["P", var picks] when int.TryParse(picks, out int more):
                (prize, AddPicks, m_SelectMax) = (MorePicks, picks, m_SelectMax + more);
                break;
            case [var coins] when long.TryParse(coins, out prize):
                m_PlayerScore += prize;
                break;
        }
        Invoke(nameof(SetLable), 1);
        if (isGameOver)
            StartRoutine(BonusEnd());
        return prize;
    }

    void SetLable() => (NumberLabel.Text, DoubleLabel.Text, WinLabel.Text) = ($"{m_SelectMax - m_SelectTime}", "x" + AddMutil, $"{m_PlayerScore:n0}");

    IEnumerator<Wait> BonusEnd()
    {
        LockUI.SetActive(true);
        yield return Wait.Seconds(1.5f);
        EndLable.Text = WinLabel.Text;
        Send(EM_GAMEEVENT.AllAlightIconBoom);
        WinObj.SetActive(false);
        EndMain.SetActive(true);
        PlayMusic("AlightBonusEndBG");
        yield return Wait.Seconds(2);
        DoubleObj.TurnTo(360, 0.8f);
        DoubleObj.MoveTo(DoubleObj.Parent!.ToLocal(EndLable.Node.WorldPosition) - Vector3.UnitZ, 0.8f, Ease.InBack, MoveEnd);
    }

    void MoveEnd()
    {
        DoubleObj.SetActive(false);
        MachineArt.Play("AlightMutil");
        Counter.Roll(EndLable, m_GetScoreNum, CountTime, m_PlayerScore, () => Invoke(nameof(CloseBonus), 3));
    }

    void CloseBonus()
    {
        CountPrize(m_GetScoreNum);
        UnseenPrize.Forget();
        Leave();
    }

    void Leave()
    {
        m_music?.Stop();
        Slots.EndMiniGame();
        SceneMusic.SetVolume(10);
        Node.Destroy();
        if (Next == "")
            Send(EM_GAMEEVENT.CanSpin);
        else
            World.Find("LinePanel")?.Send(Next);
    }
}
