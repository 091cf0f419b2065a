using Game.Commerce;

namespace Game.Quests.Timed;

/// <summary>One of the eight kinds of quest: where the player's record keeps it, and where its widget stands.</summary>
/// <param name="Name">Ends the names of its templates.</param>
/// <param name="Slot">0 or 1.</param>
/// <param name="Clear">Forgets it, as if the server had left it out.</param>
public sealed record Quest(string Name, int Slot, EM_GAMEEVENT News, Func<string> Resource, Func<long> LeftTime, Action Clear)
{
    public static readonly Quest EarlyAccess = new("1", 0, EM_GAMEEVENT.Quest_1InfoOver,
        () => Player.QuestInfo_Resource_1, () => Player.QuestInfo_LeftTime_1, () => Player.TakeEarlyAccess(default));

    public static readonly Quest Simple = new("2", 1, EM_GAMEEVENT.Quest_2InfoOver,
        () => Player.QuestInfo_Resource_2, () => Player.QuestInfo_LeftTime_2, () => Player.TakeSimpleQuest(default));

    public static readonly Quest VIP = new("VIP", 1, EM_GAMEEVENT.Quest_VIPInfoOver,
        () => Player.QuestInfo_Resource_VIP, () => Player.QuestInfo_LeftTime_VIP, () => Player.TakeDoubleVipPoints(default));

    public static readonly Quest CashBack = new("CashBack", 1, EM_GAMEEVENT.Quest_CashBackInfoOver,
        () => Player.QuestInfo_Resource_CashBack, () => Player.QuestInfo_LeftTime_CashBack, () => Player.TakeDoubleCashBack(default));

    public static readonly Quest FreeSpinWin = new("FreeSpinWin", 0, EM_GAMEEVENT.Quest_FreeSpinWinInfoOver,
        () => Player.QuestInfo_Resource_FreeSpinWin, () => Player.QuestInfo_LeftTime_FreeSpinWin, () => Player.ClearFreeSpinWin())
    {
        IsOver = () => Player.QuestInfo_Status_FreeSpinWin == "2",
    };

    /// <summary>Its time is told in milliseconds.</summary>
    public static readonly Quest MathUpWin = new("MathUpWin", 0, EM_GAMEEVENT.Quest_MathUpWinInfoOver,
        () => Player.QuestInfo_Resource_MathUpWin, () => Player.QuestInfo_LeftTime_MathUpWin / 1000, () => Player.TakeHighestWin(default))
    {
        IsOver = () => Player.QuestInfo_Status_MathUpWin == "2",
    };

    public static readonly Quest MegaWin = new("MegaWin", 0, EM_GAMEEVENT.Quest_MegaWinInfoOver,
        () => Player.QuestInfo_Resource_MegaWin, () => Player.QuestInfo_LeftTime_MegaWin, () => Player.TakeMegaWin(default));

    public static readonly Quest Battle = new("Battle", 0, EM_GAMEEVENT.Quest_BattleInfoOver,
        () => Player.QuestInfo_Resource_Battle, () => Player.QuestInfo_LeftTime_Battle, () => Player.TakeBattle(default));

    public static readonly Quest[] All = [EarlyAccess, Simple, VIP, CashBack, FreeSpinWin, MathUpWin, MegaWin, Battle];

    /// <summary>The quest is over and only its reward waits, so it gets no widget.</summary>
    public Func<bool> IsOver { get; private init; } = () => false;

    public ServerPicture Picture => new("quest/", Resource());

    /// <summary>Null until it has been downloaded.</summary>
    public Texture? LoadPicture() => Files.F_LoadImgFromResFile(Picture.Name);

    /// <summary>The machine that early access opens. The lobby lists it apart; a quest that has begun in a machine isn't there yet.</summary>
    public static MissionDB.MissionInfo? EarlyMachine =>
        Missions.m_MissionDic4.Values.LastOrDefault(machine => machine.Id.ToString() == Player.QuestInfo_LevelId_1)
        ?? (int.TryParse(Player.QuestInfo_LevelId_1, out int id) && id > 0 ? Missions.F_GetChapterInfoById(id) : null);
}
