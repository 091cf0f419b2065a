using Game.Classic.PostSpin;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels.Results;
using Game.MiniGames;
using static Game.Core.EM_AlertStyle;
using static Game.Core.EM_GAMEEVENT;
using static Game.Framework.Engine.PlayTypeImplement;

namespace Game.Framework.Engine.Bridge;

/// <summary>Here: the last stage, with games and wheels, news and offers, the end and the start of free spins.</summary>
public partial class NewSlotBridgeCtrl
{
    /// <summary>The trip's tasks have been shown in this visit.</summary>
    bool HasShowVuderEzar;

    /// <summary>The special shop isn't offered when the machine is entered.</summary>
    bool _firstCheckSpecialShop = true;

    Step[] NewsSteps =>
    [
        Once("Jackpot", Ctrl.CheckJackPot, PlayJackpot),
        new("VuvaZizidTurntable", () => View.HasTurn(AfterSpin.Wheel) && Result?.Play<PlayType212Parse>() != null,
            () => View.TakeTurn(AfterSpin.Wheel) is { } seconds && OpenLater(VuvaZizidTurntable, seconds)),
        new("ZeduzEraduTurntable", () => Has(PlayType_ZeduzEradu_Normal) && Result?.Play<PlayType192Parse>() is { NeedPlayWheel: true },
            () => OpenLater(ZeduzEraduTurntable, 2)),
        new("ZezorIvidirerTurntable", () => Has(PlayType_zezorividirer_collectwildpos) && View.HasTurn(AfterSpin.Wheel),
            () => View.TakeTurn(AfterSpin.Wheel) != null && StopAutoSpin() && Open(ZezorIvidirerTurntable)),
        Once("MiniGame", () => Slots.SlotFrameworkMiniGame != "ZezorIvidirerMiniGame" && MiniGameMamager.Instance.SimpleCheckNeedPlayMiniGame(), OpenMiniGame),
        new("Respin_End", Respins.SimpleCheckRespinTotalShow, () => Respins.CheckRespinTotalShow() && OpenLater(RavudureVoruve_Respin_End, 1.8f)),
        new("SpinTurntable", () => Settings.SpinTurntable_base != "0", () => Open(SpinTurntable)),

        // quests and events
        new("QuestBonus_2", () => Player.QuestInfo_Bonus_2 != 0, () => Open(QuestBonus_2)),
        new("QuestBonus_MegaWin", () => Player.QuestInfo_Bonus_MegaWin != 0, () => Open(QuestBonus_MegaWin)),
        new("QuestBonus_MathUpWin", () => Player is { QuestInfo_Status_MathUpWin: "2", QuestInfo_Bonus_MathUpWin: not 0 }, () => Open(QuestBonus_MathUpWin)),
        new("QuestBonus_FreeSpinWin", () => Player is { QuestInfo_Status_FreeSpinWin: "2", QuestInfo_Bonus_FreeSpinWin: not 0 },
            () => Open(QuestBonus_FreeSpinWin)),
        new("QuestBonus_Battle", () => Player is { QuestInfo_Status_Battle: not null, QuestInfo_Bonus_Battle: not 0 }, () => Open(QuestBonus_Battle)),
        new("BadgeGet", () => Player.BadgesBonusList.Count > 0, () => Open(BadgeGet)),
        new("GoToRate", () => Settings.V_RateCoins != 0 && Phone.m_GooglePlayAdd != "" && Slots.V_AutoSpinNum < 1, () => Open(GoToRate)),
        new("DailyBarPrize", () => Slots.V_DailyBarBonusAll != 0, () => Open(DailyBarBonus)),
        new("DailyTasks", SimpleCheckDailyBarBonus, () => OpenOnce(ref Settings.pop, DailyTasks, "fromSpinTrigger")),
        new("FinshDailyTaskMini", () => true, () => Signal(FinshDailyTaskMini), IsShort: true),
        .. Notice(RazizIveze_GetDice, () => Settings.getNewDiceCount, () => Settings.getNewDiceCount = false,
            GlobalDB.RazizIveze_GetDice_Notify, sounds: false),
        new("RazizIveze_Map", () => Global.willEnterRazizIvezeMap,
            () => Take(ref Global.willEnterRazizIvezeMap) && OpenBoard(RazizIveze_Map, Global.razizIvezeEnterType)),
        .. Notice(VezazevOdevi_GetDice, () => Settings.vezazevOdeviData.getNewDiceCount, () => Settings.vezazevOdeviData.getNewDiceCount = false,
            GlobalDB.VezazevOdevi_GetDice_Notify),
        new("VezazevOdevi", () => Global.willEnterVezazevOdevi,
            () => Take(ref Global.willEnterVezazevOdevi) && OpenBoard(VezazevOdevi, Global.vezazevOdeviEnterType)),
        .. Notice(ThanksgivingDay_GetPicks, () => Settings.thanksgivingData.getNewCount, () => Settings.thanksgivingData.getNewCount = false,
            GlobalDB.ThanksgivingDay_GetDice_Notify),
        new("ThanksgivingDay", () => Global.willEnterThanksgivingDay,
            () => Take(ref Global.willEnterThanksgivingDay) && OpenBoard(ThanksgivingDay, Global.thanksgivingDayEnterType)),

        // the player
        new("LevelUp", () => Player.m_IsLvUped, () => Take(ref Player.m_IsLvUped) && OpenLevelUp()),
        new("VipLvUp", () => Vip.V_VipInfo.VipLvUp, () => Open(VipShowInfo, "1")),
        new("SpecialLvBonus", () => Player.V_LevelspecialLvBonus != "0", () => Open(SpecialLvBonus, "LevelUp") && (m_once.Add("SpecialLvBonus") || true)),
        new("UpdatePlayerTargetProgess", () => m_once.Contains("SpecialLvBonus"), () => Signal(UpdatePlayerTargetProgess, "checkRest"), IsShort: true),
        new("TournamentsOpen", () => Player.V_LeveltournamenOpen == "true",
            () => OpenOnce(ref Player.V_LeveltournamenOpen, SpecialLvBonus, "Tournaments")),
        new("TasksOpen", () => Player.V_LeveltaskOpen == "true", () => OpenOnce(ref Player.V_LeveltaskOpen, SpecialLvBonus, "Tasks")),
        new("EndHasBonus", () => Race is { V_HasRankBonus: true, V_GetRaceEndInfo: not null }, () => Open(EndHasBonus, "1")),
        new("RandomActivity", () => Slots.M_RandomActivityType != "" && Slots.RandomActivityOnce, OpenRandomActivity),

        // free spins and respins
        new("EnterState", () => FreeSpins.IsEnterFreespin || Respins.IsEnterRespin, () => Signal(BackHomeClickState, "false"), IsShort: true),
        new("DirarEzaziMiniGame", () => Has(PlayType_DirarEzazi_flychangeicon) && Result?.Play<PlayType176Parse>() is { pickNum: not 0 },
            () => OpenLater(DirarEzaziMiniGame, 2)),
        new("FreeSpinEnd", () => Slots.V_FirstEndFreeSpin, OpenFreeSpinEnd),
        new("FreeSpinStart", HasFreeSpinStartStatic, OpenFreeSpinStart),
        new("AmazingCards_Unlock", () => Player.AmazingCardUnLock == "true", OpenCardsUnlock),
        new("RespinTrigger",
            () => Respins is { IsEnterRespin: true, ShowAlertWhenTriggerRespin: true, RespinAlertHadShow: false } && Has(PlayType_ZoredovOdir2_Normal),
            OpenRespinTrigger),
        new("FreespinRespinSelect", () => Result?.Play<PlayType158Parse>() is { freespinTime: >= 1, respinTime: >= 1 },
            () => Open(DoroviVirovod2_FreespinRespinSelect, end: "")),
        Turn(AfterSpin.ClickToCollect),
        new("RespinPressStart", () => Respins is { IsEnterRespin: true, ShowAlertPressStartRespin: true, RespinPressStartHadShow: false } && PressStart != null,
            OpenPressStart),

        // offers
        Once("SurprisedProp", () => Boosters.surprisedProp != null, () => Open(SurprisedProp)),
        Once("SpecailMall", () => !_firstCheckSpecialShop && Shop.specialmall is { pop: 1 }, () => Take(ref Shop.specialmall!.pop) == 1 && Open(SpecailMall)),
        new("FirstVisit", () => _firstCheckSpecialShop, () => _firstCheckSpecialShop = false, IsShort: true),
        Once("PremiumPop", () => Shop.premiumActivity != null, () => Open(PremiumPop)),
        new("SpinReward", () => Phone.spinReward && DB.m_SDKCtrl.IfHaswRewardedVideo(), () => Take(ref Phone.spinReward) && Open(BackToLobbyAd, "spinreward")),
        new("CheckGameFlow3", () => true, () => DB.m_GameFlow.CheckGameFlow3(Node, Again), IsShort: true),
        new("SpinTurntable2", () => IsWheelOffered("win", "respin"), () => OpenOfferedWheel(Again)),
        new("AmazingCards_CardBox", () => !Shop.HasPayAmazingCards && Player.AmazingCards_CardBox_card.Count > 0, OpenCardBox),
        new("VuderEzar_TaskOver", () => Settings.VuderEzar_receive != 0 && Phone.spinId == "5" && ShowFreeSpin.OrNull() is { m_isPanelShow3: false },
            () => Take(ref Settings.VuderEzar_receive) != 0 && Open(VuderEzar_TaskOver)),
        new("PlayTypes3", () => View.IsNeedHandlerInBridgeFlow_EventType_Three, () => Run(View.HandlerInBridgeFlow_EventType_Three), IsShort: true),
    ];

