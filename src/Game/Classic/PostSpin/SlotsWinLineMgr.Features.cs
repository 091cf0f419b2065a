using Game.Classic.PostSpin.Shows;
using Game.Features;
using static Game.Core.EM_AlertStyle;
using static Game.Core.EM_GAMEEVENT;

namespace Game.Classic.PostSpin;

/// <summary>Steps of the chain that belong to the machines' own features, and how they end.</summary>
public partial class SlotsWinLineMgr
{
    const int Wild = (int)EM_SoltsIconInfo.icon_wild;

    /// <summary>By the codes -1 to -4, and by the numbers 1 to 4.</summary>
    static readonly string[] s_jackpots = ["Min", "Minor", "Major", "Grand", "Maxi"];

    static bool HasJackpotPanel => Slots.V_ALLjackPotName == "ALLjackPot" || Machine.AllJackPotPanelType != -1;

    static bool HasOneJackPot => Slots.V_OneJackPotName == "OneJackPot";

    /// <summary>A symbol of its list speaks first. Entries: symbol, or symbol_more for a bar that plays along.</summary>
    bool PlayPriorAnim()
    {
        string entry = Machine.PriorList[0];
        string[] fields = entry.Split('_');
        Clip? clip = Audio.PlaySound($"{fields[0]}_IconClip")?.Clip;
        if (fields.Length > 1)
            Send(PlayPrior, entry, $"{clip?.Seconds ?? 1.6f}");
        Machine.PriorList.RemoveAt(0);
        return GoOnIn((clip?.Seconds ?? 1.6f) + 1.5f);
    }

    bool OpenJackpot(int code, float delay) => code is >= -4 and <= -1 && OpenLater(ComJackPotBonus, delay, s_jackpots[-code - 1]);

    /// <summary>The machine's jackpot panel is on, and may have paid.</summary>
    bool PayCommonJackpot()
    {
        Global.IsCommonJackpot = true;
        if (Machine.AllJackPotType < 1 || Machine.AllJackPotType > s_jackpots.Length)
            return false;
        long prize = IsPaidByMachine ? Take(ref Machine.AllJackPotBonus) : Slots.TakeOneJackPotPrize();
        if (prize == 0)
            return false;
        Machine.OnceRewardNum = prize;
        return Open(ComJackPotBonus, s_jackpots[Machine.AllJackPotType - 1], nameof(CloseOneJackPotBonus));
    }

    static bool IsPaidByMachine => Slots.V_AllJackPotBonusType is "0" or "";

    /// <summary>The machine's wolf bar shows the jackpot as well, and takes the code back; without a bar that is done here.</summary>
    bool OpenWolfJackpot(ref string code, string[] tiers)
    {
        bool opened = int.TryParse(code, out int number) && -number >= 1 && -number <= tiers.Length
            && OpenLater(ComJackPotBonus, 1, tiers[-number - 1]);
        if (!Wake(ZazoVade2Jackpot) || !opened)
            code = "0";
        return opened;
    }

    bool OpenDiamondJackpot()
    {
        Send(StopAutoSpinOutSide);
        return OpenLater(AllJackPotReward, 2, "0");
    }

    bool PayOneJackpot()
    {
        if (Slots.V_AllJackPotBonusType == "")
            return Open(OneJackPotBonus, end: nameof(CloseOneJackPotBonus));
        Machine.OnceRewardNum = IsPaidByMachine ? Machine.AllJackPotBonus : Slots.V_OneJackPotBonusValue;
        return Open(ComJackPotBonus, end: nameof(CloseOneJackPotBonus));
    }

    /// <summary>The bars call these when their jackpot has been paid.</summary>
    public void CheckVoziDidiPlayOK() => EndBarJackpot();

    public void CheckZavizudIduroPlayOK() => EndBarJackpot();

    void EndBarJackpot()
    {
        Machine.OnceRewardNum = 0;
        RainPaper();
        GoOnIn(3);
    }

