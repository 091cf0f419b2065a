using Game.Lobby.Tiles;

namespace Game.Social.Gifts;

/// <summary>Play a machine.</summary>
public class PlayFriendInfo_pre : TimedOfferRow
{
    public Img_MissionIcon_pre MissionIconScp = null!;

    public void BagInfo(string? machine, string? title, string? time, GiftSystem_pre window)
    {
        (father, Title.Text) = (window, title + ":");
        CountDown(time);
        MissionIconScp.SetPicPrefabXiao(machine + "_1", Missions.F_GetChapterInfoByName(machine ?? ""));
    }

    public override void OnClickButton() => father.OnClickPlay();
}
