using System.Numerics;

namespace Game.Lobby.Tiles;

/// <summary>The picture of the machine that is being entered, over the lobby.</summary>
public class Img_MissionIconNew_pre : MachinePicture
{
    [Unused("the pictures bring their frames")]
    public Node? Kuang, Kuang2, Kuang3;
    public MissionDB.MissionInfo? m_missionInfo;

    Node? effObj;

    protected override void OnCreate()
    {
        m_missionInfo = Machine;
        int shape = m_missionInfo?.IconType ?? 1;
        string kind = shape.ToString();
        Node? frame = shape == 2 ? Kuang3 : Kuang;
        string placeholder = "CommingSoon_" + kind;
        Vector2 size = shape == 2 ? new(254, 510) : new(254, 254);
        switch (Phone.IconType)
        {
            case "2" when Kuang != null && Kuang2 != null:
                (kind, frame, placeholder, size) = ("4", Kuang2, "CommingSoon_4", new(295, 421));
                Node.Scale = new(0.8f, 0.8f, 1);
                MissionIcon.Node.Position = new(0, 20, -50);
                Invoke(nameof(CreatEff), 1);
                break;
            case "5" when Kuang3 != null:
                (kind, frame, placeholder, size) = ("5", Kuang3, "CommingSoon_2", new(254, 510));
                MissionIcon.Node.Position = new(0, 0, -50);
                break;
        }
        bool plain = DB.IsMirethvaleReel;
        foreach (Node? other in new[] { Kuang, Kuang2, Kuang3 })
            other?.SetActive(other == frame && !plain);
        MissionIcon.Size = plain ? Vector2.One : size;
        RememberSize();
        if (m_missionInfo is null)
            return;
        MissionIcon.SpriteName = placeholder;
        ShowPlaceholder();
        SetPicPrefab($"{m_missionInfo.name}_{kind}", m_missionInfo);
        if (Global.showHighLimeBetView)
            Node.Y = 6.54f;
    }

    public void SetPicPrefab(string missionName, MissionDB.MissionInfo? record)
    {
        if (record is null)
            return;
        if (ShowBuiltIn(BuiltIn(record.name, $"{record.IconType}"), missionName, missionName))
            RestoreSize();
        else
            ShowListed(record);
    }

    public void SetPicPrefabXiao(string missionName, MissionDB.MissionInfo? record)
    {
        if (record is null)
            return;
        string name = record.name + "_1";
        if (ShowBuiltIn(BuiltIn(record.name, "1"), name, name))
            RestoreSize();
        else
            ShowStored(Stored(record.name, "1"), SmallAddress(record.IconUrl));
    }

    public void CreatEff()
    {
        if (m_missionInfo != null)
            effObj ??= MachineEffect.Create(m_missionInfo.name, Node);
    }
}
