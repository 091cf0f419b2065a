using Game.Classic.Console;
using static Game.Core.EM_AlertStyle;
using static Game.Core.EM_GAMEEVENT;

namespace Game.Classic.PostSpin;

/// <summary>
/// A list of all that follows a spin. Here: what the player is told on every machine, in groups that each list includes in its own order.
/// In automatic spins each of these popups closes by itself (<see cref="AutoSpins"/>), unless it asks for something: to buy, to watch, to choose.
/// </summary>
public abstract class SpinChain : Listening
{
    /// <summary>The machine was just entered: the special shop isn't offered yet.</summary>
    bool m_isEntering = true;

    /// <summary>The method that goes on with the list when a popup has closed.</summary>
    protected abstract string Next { get; }

    /// <summary>What happens at most once between two spins.</summary>
    protected abstract HashSet<string> Done { get; }

    /// <summary>The step that has begun and not yet ended.</summary>
    public string? UnderWay { get; private set; }

    protected Step[] QuestNews =>
    [
        new("QuestBonus_2", () => Player.QuestInfo_Bonus_2 != 0, () => Open(QuestBonus_2)),
        new("QuestBonus_MegaWin", () => Player.QuestInfo_Bonus_MegaWin != 0, () => Open(QuestBonus_MegaWin)),
        new("QuestBonus_MathUpWin", () => Player is { QuestInfo_Status_MathUpWin: "2", QuestInfo_Bonus_MathUpWin: not 0 }, () => Open(QuestBonus_MathUpWin)),
        new("QuestBonus_FreeSpinWin", () => Player is { QuestInfo_Status_FreeSpinWin: "2", QuestInfo_Bonus_FreeSpinWin: not 0 },
            () => Open(QuestBonus_FreeSpinWin)),
        new("QuestBonus_Battle", () => Player is { QuestInfo_Status_Battle: not null, QuestInfo_Bonus_Battle: not 0 }, () => Open(QuestBonus_Battle)),
    ];

    protected Step BadgeNews => new("BadgeGet", () => Player.BadgesBonusList.Count > 0, () => Open(BadgeGet));

    protected Step TournamentNews => new("EndHasBonus", () => Race.V_HasRankBonus, () => Open(EndHasBonus, "1"));

    protected Step CollectionNews => new("CheckCollectMis", () => Slots.V_IfDropCollect,
        () => Slots.TakeDropCollect() && Open(AddCollectMis, end: nameof(CheckCollectMisEnd)));

    /// <summary>The goal and the tasks of the day.</summary>
    protected Step[] DayNews =>
    [
        new("DailyBarPrize", () => Slots.V_DailyBarBonusAll != 0, () => Open(DailyBarBonus)),
        new("DailyTasks", () => Settings.pop == "true", () => OpenOnce(ref Settings.pop, DailyTasks, "fromSpinTrigger")),
        new("FinshDailyTaskMini", () => true, () => Signal(FinshDailyTaskMini), IsShort: true),
    ];

    /// <summary>Tokens of the events, and the boards that they lead to.</summary>
    protected Step[] EventNews =>
    [
        .. Notice(RazizIveze_GetDice, () => Settings.getNewDiceCount, () => Settings.getNewDiceCount = false,
            GlobalDB.RazizIveze_GetDice_Notify, sounds: false),
        new("RazizIveze_Map", () => Global.willEnterRazizIvezeMap && !IsTotalFirst,
            () => Take(ref Global.willEnterRazizIvezeMap) && OpenBoard(RazizIveze_Map, Global.razizIvezeEnterType)),
        .. Notice(VezazevOdevi_GetDice, () => Settings.vezazevOdeviData.getNewDiceCount, () => Settings.vezazevOdeviData.getNewDiceCount = false,
            GlobalDB.VezazevOdevi_GetDice_Notify),
        new("VezazevOdevi", () => Global.willEnterVezazevOdevi && !IsTotalFirst,
            () => Take(ref Global.willEnterVezazevOdevi) && OpenBoard(VezazevOdevi, Global.vezazevOdeviEnterType)),
        .. Notice(ThanksgivingDay_GetPicks, () => Settings.thanksgivingData.getNewCount, () => Settings.thanksgivingData.getNewCount = false,
            GlobalDB.ThanksgivingDay_GetDice_Notify),
        new("ThanksgivingDay", () => Global.willEnterThanksgivingDay && !IsTotalFirst,
            () => Take(ref Global.willEnterThanksgivingDay) && OpenBoard(ThanksgivingDay, Global.thanksgivingDayEnterType)),
    ];

