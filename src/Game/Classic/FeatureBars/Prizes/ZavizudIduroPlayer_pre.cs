using Game.Features;

namespace Game.Classic.FeatureBars.Prizes;

/// <summary>Marks the pay lines that win, and those that have won a jackpot; two or more of these are a super jackpot.</summary>
public class ZavizudIduroPlayer_pre : FeatureBar
{
    const float LeadIn = 3;
    const int Jackpot = 16;

    public Sprite? JackPotBg;

    /// <summary>A mark for each pay line.</summary>
    public MarkRow ShowLine = null!;

    /// <summary>Shines on each of the symbols that win it.</summary>
    public Template Shine = null!;

    protected override void Init()
    {
        MachineArt.Show(JackPotBg, "JackPotBg");
        On(EM_GAMEEVENT.StartSpin, () => ShowLine.LightFirst(0));
        On(EM_GAMEEVENT.ZavizudIduroShowLine, CreatShowLine);
        On(EM_GAMEEVENT.ZavizudIduroJackPot, () => StartRoutine(CreatCollect()));
    }

    void CreatShowLine(string? line, string? isShowAll)
    {
        if (isShowAll == "false")
            ShowLine.LightFirst(0);
        if (int.TryParse(line, out int number))
            ShowLine.Show(number - 1);
    }

    IEnumerator<Wait> CreatCollect()
    {
        string[] won = Machine.SuperJackpot ?? [];
        foreach (string jackpot in won)
            CreatShowLine(jackpot.Split('-')[0], "true");
        Play("JackpotWinBefore");
        List<Node> lights = [.. Enumerable.Range(0, Slots.V_AllIconCount).Where(cell => Slots.F_GetIconIntByIndex(cell) == Jackpot)
            .Select(cell => PutOnCell(Shine, cell))];
        yield return Wait.Seconds(LeadIn);
        lights.ForEach(static light => light.Destroy());
        ShowLine.LightFirst(0);
        if ((won.Length >= 2 ? "Super" : PrizePanel.NameOfAward()) is { } tier)
            Popups.F_WaitForShowAlert(EM_AlertStyle.VoziDidiJackPotBonus, 0.2f, tier);
        else
            Chain.CheckZavizudIduroPlayOK();
    }
}