    /// <summary>The wheel comes first only where its result fills the diamond bar.</summary>
    Step[] WheelsAndDiamonds
    {
        get
        {
            Step[] diamonds =
            [
                new("Diamonds", () => Slots.V_DiamondBarName != "" && Slots.TakeDiamonds(), () => Wake(DiamondPoint, "-1")),
                new("DiamondBonus", () => Slots.V_DiamondBarName != "" && Slots.TakeDiamondBonus(),
                    () => Open(EM_AlertStyle.DiamondBonus, end: nameof(CloseDiamondBonus))),
            ];
            Step[] wheels =
            [
                new("TurntableScattar", () => Slots.V_TurntableType != "" && Slots.TakeTurntableScattar(),
                    () => OpenWheel(TurntableScattar, nameof(CloseTurntableScattar))),
                new("TurntableScattar2", () => Slots.V_TurntableType != "" && Slots.TakeTurntableScattar2(),
                    () => OpenWheel(TurntableScattar2, nameof(CloseTurntableScattar))),
                new("DiamondBonus2", () => Slots.V_TurntableType != "" && Slots.TakeDiamondBonus2(),
                    () => Open(EM_AlertStyle.DiamondBonus, end: nameof(CloseDiamondBonus))),
            ];
            var change = new Step("CheckChangeIconToWild2", () => Slots.TakeChangeWild2(),
                () => Play(SlotsReward.F_CreateIconWildMain, nameof(PlayEndChangeAnim2)));
            return Slots.V_TurntableScattarResult == 3 ? [.. wheels, change, .. diamonds] : [.. diamonds, .. wheels, change];
        }
    }

    /// <summary>A wheel turns longer than automatic spins wait.</summary>
    bool OpenWheel(EM_AlertStyle wheel, string end)
    {
        Tell("GameConsole", "DelaySpin", 15);
        return Open(wheel, end: end);
    }

    public void CloseDiamondBonus()
    {
        RainPaper();
        Send(EM_GAMEEVENT.DiamondBonus);
    }

    /// <summary>While the coins of a feature are counted nothing else goes on.</summary>
    void RainPaper()
    {
        if (Templates.Create("Kit/Confetti", World.Find("Camera")) is not { } rain)
            return;
        rain.Z = Node.WorldZ - 30;
        rain.Destroy(6);
        Particles paper = rain.Get<Particles>()!;
        (paper.Duration, paper.Rate, paper.ParticleSize) = (2, 70, new(20, 36));
    }

    public void CloseTurntableScattar()
    {
        string? jackpot = Slots.V_TurntableScattarResult switch { 1 => "Minor", 3 => "Major", 5 => "Grand", _ => null };
        if (Machine.OnceRewardNum == 0 || jackpot is null || !OpenLater(ComJackPotBonus, 1, jackpot))
            SpinEndShowWinRule();
    }

    /// <summary>Cells turn into another symbol.</summary>
    bool ReplaceIcons()
    {
        if (int.TryParse(Slots.ChIconNum2, out int symbol))
            StartRoutine(FeatureShow.ChangeInTurn([.. Slots.V_ChangeWild2], symbol));
        Slots.V_ChangeWild2.Clear();
        Audio.PlaySound("ChWildStart");
        return GoOnIn(3);
    }

    /// <summary>Reels of four cells that are full of wilds flash.</summary>
    bool FlashWildReels()
    {
        List<int> symbols = Slots.WILDAminSlotsIcon;
        int[] full = [.. Enumerable.Range(0, Math.Min(5, symbols.Count / 4)).Where(reel => symbols.GetRange(reel * 4, 4).All(symbol => symbol == Wild))];
        symbols.Clear();
        foreach (int reel in full)
            for (int cell = reel * 4; cell < reel * 4 + 4; cell++)
                CreatOnceWILDAmin(cell);
        if (full.Length == 0)
            return false;
        PlaymOnceWildAnimSound();
        return GoOnIn(2.1f, nameof(CheckOnceWILDAminPlayOK));
    }

    /// <summary>The wilds have flashed one by one as their reels stopped.</summary>
    bool PauseAfterWilds()
    {
        bool has = Slots.WILDAminSlotsIcon.Contains(Wild);
        Slots.WILDAminSlotsIcon.Clear();
        return has && GoOnIn(0.1f, nameof(CheckOnceSingleWILDAminPlayOK));
    }

    /// <summary>Flashes the wilds of a reel that has stopped.</summary>
    /// <param name="row">Its first cell; reels have three.</param>
    public bool CheckSlotsWILDSingleOneByOne(int row)
    {
        List<int> symbols = Slots.WILDAminSlotsIcon;
        if (!symbols.Contains(Wild))
            return false;
        for (int cell = row; cell < row + 3 && cell < symbols.Count; cell++)
            if (symbols[cell] == Wild)
            {
                CreatOnceWILDAmin(cell);
                PlaymOnceWildAnimSound();
            }
        return true;
    }

