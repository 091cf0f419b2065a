namespace Game.Core;

/// <summary>Messages of the system to the player, by the code that the server or the game raises.</summary>
public enum EM_ErrType
{
    MaintainNetWork = 1001,
    MontyNotEnought = 20001,
    GameIsNotComp = 20002,
    GameIsPlayed = 20003,
    LevelUnlock = 20004,
    FacebookUnlock = 20005,
    VipUnlock = 20006,
    DownLoadResErr = 30001,
    FreeSpaceNotEnough = 30002,
    accountErr = 30003,
    BonusErr = 30004,
    LevelBetErr = 30005,
    HadGetReward = 50002,
    NetConnectAgain = 99994,
    BagBonus = 99995,
    FBUserLike = 99996,
    FBInitTimeOut = 99997,
    FBUserFirstLogin = 99998,
    NetConnectLost = 99999,
    FBInvite = 100000,
    StartGameBag = 100001,
    StartGameGcm = 100002,
}
