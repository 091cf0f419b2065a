using Game.Features;
using static Game.Features.MachineFrames;

namespace Game.Classic.PostSpin;

/// <summary>
/// A winning cell: the symbol there comes to life in front of the reels, whose own one hides meanwhile. A symbol without frames of
/// its own on this machine stays a picture.
/// </summary>
public class RewardBoxNew_pre : ViewBase
{
    /// <summary>Frames a second.</summary>
    const int Rate = 8, TallRate = 10, SmoothTallRate = 22;

    const string Wild = "11", Bonus = "12", Scatter = "13";

    /// <summary>The symbol as it stands on the reels.</summary>
    public Sprite IconImg = null!;

    public Sprite SpecAnimImg = null!;

    /// <summary>How the frames lie in a machine's picture: of a symbol, and of one that covers a whole reel.</summary>
    public Atlas? Frames, TallFrames;

    /// <summary>The symbols of machines with some of 3 x 3 cells.</summary>
    public Atlas? Blocks;

    /// <summary>Multiplier of a wild.</summary>
    public Label? Multiplier;

    readonly AnimHandle m_animator = new();
    int m_reel;
    string m_symbol = "";

    public int Cell { get; private set; }

    int Place => Cell - Slots.V_AddIconEachRow[m_reel];

    public void F_InitBox(int cell)
    {
        Cell = cell;
        m_reel = Slots.F_GetRowNum(cell);
        m_symbol = Slots.V_UseWildResult.Contains(cell) ? Wild : Slots.F_GetIconByIndex(cell);      // a booster leaves the result as it is
        Node.Position += DB.m_RewardConfig.F_GetPosByIconIndex(cell) with { Z = Depth };
        if (HasLargeSymbols)
        {
            IconImg.Atlas = FindLargeSymbols(IconImg.Atlas);
            Node.Scale = new(SizeOf(int.Parse(m_symbol)) / SymbolSize);
        }
        if (Slots.V_SlotPanel == EM_SlotPanelType.ThreeThreeThree && Blocks != null)
        {
            IconImg.Atlas = Blocks;
            if (m_reel is 1 or 2 or 3)
                IconImg.Node.Get<TweenScale>()?.Remove();       // pieces of one symbol stay together
        }
        IconImg.SpriteName = m_symbol;
        Node.SetActive(false);
    }

    /// <summary>Puts the box around a cell of a special win.</summary>
    public void F_InitBoxSpec(int cell) => F_InitBox(cell);

    /// <summary>The depth of the cell's symbol on machines whose symbols overlap: boxes do so in the same order.</summary>
    float Depth => Slots.V_SlotsIconNumLow.Count == 0 && Slots.V_SlotsIconNumHigh.Count == 0 ? 0 : -0.001f * Slots.V_AddIconDList.GetValueOrDefault(Cell);

    /// <summary>Brings the symbol to life, once while all wins show; false shows the reels' own again.</summary>
    public void F_SetBoxShow(bool isShow)
    {
        if (!isShow)
        {
            Send(EM_GAMEEVENT.EndPlayIconAnim, Cell.ToString());
            return;
        }
        if (Slots.V_RewardIconAnim.Contains(Cell))
            return;
        Slots.V_RewardIconAnim.Add(Cell);
        if (!IsCovered)
            Wake();
        Send(EM_GAMEEVENT.StartPlayIconAnim, Cell.ToString());
    }

    bool IsCovered => Node.GetInParent<SlotsWinLineMgr>()?.SlotsReward.Hides(Cell) == true;

    void Wake()
    {
        Node.SetActive(true);
        Animate(IsShownElsewhere ? null : FindFrames());
        ShowMultiplier();
    }

    /// <summary>What lies over the cell has come or gone while the win shows.</summary>
    public void F_CheckCover()
    {
        if (!Slots.V_RewardIconAnim.Contains(Cell))
            return;
        if (IsCovered)
            F_PlayAnimEnd();
        else if (!Node.ActiveSelf)
            Wake();
    }

    /// <summary>The bonus or scatter symbols of a special win come to life with its sound; not on machines whose lines multiply.</summary>
    public void F_PlaySpecAnim()
    {
        if (Slots.V_LineMultipe == "")
            F_SetBoxShow(true);
    }

