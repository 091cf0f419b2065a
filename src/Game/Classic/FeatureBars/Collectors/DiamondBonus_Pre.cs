using Game.Features;

namespace Game.Classic.FeatureBars.Collectors;

/// <summary>The collect bar is full: it pays coins, or leads into a pick game at once.</summary>
public class DiamondBonus_Pre : MachinePopup
{
    const int CoinsText = 60025, GameText = 10111;
    const float m_SoundTime = 0.8f;

    /// <summary>Symbols and what they pay, its unit, the heading, and the caption of the award.</summary>
    public Label DiamondLab = null!, BonusLab = null!, MiniGameTex = null!, BonusTex = null!, DiamondTex = null!;

    /// <summary>A decoration for each kind of bar.</summary>
    public List<Node> TitleEff = [];

    public Node Father = null!;

    AudioSourceItem? m_EffSource;

    static bool LeadsToGame => Slots.V_DiamondBarName is "RezeveDoz" or "RerizevIva";

    static (string Heading, int Decoration) Title => (Slots.V_DiamondBonusName, Slots.V_DiamondBarName, Machine.name) switch
    {
        (not "" and var own, _, "RadovIradi") => (own, 1),
        (not "" and var own, var kind, _) => (own, kind == "WalletBar" ? 5 : -1),
        (_, "DiamondBar", var machine) => ("Diamonds collected:", machine == "ZivareZad" ? 4 : 2),
        (_, "ArcticBar", _) => ("Icicles collected:", 3),
        (_, "TellersBar", _) => ("Lucky charms collected:", 0),
        (_, "RezeveDoz", _) => ("Genies collected:", 6),
        (_, "RerizevIva", _) => ("Hatters collected:", 7),
        _ => ("", -1),
    };

    protected override void ShowAlert(string Parameter)
    {
        BonusTex.Text = Title.Heading;
        TitleEff.ElementAtOrDefault(Title.Decoration)?.SetActive(true);
        DiamondLab.Text = $"{Slots.V_IconFullNumOld:n0}";
        if (!LeadsToGame)
        {
            (BonusLab.Text, MiniGameTex.Text) = ($"{Slots.V_IconColl:n0}", Text(CoinsText));
            Invoke(nameof(Cheer), m_SoundTime);
            CloseInAutoSpins();
            return;
        }
        (DiamondTex.Text, BonusLab.Text, MiniGameTex.Text) = ("MiniGame awarded:", "1", Text(GameText));
        Father.SetActive(false);
        CloseMiniGame();
    }

    void Cheer() => m_EffSource = MachineArt.Play("CollectBonus");

    public override void OnClickClose()
    {
        if (LeadsToGame)
            return;
        m_EffSource?.Stop();
        Close(EM_AlertRetVal.Cancel);
    }

    public static void CloseMiniGame()
    {
        Picks.F_InitMiniGame();
        DB.F_ChangeScence("MiniGame");
    }
}