    /// <summary>Opens the machine's game; null when it has none here.</summary>
    Func<bool>? MiniGame => Slots.SlotFrameworkMiniGame switch
    {
        "GloriousMiniGame" => () => OpenPickGame(PlayType.Type_147_RidureZizod),
        "GloriousMiniGame2" => () => OpenPickGame(PlayType.Type_203_RidureZizod),
        "ZorovevMiniGame" => () => StopAutoSpin() && OpenLater(ZorovevTurntable, 1.8f),
        "ZazozizazuMiniGame" => () => StopAutoSpin() && OpenLater(ZazozizazuTurntable, 1.8f),
        "rizozozevovoMiniGame" => () => OpenLater(rizozozevovoMiniGame, 1.8f),
        _ when Machine.name.Equals("ruzedevezav", StringComparison.OrdinalIgnoreCase) => () => Open(goldenjackpotMiniGameNew),
        "goldenjackpotMiniGame" => () => Open(goldenjackpotMiniGame),
        "zadizedovoMiniGame" => () => Open(zadizedovoMiniGame),
        _ => null,
    };

    /// <summary>A game that can't be opened counts as played, or the next spin would wait for it.</summary>
    bool OpenMiniGame()
    {
        if (!MiniGameMamager.Instance.CheckNeedPlayMiniGame())
            return false;
        if (MiniGame?.Invoke() == true)
            return true;
        MiniGameMamager.Instance.MiniGamePlayEnd();
        return false;
    }