    public void F_PlaySpinBonusAnim() => F_SetBoxShow(true);

    public void F_CloseThisBox() => F_SetBoxShow(false);

    public void F_PlayAnimEnd()
    {
        m_animator.F_StopPlayAnim();
        Node.SetActive(false);
    }

    /// <summary>The same for the symbols that only machines with multiplied lines bring to life.</summary>
    public void F_PandaPlayAnimEnd() => F_PlayAnimEnd();

    protected override void OnFrame() => m_animator.F_Update();

    void Animate(Atlas? frames)
    {
        SpecAnimImg.Node.SetActive(frames != null);
        IconImg.Node.SetActive(frames is null && !(IsPartOfTall && Slots.V_RewardLongIconAnim.Contains(m_reel)));
        if (frames is null || m_animator.IsPlayingAnim)
            return;
        m_animator.F_ReSet();
        m_animator.Load(SpecAnimImg, frames);
        if (Slots.V_LineMultipe == "" || m_symbol is not (Bonus or Scatter))
            m_animator.F_StartPlayAnim(true, true);
    }

    /// <summary>Another feature of the machine moves what is on this cell.</summary>
    bool IsShownElsewhere
    {
        get
        {
            string cell = Cell.ToString();
            bool hasFigures = Slots.V_ALLTopCollectName.Contains("RovodovAzori");
            return Machine.NoNeedIconAnim
                || (hasFigures ? Slots.V_RovodovAzoriManList.Contains(cell) : Slots.V_ChangeWildIndex.Contains(Cell))
                || Slots.CollectRemaining?.ElementAtOrDefault(m_reel) is not (null or "0")
                || Slots.V_LockWildIndex.Contains(Cell) || Slots.JumpWildIconPos.ContainsKey(Cell) || Slots.AlightIconPos.ContainsKey(cell)
                || Slots.BigIconFlyPos.Contains(cell) || Slots.ExpandingRowListNext.Contains(m_reel.ToString());
        }
    }

    Atlas? FindFrames()
    {
        m_animator.AnimPlaySpeed = Rate;
        int symbol = int.Parse(m_symbol);
        switch (symbol)
        {
            case 11:
                if (Slots.V_WildAnim != "")
                    Send(EM_GAMEEVENT.ShowLineBackGroundEff);
                return Load(OwnWild)
                    ?? (Slots.V_MultiWild.Count > 0 ? Load(WildOfMultiplier) : Load(ChangedWild) ?? LoadInFreeSpins("WildAnim"));
            case 12:
                return LoadInFreeSpins("BonusAnim");
            case 13:
                return (Slots.GoldSelectIcon.Contains(Cell.ToString()) ? Load("ScatterAnimGold") ?? Load(NameOf(GoldScatter)) : null)
                    ?? LoadInFreeSpins("ScatterAnim");
            case 17:
                return Load(Slots.V_SpinBonus);
            case 18:
                return Slots.V_PositionBonus is "3" or "5" or "7" ? Load("WildAnim2") : null;
        }
        bool hasFrames = Slots.V_HighIconX.Contains(m_symbol)
            || symbol is 1 or 2 or 3 or 4 or 10 && Slots.V_PandaSpcType != ""
            || symbol is 6 or 7 && Slots.V_HighIcon6 != ""
            || symbol is 8 or 9 && Slots.V_HighIcon != "";
        return hasFrames ? LoadInFreeSpins($"icon_{symbol}_Anim") : FindTallFrames();
    }

    Atlas? Load(string picture) => InitWildAnimRes(picture, Frames, optional: true);

    /// <summary>Some machines have other symbols in free spins.</summary>
    Atlas? LoadInFreeSpins(string picture) =>
        (Slots.V_FreeSpinIconName != "" && Slots.V_InFreeSpin ? Load(picture + "Free") : null) ?? Load(picture);

    /// <summary>The reels show another wild for a while.</summary>
    static string ChangedWild => Machine.WildChangeIcon switch { "2" => NameOf(21), "3" => NameOf(22), _ => "" };

