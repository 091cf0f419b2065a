using Game.Lobby.Tiles;

namespace Game.Events.Trip;

/// <summary>A stage on the trip's map: locked, open or done.</summary>
public class MissionBox_Trip_pre : ViewBase
{
    public const int Locked = 0, Open = 1;
    const int LastStage = 6;

    public Label kuang = null!, tipsLabel = null!;
    public StagePicture MissionIcon = null!;
    public Node Lock = null!, Hei = null!, buttom = null!, Done = null!;

    /// <summary>The button that tells what the stage pays, and what shines in its place at the last one.</summary>
    public Node Money = null!, Eff = null!;
    public Bubble Tips = null!;

    public MissionDB.MissionInfo m_missionInfo = null!;

    VuderEzar_pre father = null!;
    int index;

    public void InitMissionTrip(VuderEzar_pre father, int index, MissionDB.MissionInfo m_missionInfo, int status)
    {
        (this.father, this.index, this.m_missionInfo) = (father, index, m_missionInfo);
        bool pays = long.TryParse(Settings.VuderEzar_levelCoin.ElementAtOrDefault(index), out long coins);
        (kuang.Text, tipsLabel.Text) = ($"{index + 1}", $"${coins:n0}");
        Eff.SetActive(index == LastStage);
        Money.SetActive(pays && index != LastStage && status is (Locked or Open));
        Lock.SetActive(status == Locked);
        Hei.SetActive(status == Locked && index != LastStage);
        buttom.SetActive(status == Open);
        Done.SetActive(status is not (Locked or Open));
        MissionIcon.Show(m_missionInfo);
    }

    public void OnClickMoney() => Tips.Show();

    public void OnClickMission()
    {
        if (Machine?.name != m_missionInfo.name && !father.CheckChose(index))
            this.F_EnterMission(m_missionInfo, 0.2f, sceneParameter: TripPopup.EntryTag);
    }
}
