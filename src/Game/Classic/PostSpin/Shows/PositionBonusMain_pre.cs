using System.Numerics;

namespace Game.Classic.PostSpin.Shows;

/// <summary>Symbols that pay where they stand: each by itself, or all together on a panel that the player collects from.</summary>
public class PositionBonusMain_pre : FeatureShow
{
    const string WithPanel = "2";
    const float ShowTime = 2, PanelTime = 4, PrizeTime = 0.1f, EndTime = 2;

    /// <summary>Take the touches that end the show of the cells, and that of the panel.</summary>
    public Node FastEnd = null!, result = null!;

    /// <summary>What a cell shows at first, and its amount.</summary>
    public Template IconAdnimWormAnim = null!, IconAdnimWormLab2 = null!;

    /// <summary>What a cell shows when it pays, by the machine's kind.</summary>
    public List<Template> IconAdnimWorm = [];

    /// <summary>The panel, its button and its amount.</summary>
    public Node IconAdnimWormEff = null!, IconAdnimWormEffBtn = null!;
    public Label IconAdnimWormLab = null!;

    protected override IEnumerator<Wait> Steps()
    {
        bool hasPanel = Slots.V_PositionBonus == WithPanel;
        foreach (Vector3 place in Slots.V_PositionBonusPos.Select(PlaceOf))
        {
            Put(IconAdnimWormAnim, "PositionBonusSon", place);
            if (!hasPanel)
                Put(IconAdnimWormLab2, "Amount", place - new Vector3(0, 37, 11)).Get<Label>()!.Text = "$" + FunctionUtil.Exact(Slots.V_PositionBonusBonusOne);
        }
        Play("PositionBonusSound");
        yield return Skippable(ShowTime);
        FastEnd.SetActive(false);
        if (hasPanel)
        {
            IconAdnimWormEff.SetActive(true);
            IconAdnimWormLab.Text = $"$ {Slots.V_PositionBonusBonus:n0}";
            AudioSourceItem? sound = Play("PositionBonusSound2");
            result.SetActive(true);
            yield return Skippable(PanelTime);
            result.SetActive(false);
            IconAdnimWormEffBtn.SetActive(true);
            this.TapInAutoSpins(nameof(OnClickCollect0));
            yield return Wait.Until(() => !IconAdnimWormEffBtn.ActiveSelf);
            sound?.Stop();
        }
        else
        {
            ShowPrizes();
            yield return Wait.Seconds(PrizeTime);
        }
        Popups.F_SetAlertBackAlpha(0.2f);
        CountPrize(Slots.V_PositionBonusBonus);
        yield return Wait.Seconds(EndTime);
        Popups.F_SetAlertBackAlpha(0.8f);
        m_Father.Send(nameof(SlotsRewardMgr.EndPositionBonus));
    }

    /// <summary>The kinds are the digits, without that of the panel.</summary>
    void ShowPrizes()
    {
        if (int.TryParse(Slots.V_PositionBonus, out int kind) && IconAdnimWorm.ElementAtOrDefault(kind > 2 ? kind - 1 : kind) is { } prize)
            Slots.V_PositionBonusPos.ForEach(cell => Put(prize, "PositionBonusSon", PlaceOf(cell)));
    }

    public void OnClickFast() => OnClickEnd();

    public void OnClickCollect0() => IconAdnimWormEffBtn.SetActive(false);
}