    string WildOfMultiplier
    {
        get
        {
            int place = Array.IndexOf([1, 2, 3, 5, 7], Slots.v_MutilWild);
            return Slots.V_MultiWild.ElementAtOrDefault(place) ?? "WildAnim";
        }
    }

    /// <summary>The wild of this cell alone; empty when it is like all others.</summary>
    string OwnWild
    {
        get
        {
            string wild = WildOfFeature;
            bool isOtherHalf = Cell > 8 && (Machine.name == "DoVov2" || Machine.name == "DoVov" && Machine.AllJackPotPanelType == 2);
            return !isOtherHalf ? wild : (wild == "" ? "WildAnim" : wild) + "_DOVOV";
        }
    }

    /// <summary>What the wild of this cell multiplies by, unless the machine has a picture that says so.</summary>
    int OwnTimes => int.TryParse(OwnWild.Replace("WildAnim", ""), out int times) && Load(OwnWild) is null ? times : 1;

    /// <summary>What the circle of this cell's wild has stopped on.</summary>
    string? CircleStop => Slots.WildCircle?.Select(entry => entry.Split('_')).LastOrDefault(entry => entry[0] == $"{Cell}")?[1];

    string WildOfFeature
    {
        get
        {
            string cell = Cell.ToString();
            if (Slots.WildCircle != null)
                return CircleStop is { } stop ? "WildAnim" + stop : "";
            if (Slots.ChangeMultWildFreePosDic.Count > 0)
                return Slots.ChangeMultWildFreePosDic.LastOrDefault(wild => wild.Value.Contains(cell)).Key is { } label ? "WildAnim" + label : "";
            if (Slots.ChWildPos75 != null)
                return Slots.ChWildPos75.Contains(cell) ? "WildAnim" + Slots.ChWildNum75 : "";
            if (!Slots.V_ALLTopCollectName.Contains("VoziDidi"))
                return "";
            string changed = Machine.WildChangeAnim == "1" ? "" : Machine.WildChangeAnim;
            if (Slots.ChWildPos81 != null)
                return Slots.ChWildPos81.Contains(cell) && changed != "" ? "WildAnim" + changed : "";
            return "WildAnim" + changed + (Machine.WildChangeIcon == "1" ? "" : "_" + Machine.WildChangeIcon);
        }
    }

    bool IsPartOfTall => Slots.F_IsExitsSlotsType((int)EM_SlotsGameStyle.LongIcon) && Slots.F_GetExitsBigIconByRow(m_reel) != -1
        && Slots.F_GetExitsBigIconStartByRow(m_reel) - Place is >= 0 and var belowTop && belowTop < Slots.V_IconEachRow[m_reel];

    /// <summary>A symbol over several cells has one animation for its reel.</summary>
    Atlas? FindTallFrames()
    {
        int start = Slots.F_GetExitsBigIconStartByRow(m_reel), place = Place;
        if (!IsPartOfTall || Slots.V_RewardLongIconAnim.Contains(m_reel))
            return null;
        string picture = Slots.V_LoneIconIcon != "" ? "BigAnim" : Slots.V_LongIconAniName;
        if (InitWildAnimRes(picture, TallFrames, optional: true) is not { } frames)
            return null;
        Slots.V_RewardLongIconAnim.Add(m_reel);
        MachineArt.Play($"{picture}Sound");
        m_animator.AnimPlaySpeed = Slots.V_BigAnim != "" ? SmoothTallRate : TallRate;
        float middle = start - 1 + (Slots.V_IconEachRow[m_reel] % 2 - 1) * 0.5f;
        SpecAnimImg.Node.Y = (middle - place) * Slots.V_RowPexW;
        return frames;
    }

    void ShowMultiplier()
    {
        bool isHigh = Slots.V_MutilHigh != "" && Slots.V_MutliHighValue.ToString() == m_symbol && Slots.v_MutilWild is 2 or 3 or 5 or 7;
        int times = isHigh ? Slots.v_MutilWild : OwnTimes;
        Multiplier?.Node.Parent!.SetActive(times > 1);
        Multiplier?.Text = $"x{times}";
    }
}