    void CreatOnceWILDAmin(int cell)
    {
        if (Files.LoadOldGamePre("AnimObj")?.Create(Node) is not { } flash)
            return;
        flash.Position = DB.m_RewardConfig.F_GetPosByIconIndex(cell);
        if (flash.GetInChildren<Sprite>() is not { } sprite)
            return;
        bool ownLook = cell > 8 && (Machine.name == "DoVov2" || Machine.name == "DoVov" && Machine.AllJackPotPanelType == 2);
        sprite.Atlas = MachineFrames.InitWildAnimRes(ownLook ? "WildAnim_DOVOV" : "WildAnim", sprite.Atlas);
        sprite.MakePixelPerfect();
    }

    void PlaymOnceWildAnimSound()
    {
        if (m_OnceWildAnimSource != null)
            Audio.F_PlayNewAudioClip(m_OnceWildAnimSource);
    }

    /// <summary>The multiplier is named by the kind of its look and its number.</summary>
    bool CreatMutil()
    {
        var named = new Fields(Slots.TakeMutil2(), '_', "multiplier");
        if (Assets.Template("AllMult/" + named[0])?.Create(Node) is not { } multiplier)
            return false;
        multiplier.GetInChildren<Label>()!.Text = "x" + named[1];
        multiplier.Position = new(0, 0, -50);
        if (m_MultiWildSound != null)
            Audio.F_PlayNewAudioClip(m_MultiWildSound);
        return GoOnIn(2.5f);
    }

    public void CheckSoaringEaglePlayOK()
    {
        Slots.TakeMutil();
        SpinEndShowWinRule();
    }

    /// <summary>Seven fields tell of a play; fewer only of the level.</summary>
    static bool HasCuddlyLevel()
    {
        if (Machine.CuddlyPlayAllDate is not { } play || play.Length < 3)
            return false;
        if (play.Length == 7)
            return play[2] != Machine.CuddlyPlayOldLv;
        Machine.CuddlyPlayOldLv = play[2];
        return false;
    }

    /// <summary>This game ends the spin itself.</summary>
    bool OpenCoinsMiniGame()
    {
        Tell("CoinsMiniGameObj", "CoinsAnim");
        return Popups.F_WaitForShowAlert(CoinsMiniGame, 1.8f);
    }

    bool OpenAfterAutoSpins(EM_AlertStyle popup)
    {
        Send(StopAutoSpinOutSide);
        return Open(popup);
    }

    bool OpenVevoDivoWheel()
    {
        Send(HasVevoDivoTurntable);
        return Open(EM_AlertStyle.VevoDivoTurntable);
    }

    public void HotSymbolEnd() => GoOnAfterWin();

    public void PositionBonusEnd() => GoOnAfterWin();

    public void CompassWildEnd() => GoOnAfterWin();

    public void NtoNWildEnd() => GoOnAfterWin();

    public void WildPropEnd() => GoOnAfterWin();

    public void JackPotEnd() => GoOnAfterWin();

    public void DragonsEnd() => GoOnAfterWin();

    public void RevealEnd() => GoOnAfterWin(EM_GAMEEVENT.RevealEnd);

    public void MiddleBigIconEnd() => GoOn();

    public void StandWildPlayFirstEnd() => GoOn();

    public void PlayEndChangeAnim() => GoOn();

    public void PlayEndChangeAnim2() => GoOn();

    public void PlayEndBigRankWild() => GoOn();

    public void CheckCircleWildOver() => SpinEndShowWinRule();

    public void MoviePlayEnd() => SpinEndShowWinRule();

    public void SendCoinEnd() => SpinEndShowWinRule();

    public void AddPropEnd() => SpinEndShowWinRule();

    public void TwoBirdWildOK() => SpinEndShowWinRule();

    public void CheckOnceWILDAminPlayOK() => SpinEndShowWinRule();

    public void CheckOnceSingleWILDAminPlayOK() => SpinEndShowWinRule();

    public void FreeSpinAniPlayFirstEnd() => SpinEndShowWinRule();

    /// <summary>A jumping wild doesn't hold the chain.</summary>
    public void JumpWildOK() { }
}
