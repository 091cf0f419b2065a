using System.Numerics;
using Game.Classic.PostSpin.Overlays;

namespace Game.Features.FreeSpins;

/// <summary>The shows before the popup, by their number, and the free spins that symbols add on the reels.</summary>
public partial class FreeSpinStart_pre
{
    /// <summary>From here on, a show with a time closes the popup at its end.</summary>
    const int FirstSelfClosing = 78;

    /// <summary>Seconds of the shows, each behind its number; one that isn't there waits for the player.</summary>
    public List<string> StartEffTime = [];

    /// <summary>The shows of a few older machines, which have numbers of their own.</summary>
    public List<Template> StartEffListOld = [];

    /// <summary>A touch ends the show.</summary>
    public Node? EndEffBox;

    // free spins that symbols add: the symbol in its cell, and their number, which flies
    public Template? IconAdnim;
    public Node? IconAdnimEff;
    public TweenPosition? IconAdnimPos;
    public Label? IconAdnimEffLab;

    Node? m_art;
    Label? m_artLabel;
    AudioSourceItem? m_artSound;

    /// <summary>False when the machine has none.</summary>
    bool ShowArt()
    {
        bool isOld = int.TryParse(Slots.V_FreeSpinResNameEffOnceOld, out int art);
        if (!isOld && !int.TryParse(Slots.V_FreeSpinResNameEffOnce, out art))
            return false;
        m_art = isOld ? StartEffListOld.ElementAtOrDefault(art)?.Create(Node) : CreateArt("Start", $"{art}", TakeMultiplier());
        if (m_art is null)
            return false;

        string? known = StartEffTime.Find(show => show.StartsWith($"{art}:", StringComparison.Ordinal));
        float time = known is null ? 0 : new Fields(known, ':', "StartEffTime").Float(1);
        EndEffBox?.SetActive(true);
        Invoke(nameof(EndArt), time);
        m_artSound = Audio.AsTune(isOld ? MachineArt.Play("ChangeBgOnceSound") : MachineArt.PlayEither("FreeSpinBigEff", "ChangeBgOnceSound"));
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
        if (!m_artLabel.Exists())
        {
            m_art?.Destroy();
            m_artSound?.Stop();
        }
        ShowViewOnce();
    }

    void ShowViewOnce()
    {
        EndEffBox?.SetActive(false);        // else it lies over START
        if (Once())
            ShowView();
    }

    /// <summary>The symbols that add them stand out over the reels, and their number flies up.</summary>
    void ShowAdded()
    {
        m_sound = MachineArt.Play("FreeSpinAddSound");
        CloseIn(2);
        List<int> cells = Slots.V_FreeSpinAddList;
        if (cells.Count == 0 || IconAdnimEff is null || IconAdnimPos is null)
            return;
        foreach (int cell in cells)
        {
            if (IconAdnim?.Create(Node) is not { } symbol)
                return;
            (symbol.Name, symbol.Position) = ("IconWildSon", PlaceOf(cell, Slots.V_AddIconDList.GetValueOrDefault(cell)));
            symbol.Scale = Reels.Scale;
            symbol.Get<ICONAnim_pre>()?.InitICONAnim(Slots.F_GetIconIntByIndex(cell), 0);
        }
        IconAdnimPos.From = PlaceOf(cells[0], 1000);
        IconAdnimEffLab?.Text = $"+{Slots.V_FreeSpinAddNum}";
        IconAdnimEff.SetActive(true);
    }

    Node Reels => World.FindTag("SlotsAndReward") ?? Node;

    /// <summary>Where a cell is, seen from the popup.</summary>
    /// <param name="depth">Symbols may overlap; the higher one is in front.</param>
    Vector3 PlaceOf(int cell, int depth) =>
        Node.ToLocal(Reels.ToWorld(DB.m_RewardConfig.F_GetPosByIconIndex(cell))) with { Z = -1 - 0.001f * depth };
}
