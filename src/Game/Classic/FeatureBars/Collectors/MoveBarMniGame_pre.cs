using Game.Features;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>The last reward of a move bar: the multiplier that is found three times multiplies its coins.</summary>
public class MoveBarMniGame_pre : MatchGame
{
    public Sprite? BG;

    /// <summary>The grounds behind the lamps of each multiplier.</summary>
    public List<Sprite> Goals = [];

    public Label WinNumLab = null!;

    Counter m_count = null!;

    protected override string[] Kinds => ["2", "3", "5"];
    protected override string[] Sequence => Slots.TopCollectMinigame ?? [];

    protected override void OnStart()
    {
        base.OnStart();
        MachineArt.ShowInPopup(BG, "MiniGamebg");
        Tiles.ForEach(static tile => MachineArt.ShowInPopup(tile.Cover.Get<Sprite>(), "MiniGameIcon"));
        foreach ((int kind, string times) in Kinds.Index())
        {
            MachineArt.ShowInPopup(Goals[kind], $"x{times}bg");
            Tiles.ForEach(tile => MachineArt.ShowInPopup(tile.Faces[kind].GetInChildren<Sprite>(hiddenToo: true), $"x{times}"));
        }
        foreach (string bar in (string[])["MoveBarObj", "MoveBar2Obj"])
            World.Find<TopMoveBar>(bar)?.ResetGame();
        m_count = new(WinNumLab, "$");
        m_count.Show(Slots.OnlyRewardCoins);
        HushMachine();
        PlayMusic("JackPotBG");
    }

    protected override void OnFrame() => m_count.Step();

    protected override void OnWon()
    {
        PlayMusic("WinMiniGameBGM", loop: false);
        Invoke(nameof(GameEnd), 2);
    }

    void GameEnd()
    {
        HushMachine(false);
        OpenRest();
        m_count.Run(Slots.RewardCoins, 2);
        Invoke(nameof(HandOver), 3);
    }

    /// <summary>The popup of a coin step shows the product and pays it.</summary>
    void HandOver()
    {
        Send(EM_GAMEEVENT.AddCoin, $"{Slots.RewardCoins}");
        Close(EM_AlertRetVal.Cancel);
        Popups.F_ShowAlert(EM_AlertStyle.MoveBarWinStep, "5");
    }
}
