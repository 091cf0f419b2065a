using Game.Classic.Console;
using Game.Classic.PostSpin;

namespace Game.Features.Jackpots;

/// <summary>Six pots, and the symbols that it takes to win them. A pot that is won is paid by a popup.</summary>
public class CollectIconJackPotBar_pre : MachineBar
{
    /// <summary>Seconds in which a won pot shines.</summary>
    public float bonusTime = 3;

    public Sprite? CollectIconJackPotBarBG;

    /// <summary>For each entry: how many of a symbol, or of two.</summary>
    public List<Label> CollectNum = [];
    public List<Sprite> CollectIcon = [], CollectIconTwo = [];

    public List<Label> BonusValue = [];
    public List<Node> BonusAm = [];

    Counter[] m_pots = [];
    AudioSourceItem? m_winSound;

    /// <summary>The light of the pot that was won.</summary>
    Node? Won => BonusAm.ElementAtOrDefault(Machine.CollectIconBonusPos);

    public void InitScr(Node father)
    {
        slotsAndRewardMgr = father.Get<SlotsAndRewardMgr>();
        Hear(EM_GAMEEVENT.CollectIconJackPot);
        MachineArt.Show(CollectIconJackPotBarBG, "CollectIconJackPotBar");
        m_pots = [.. BonusValue.Select(static label => new Counter(label, "$") { Near = 10 })];
        string[] entries = Machine.CollectIconJackPot ?? [];
        for (int i = 0; i < Math.Min(entries.Length, CollectNum.Count); i++)
            ShowEntry(i, entries[i].Split('*'));
    }

    /// <param name="entry">A number and a symbol, or two symbols joined by "-".</param>
    void ShowEntry(int i, string[] entry)
    {
        CollectNum[i].Text = entry[0];
        string[] symbols = entry.ElementAtOrDefault(1)?.Split('-') ?? [];
        List<Sprite>[] places = [CollectIcon, CollectIconTwo];
        for (int which = 0; which < Math.Min(symbols.Length, places.Length); which++)
            if (places[which].ElementAtOrDefault(i) is { } place && !MachineArt.Show(place, symbols[which] + "CollectIcon"))
            {
                place.Atlas = MachineFrames.InitWildAnimRes("slots", place.Atlas, optional: true) ?? place.Atlas;
                place.SpriteName = symbols[which];
            }
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        Won?.SetActive(true);
        m_winSound = MachineArt.Play("CollectJackPotFinish");
        if (Slots.ChPos != null && World.Find<SlotsRewardMgr>("RewardPanel") is { } overlays)
            foreach (string cell in Slots.ChPos)
                if (int.TryParse(cell, out int number))
                    overlays.CreatWildObj(number, Files.LoadOldGamePre("RewardAnim"), 0);
        Invoke(nameof(OpenPrize), bonusTime);
    }

    void OpenPrize()
    {
        Won?.SetActive(false);
        m_winSound?.Stop();
        if (!Popups.F_ShowAlert(EM_AlertStyle.CollectIconJackPotBonus))
            Send(EM_GAMEEVENT.DiamondPointEnd);
    }

    protected override void OnFrame()
    {
        string[] values = Machine.CollectIconBonus ?? [];
        for (int pot = 0; pot < Math.Min(m_pots.Length, values.Length); pot++)
            m_pots[pot].Glide(double.TryParse(values[pot], out double value) ? value : 0);
    }
}
