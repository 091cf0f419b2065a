using System.Numerics;
using Game.Classic.PostSpin.Overlays;

namespace Game.Features.FreeSpins;

/// <summary>The shows before the popup, by their number, and the free spins that symbols add on the reels.</summary>
public partial class FreeSpinStart_pre
{
    /// <summary>From here on, a show with a time closes the popup at its end.</summary>
    const int FirstSelfClosing = 78;

    /// <summary>Seconds of each show.</summary>
    public List<float> StartEffTime = [];

    /// <summary>The shows of a few older machines, which have numbers of their own.</summary>
    public List<Template> StartEffListOld = [];

    /// <summary>A touch ends the show.</summary>
    public Node? EndEffBox;

    // free spins that symbols add: the symbol in its cell, and their number, which flies
    public Template? IconAdnim;
    public Node? IconAdnimEff;
    public TweenPosition? IconAdnimPos;
    public Label? IconAdnimEffLab;

    /// <summary>What all wins are multiplied by, when the player has collected for that.</summary>
    public Node? TimesObj;
    public Label? TimesLab;

    Node? m_art;
    Label? m_artLabel;
    AudioSourceItem? m_artSound;
    bool m_hasView;

    /// <summary>False when the machine has none.</summary>
    bool ShowArt()
    {
        bool isOld = int.TryParse(Slots.V_FreeSpinResNameEffOnceOld, out int art);
        if (!isOld && !int.TryParse(Slots.V_FreeSpinResNameEffOnce, out art))
            return false;
        string times = TakeMultiplier();
        TellMultiplier(times);
        m_art = isOld ? StartEffListOld.ElementAtOrDefault(art)?.Create(Node) : CreateArt("Start", $"{art}", times);
        if (m_art is null)
            return false;

        float time = StartEffTime.ElementAtOrDefault(art);
        EndEffBox?.SetActive(true);
        Invoke(nameof(EndArt), time);
        m_artSound = MachineArt.Play(isOld ? "ChangeBgOnceSound" : "FreeSpinBigEff");
        if (isOld)
            return true;
        m_artLabel = TakeLabel(m_art, art);
        if (art == 8)
            StartRoutine(Tremble());
        if (art >= FirstSelfClosing && time > 0)
            CloseIn(time);
        if (art is 92 or 94 or > LastWithPopupFont)
            ShowViewOnce();         // beside the show
        return true;
    }

    /// <summary>One machine has another show for each multiplier that it has reached.</summary>
    static string TakeMultiplier()
    {
        int multiplier = Machine.JackpotRomFreespinMult;
        Machine.JackpotRomFreespinMult = 1;
        return multiplier == 1 ? "" : multiplier.ToString();
    }

    void TellMultiplier(string times)
    {
        TimesObj?.SetActive(times != "");
        TimesLab?.Text = "x" + times;
    }

    /// <summary>The show counts the free spins itself.</summary>
    Label? TakeLabel(Node art, int number)
    {
        if (art.GetInChildren<Label>() is not { } label)
            return null;
        if (number != 94)
        {
            label.Depth = 2;
            label.Node.Scale = Vector3.One;
        }
        if (number <= LastWithPopupFont)
            UseFont(label);
        return label;
    }

    static IEnumerator<Wait> Tremble()
    {
        for (int i = 0; i < 8; i++)
        {
            yield return Wait.Seconds(0.5f);
            Send(EM_GAMEEVENT.Shake);
        }
    }

    public void OnClickEnd()
    {
        CancelInvoke(nameof(EndArt));
        EndArt();
    }

    void EndArt()
    {
        StopAllRoutines();
        EndEffBox?.SetActive(false);
        if (!m_artLabel.Exists())
        {
            m_art?.Destroy();
            m_artSound?.Stop();
        }
        ShowViewOnce();
    }

    void ShowViewOnce()
    {
        if (m_hasView)
            return;
        m_hasView = true;
        ShowView();
    }

    void ShowAdded()
    {
        const float InFront = -223;
        List<int> cells = Slots.V_FreeSpinAddList;
        Node? reels = World.FindTag("SlotsAndReward");
        m_sound = MachineArt.Play("FreeSpinAddSound");
        CloseIn(2);
        if (cells.Count == 0 || IconAdnimEff is null || IconAdnimPos is null)
            return;

        IconAdnimPos.From = PlaceOf(cells[0]) with { Z = InFront };
        if (IconAdnimEffLab != null)
            IconAdnimEffLab.Text = $"+{Slots.V_FreeSpinAddNum}";
        IconAdnimEff.SetParent(reels);
        IconAdnimEff.SetActive(true);
        IconAdnimEff.Destroy(2);
        bool overlap = Slots.V_SlotsIconNumLow.Count > 0 || Slots.V_SlotsIconNumHigh.Count > 0;
        foreach (int cell in cells)
        {
            if (IconAdnim?.Create(reels) is not { } symbol)
                return;
            symbol.Name = "IconWildSon";
            symbol.Position = PlaceOf(cell) with { Z = overlap ? InFront - 0.2f - 0.001f * Slots.V_AddIconDList.GetValueOrDefault(cell) : InFront };
            symbol.Get<ICONAnim_pre>()?.InitICONAnim(Slots.F_GetIconIntByIndex(cell), 0);
        }
    }

    static Vector3 PlaceOf(int cell) => DB.m_RewardConfig.F_GetPosByIconIndex(cell);
}