    /// <summary>The game gets what the play type was told, without the cells that are of no use to it.</summary>
    bool OpenPickGame(PlayType playType)
    {
        List<string> told = [.. (Result?.GetPlayByType(playType)?.content ?? "").Split('_')];
        if (told.Count > 3)
            told.RemoveAt(3);
        Machine.GloriousPlayMiniGameAll = [.. told];
        return OpenLater(GloriousPlayMiniGame, 1.8f, "type2");
    }

    bool OpenBoxCollect() =>
        View.TakeTurn(AfterSpin.BoxCollect) != null
        && Open(ZezorIvidirerMiniGame, MiniGameMamager.Instance.CheckNeedPlayMiniGame() ? "startMiniGame" : "newBox");

    EM_AlertStyle? PressStart => Has(PlayType_ZoredovOdir2_Respin) ? ZoredovOdir2_RespinPressStart
        : Has(PlayType_RiduvovIzuzede2_Respin) ? RiduvovIzuzede2_RespinPressStart
        : Has(PlayType_DoroviVirovod_Respin) && NewSlotCtrl.CheckTextureExist("pressStart") ? VivodOrid_RespinPressStart
        : null;

    static bool SimpleCheckDailyBarBonus() => Settings.pop == "true";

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
            return Open(board, "fromSpinTrigger");
        Send(OpenBigAlert, board + "&fromSpinTrigger", "game");
        return true;
    }

    bool OpenRandomActivity()
    {
        Slots.RandomActivityOnce = false;
        StopAutoSpin();
        MyGameConsole.OrNull()?.ChangeBtnStateAfterPlayTable(false);
        Phone.waitPar = new() { ["type"] = Slots.M_RandomActivityType, ["from"] = 2 };
        Settings.StopRandomCallBack = false;
        return Open(RandomActiveInfoBox);
    }

    static bool WaitsForLevelUp => DB.IsMirethvaleReel || DB.IsBrassBellVersion_IOS;

    /// <summary>In most editions the chain runs on behind this popup.</summary>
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
            CloseAlertAndCheckNext();
    }

    bool OpenTripTasks()
    {
        HasShowVuderEzar = true;
        return Open(VuderEzar_task);
    }

    bool OpenRespinTrigger()
    {
        Respins.RespinAlertHadShow = true;
        return Open(ZoredovOdir2_RespinTrigger);
    }

    bool OpenPressStart()
    {
        Respins.RespinPressStartHadShow = true;
        return Open(PressStart!.Value, end: PressStart == ZoredovOdir2_RespinPressStart ? Again : "");
    }

    /// <summary>Opens a popup that a text of the server has asked for.</summary>
    bool OpenOnce(ref string wanted, EM_AlertStyle popup, string parameter = "")
    {
        wanted = "false";
        return Open(popup, parameter);
    }

    bool OpenCardsUnlock()
    {
        Player.AmazingCardUnLockCard = true;
        Player.AmazingCardUnLock = "false";
        return Open(AmazingCards_Unlock);
    }

    bool OpenCardBox()
    {
        string reason = Take(ref Player.AmazingCardUnLockCard) ? "for free"
            : Player.AmazingCards_CardBox_IsLvUp ? "from leveling up" : "from spinning";
        return Open(AmazingCards_CardBox, reason);
    }

    /// <summary>The wheel that multiplies what was just won can be bought.</summary>
    static bool IsWheelOffered(params ReadOnlySpan<string> types) =>
        Settings.SpinTurntable2_Active != "0" && types.Contains(Settings.SpinTurntable2_Type) && Slots.StartRewardTopCollectNum != 1;

    bool OpenOfferedWheel(string end)
    {
        if (Settings.SpinTurntable2_ShowType != 1)
            return Open(EM_AlertStyle.SpinTurntable2, end: end);
        Send(OpenBigAlert, "SpinTurntable2", "game");
        return true;
    }

    static bool StopAutoSpin()
    {
        Send(StopAutoSpinOutSide);
        return true;
    }

    /// <summary>Sends an event that takes no time.</summary>
    static bool Signal(EM_GAMEEVENT eventId, string? parameter = null)
    {
        Send(eventId, parameter);
        return false;
    }
}