    /// <summary>After a board a configurable machine begins a new visit, so the total of its free spins has to come before.</summary>
    static bool IsTotalFirst => FunctionUtil.IsNewFramework() && Slots.V_FirstEndFreeSpin;

    protected Step LevelNews => new("LevelUp", () => Player.m_IsLvUped, () => Take(ref Player.m_IsLvUped) && OpenLevelUp());

    /// <summary>What VIP level and level have brought.</summary>
    protected Step[] LevelGifts =>
    [
        new("VipLvUp", () => Vip.HasNewLevel, () => Open(VipShowInfo, "1")),
        Once("SpecialLvBonus", () => Player.V_LevelspecialLvBonus != "0", () => Open(SpecialLvBonus, "LevelUp")),
        new("UpdatePlayerTargetProgess", () => Done.Contains("SpecialLvBonus"), () => Signal(UpdatePlayerTargetProgess, "checkRest"), IsShort: true),
        new("TournamentsOpen", () => Player.V_LeveltournamenOpen == "true",
            () => OpenOnce(ref Player.V_LeveltournamenOpen, SpecialLvBonus, "Tournaments")),
        new("TasksOpen", () => Player.V_LeveltaskOpen == "true", () => OpenOnce(ref Player.V_LeveltaskOpen, SpecialLvBonus, "Tasks")),
    ];

    protected Step AlbumNews => new("AmazingCards_Unlock", () => Player.AmazingCardUnLock == "true", () =>
    {
        Player.AmazingCardUnLockCard = true;
        return OpenOnce(ref Player.AmazingCardUnLock, AmazingCards_Unlock);
    });

    /// <summary>A present, and then what asks the player to buy or to watch something.</summary>
    protected Step[] Offers =>
    [
        Once("SurprisedProp", () => Boosters.surprisedProp != null, () => Open(SurprisedProp)),
        Once("SpecailMall", () => m_isEntering || Shop.specialmall is { pop: 1 },
            () => !Take(ref m_isEntering) && Take(ref Shop.specialmall!.pop) == 1 && Open(SpecailMall)),
        Once("PremiumPop", () => Shop.premiumActivity != null, () => Open(PremiumPop)),
        new("SpinReward", () => Phone.spinReward && DB.m_SDKCtrl.IfHaswRewardedVideo(), () => Take(ref Phone.spinReward) && Open(BackToLobbyAd, "spinreward")),
    ];

    /// <summary>The wheel that multiplies what was just won can be bought.</summary>
    protected Step WheelOffer => new("SpinTurntable2", () => IsWheelOffered("win", "respin"), () => OpenOfferedWheel(Next));

    /// <summary>A pack of cards, from which the player may go on to the album.</summary>
    protected Step CardNews => new("AmazingCards_CardBox",
        () => !Shop.HasPayAmazingCards && !Global.IsInAutoSpinState && Player.AmazingCards_CardBox_card.Count > 0, OpenCardBox);

    /// <summary>What waits for the end of the whole round, with its free spins and games: the trip's stage is done, which leads out of the machine.</summary>
    /// <param name="end">Called when a popup has closed.</param>
    protected Step[] RoundNews(string end) =>
    [
        new("TopFreeSpins", Slots.TakeTopFreeSpin, () => Signal(AddRank, "3"), IsShort: true),
        new("VuderEzar_TaskOver",
            () => Settings.VuderEzar_receive != 0 && Phone.spinId == "5" && World.Find<ShowFreeSpin_pre>("FreeSpinNum") is { m_isPanelShow3: false },
            () => Take(ref Settings.VuderEzar_receive) != 0 && Open(VuderEzar_TaskOver, end: end)),
    ];

    /// <summary>Checks that the lobby shares.</summary>
    protected Step Flow(Func<Node?, string, bool> check) => new("GameFlow", () => true, () => check(Node, Next), IsShort: true);

    /// <summary>Begins the first step that is due and takes time; false when there is none.</summary>
    protected bool StartNext(Step[] steps)
    {
        foreach (Step step in steps)
        {
            UnderWay = step.Name;        // before it begins, as it may be a list itself
            if (step.Begins())
            {
                Log.Info("after the spin: " + step.Name);
                return true;
            }
        }
        UnderWay = null;
        return false;
    }

    /// <summary>A step that is taken once for each spin.</summary>
    protected Step Once(string name, Func<bool> isDue, Func<bool> start, bool isShort = false) =>
        new(name, () => !Done.Contains(name) && isDue(), () => Done.Add(name) && start(), isShort);

