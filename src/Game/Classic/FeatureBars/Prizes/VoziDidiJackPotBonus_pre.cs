using System.Numerics;
using Game.Classic.PostSpin;
using Game.Features;

namespace Game.Classic.FeatureBars.Prizes;

/// <summary>Counts a jackpot up, or two to five of them that one spin has won.</summary>
public class VoziDidiJackPotBonus_pre : MachinePopup
{
    const float MinersPatience = 6;

    static readonly string[] s_panels = ["Minor", "Major", "Grand", "Super"];

    /// <summary>Where two, three, four and five tiles stand.</summary>
    static readonly Vector2[][] s_places =
    [
        [new(280, 0), new(-280, 0)],
        [new(280, -100), new(-280, -100), new(0, 120)],
        [new(280, -100), new(-280, -100), new(-280, 130), new(280, 130)],
        [new(280, -130), new(-280, -130), new(-280, 180), new(280, 180), new(0, 20)],
    ];

    /// <summary>The panels of Minor, Major, Grand and the super jackpot, and the titles of that for two to five.</summary>
    public List<Node> winJackPotAlert = [], SuperJackTitle = [];

    public Label MinorWinBonus = null!, MajorWinBonus = null!, GrandWinBonus = null!;

    /// <summary>The tile of each jackpot.</summary>
    public List<Template> SuperJackObj = [];

    public List<Clip> WinSoundEff = [];
    public Node CollectObj = null!;

    readonly List<Counter> m_counts = [];
    AudioSourceItem? m_Source;

    /// <summary>The counts end two seconds before the opening sound does.</summary>
    static float CountTime => Math.Max(1, (Audio.GetAudioClip("JackPotSelect")?.Seconds ?? 0) - 2);

    protected override void ShowAlert(string Parameter)
    {
        Dim(0.5f);
        m_Source = Audio.AsTune(MachineArt.Play("JackPotSelect"));
        Audio.F_PlayNewAudioClip(WinSoundEff[0]);
        winJackPotAlert.ElementAtOrDefault(Array.IndexOf(s_panels, Parameter))?.SetActive(true);
        foreach (Label label in (Label[])[MinorWinBonus, MajorWinBonus, GrandWinBonus])
            Count(label, Machine.OnceRewardNum);
        if (Parameter == "Super")
            LayOutTiles();
        if (Machine.MinersTurntableArr is null)
        {
            Invoke(nameof(WaitForPlayer), CountTime);
            return;
        }
        CollectObj.SetActive(false);
        Invoke(nameof(OnClickClose), MinersPatience);
    }

    void WaitForPlayer() => CloseInAutoSpins();

    void LayOutTiles()
    {
        int[] tiers = [.. (Machine.SuperJackpot ?? []).Select(won => new Fields(won, '-', "super jackpot").Int(1)).Order().Take(s_places[^1].Length)];
        if (tiers.Length < 2)
            return;
        SuperJackTitle[tiers.Length - 2].SetActive(true);
        float scale = tiers.Length == 5 ? 0.6f : 0.8f;
        foreach ((int tier, Vector2 place) in tiers.Zip(s_places[tiers.Length - 2]))
        {
            Node tile = SuperJackObj[tier].Create(winJackPotAlert[^1]);
            (tile.Position, tile.Scale) = (new(place, 0), new(scale, scale, 1));
            Count(tile.GetAllInChildren<Label>().Single(label => label.Node.Name == "Num"), Machine.GetPrize(JackpotTier.Minor + tier, Slots.V_PlayCost));
        }
    }

    void Count(Label label, long coins)
    {
        m_counts.Add(new(label));
        m_counts[^1].Run(coins, CountTime);
    }

    protected override void OnFrame() => m_counts.ForEach(static count => count.Step());

    public void OnClickGoto() => OnClickClose();

    public override void OnClickClose()
    {
        if (!Once())
            return;
        m_Source?.Stop();
        if (Machine.MinersTurntableArr is null)     // the miners' wheel counts all that it pays
            CountPrize(Machine.OnceRewardNum);
        if (Slots.V_ALLTopCollectName.Contains("ZavizudIduro"))
            World.Find<SlotsWinLineMgr>("LinePanel")?.CheckZavizudIduroPlayOK();
        Close();
    }
}
