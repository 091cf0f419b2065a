using System.Numerics;

namespace Game.Classic.FeatureBars.Wilds;

/// <summary>Big wilds that fly in, or past. In free spins each reel has a prize above it, which the diamonds on the reel multiply.</summary>
public class BigIconFly2_pre : BigIconBar
{
    const float MissTime = 4;

    const float RaisedScale = 0.42f;

    /// <summary>From a prize to the gem beside it, on which the multiplier of its reel comes to rest; a second one does below it.</summary>
    static readonly Vector3 s_gem = new(-74, 0, 0), s_belowGem = new(0, -30, 0);

    public Node TitleObj = null!, MultWin = null!;
    public List<Label> TitleLabel = [];
    public Label MultWinLabel = null!;

    /// <summary>A multiplier that rises out of its diamond.</summary>
    public Template FlyMult = null!;

    readonly List<Node> m_multipliers = [];

    protected override (float, float) Timing => (0.1f, 2);
    protected override int EffectNumber => 0;
    protected override float StartHeight => 900;

    /// <summary>1 while multipliers fly, the prizes of the reels, reel-cell-multiplier for each diamond, the win.</summary>
    static Fields Diamonds => new(string.Join('_', Machine.DiamondMiniGameAll ?? []), '_', "diamonds");

    protected override void Init()
    {
        base.Init();
        On(EM_GAMEEVENT.StartSpin, () =>
        {
            Machine.DiamondMiniGameAll = null;
            Clear(m_multipliers);
        });
        On(EM_GAMEEVENT.SpinEnd, () => Resize(InFreeSpins ? "minzhong" : "max"));
        On(EM_GAMEEVENT.HasDiamondMiniGame, () => ShowTitle(Diamonds.Split(1, '|'), 2));
        On(EM_GAMEEVENT.EndFreeSpinStart, () => TitleObj.SetActive(false));
        OnFreeSpinsOver(() => Clear(m_multipliers));
        On(EM_GAMEEVENT.ReelLanded, (reel, _) => RaiseMultipliers(int.Parse(reel!)));
        On(EM_GAMEEVENT.HasMultIconFly, () => After(1, WinMultLate));

        // the lobby tells only of the prizes
        if (Diamonds.Count == ReelCount)
        {
            ShowTitle(Diamonds, 1);
            Resize("minzhong");
        }
        Machine.DiamondMiniGameAll = null;
    }

    protected override void OnLaunch(TweenPosition way, BlockSymbol block, string size)
    {
        if (Slots.BigIconFlySuccess == "false")
            (way.To, way.Duration, way.Ease) = (way.From * new Vector3(-1, -1.4f, 1), MissTime, Ease.Linear);
        else
            After(1.5f, () => Play("FlyEndMultAudio"));
    }

    protected override void OnAllLaunched() => After(0.5f, () => Play("BigIconFlyAudio"));

    /// <param name="part">Which number of each reel's entry is its prize, in stakes.</param>
    void ShowTitle(Fields reels, int part)
    {
        foreach ((Label label, Fields reel) in TitleLabel.Zip(reels.Each('-')))
            label.Text = FunctionUtil.ChangeKM(reel.Long(part) * Slots.V_PlayCost, "KM");
        TitleObj.SetActive(true);
    }

    void RaiseMultipliers(int reel)
    {
        if (Machine.DiamondMiniGameAll is not ["1", _, _, ..])
            return;
        foreach ((int i, Fields diamond) in Diamonds.Split(2).Each('-').Where(diamond => diamond.Int(0) == reel).Index())
        {
            Node multiplier = Write(PutOnCell(FlyMult, diamond.Int(1)), "x" + diamond[2]);
            Vector3 gem = ReelArea.ToLocal(TitleLabel[reel].Node.ToWorld(s_gem + s_belowGem * i));
            multiplier.MoveTo(gem with { Z = multiplier.Z }, 0.9f, Ease.InOutQuad);
            multiplier.ScaleTo(new(RaisedScale, RaisedScale, 1), 0.9f);
            m_multipliers.Add(multiplier);
            Play("FlyMultAudio");
        }
    }

    void WinMultLate()
    {
        MultWinLabel.Text = $"${Diamonds.Long(3):n0}";
        MultWin.SetActive(true);
        Play("MultWinAudio");
        this.TapInAutoSpins(nameof(OnClickCollect));
    }

    public void OnClickCollect()
    {
        CancelInvoke(nameof(OnClickCollect));       // it would close the panel of the next spin
        MultWin.SetActive(false);
        CountPrize(Diamonds.Long(3));
        Machine.DiamondMiniGameAll = null;
        End();
    }
}
