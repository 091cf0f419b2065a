namespace Game.Core;

public partial class DBManager
{
    /// <summary>The numbers that differ in anything.</summary>
    public static readonly string[] Editions =
        ["101", "200", "300", "301", "302", "400", "401", "500", "900", "1000", "1001", "2000", "3000", "4000", "4001", "5000", "8000"];

    public string GameId => F_GetStrById(50000);

    public int GameId_enum => int.Parse(GameId);

    public string GameName => F_GetStrById(50001);

    public string Platform() => F_GetStrById(50013);

    public float ServerVersion() => float.Parse(F_GetStrById(50009));

    public bool LogState => bool.TryParse(F_GetStrById(99998), out bool on) && on;

    public bool IsMirethvaleReel => GameId_enum is 900;

    public bool IsCommonVersion => GameId_enum is 200 or 400 or 401 or 2000 or 3000 or 4000 or 4001 or 5000 or 8000;

    public bool IsBrassBellVersion => GameId_enum is 300 or 301 or 302;

    public bool IsBrassBellVersion_IOS => GameId_enum is 302;

    public bool IsCoralCrownVersion => GameId_enum is 1000 or 1001;

    public bool IsNewTask => GameId_enum is 301 or 401 or 500 or 900 or 1001
        || GameName is "Coral Crown Reels" or "Amber Dusk Reels" or "Gilded Harbor Hall" or "Frost Lantern Reel";

    public bool IsInGameScene_H => World.SceneName.Contains("Game");

    public bool IsInGameScene_V => IsInGameScene_H && World.SceneName.Contains("-s");

    public bool IsInGameScene => IsInGameScene_H || IsInGameScene_V;

    public bool IsInHallScene => World.SceneName.Contains("Scence");

    public bool CheckCanAlertMissionUnLock => globalDB.sceneTabShowType == SceneTabShowType.Featur;

    /// <summary>The cocktail bonus can be collected.</summary>
    public bool IsCanTapJWJ => m_LvDB.JWJ_Bonus != 0 && m_LvDB.JWJ_leftTime < 1;

    /// <summary>The machine was entered from the trip event.</summary>
    public bool IsInVuderEzarModel => Phone.spinId != "";
}