    /// <summary>Opens a popup whose close goes on with the list; false when there is none.</summary>
    /// <param name="end">Called instead.</param>
    protected bool Open(EM_AlertStyle popup, string parameter = "", string? end = null) => Popups.F_ShowAlert(popup, parameter, Node, end ?? Next);

    protected bool OpenLater(EM_AlertStyle popup, float seconds, string parameter = "") =>
        Popups.F_WaitForShowAlert(popup, seconds, parameter, Node, Next);

    /// <summary>Opens a popup that a text of the server has asked for.</summary>
    bool OpenOnce(ref string wanted, EM_AlertStyle popup, string parameter = "")
    {
        wanted = "false";
        return Open(popup, parameter);
    }

    /// <summary>Sends an event that takes no time.</summary>
    protected static bool Signal(EM_GAMEEVENT eventId, string? parameter = null)
    {
        Send(eventId, parameter);
        return false;
    }

    protected static bool StopAutoSpin()
    {
        Send(StopAutoSpinOutSide);
        return true;
    }

    /// <summary>Tells of new dice or picks. A player who doesn't want to hear of them may skip what follows the spin.</summary>
    Step[] Notice(EM_AlertStyle popup, Func<bool> hasNews, Action forget, string setting, bool sounds = true)
    {
        return
        [
            Once(popup.ToString(), () => hasNews() && IsWanted(), () => Forget() && OpenLater(popup, 1.5f)),
            new(popup + " unwanted", () => hasNews() && !IsWanted(), () => !Forget(), IsShort: true),
        ];

        bool IsWanted() => !bool.TryParse(World.Settings.Text(setting), out bool wanted) || wanted;

        bool Forget()
        {
            forget();
            if (sounds)
                Audio.PlaySound("GetCollectMoveClip");
            return true;
        }
    }

    /// <summary>The board of an event, here or, as most have it, in a scene of its own.</summary>
    bool OpenBoard(EM_AlertStyle board, int enterType)
    {
        if (enterType == 0)
            return OpenLater(board, 1.5f, "fromSpinTrigger");
        Send(OpenBigAlert, board + "&fromSpinTrigger", "game");
        return true;
    }

    static bool WaitsForLevelUp => DB.IsMirethvaleReel || DB.IsBrassBellVersion_IOS;

    /// <summary>In most editions the list runs on behind this popup.</summary>
    bool OpenLevelUp()
    {
        if (Player.V_LevelspecialLvBonus != "0")
            return Signal(PlayerInfoChange);
        if (WaitsForLevelUp)
            return Open(PlayerLevelUpNew_ValeReel, end: nameof(CloseLvUp));
        Popups.F_ShowAlert(PlayerLevelUpNew, "", Node, nameof(CloseLvUp), maskBgAlpha: 0);
        return false;
    }

    public void CloseLvUp()
    {
        if (Player.V_LevelShop != null && Open(ShopNew2, "5", nameof(CloseLvUp)))
            return;
        if (Player.V_LvUpOpenMission != "" && DB.CheckCanAlertMissionUnLock)
            Popups.F_DirectShowAlert(UnLockNewMissionNew);
        if (WaitsForLevelUp)
            Node.Send(Next);
    }

    public void CheckCollectMisEnd() => Node.Send(Next);

    bool OpenCardBox()
    {
        string reason = Take(ref Player.AmazingCardUnLockCard) ? "for free"
            : Player.AmazingCards_CardBox_IsLvUp ? "from leveling up" : "from spinning";
        return Open(AmazingCards_CardBox, reason);
    }

    protected static bool IsWheelOffered(params ReadOnlySpan<string> types) =>
        Settings.SpinTurntable2_Active != "0" && types.Contains(Settings.SpinTurntable2_Type) && Slots.StartRewardTopCollectNum != 1;

    protected bool OpenOfferedWheel(string end)
    {
        if (Settings.SpinTurntable2_ShowType != 1)
            return Open(EM_AlertStyle.SpinTurntable2, end: end);
        Send(OpenBigAlert, "SpinTurntable2", "game");
        return true;
    }

    protected bool OpenRandomActivity(string? end = null)
    {
        Slots.RandomActivityOnce = false;
        StopAutoSpin();
        World.Find<GameConsole_pre>("GameConsole")?.ChangeBtnStateAfterPlayTable(false);
        Phone.waitPar = new() { ["type"] = Slots.M_RandomActivityType, ["from"] = 2 };
        Settings.StopRandomCallBack = false;
        return Open(RandomActiveInfoBox, end: end);
    }
}
