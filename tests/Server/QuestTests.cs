using System.Xml.Linq;
using Server;

namespace Tests.Server;

public sealed class QuestTests : IDisposable
{
    static readonly string[] s_kinds = ["simpleQuest", "megawinQuest", "vsBattle", "doubleVipPoints", "doubleCashBack"];

    readonly string m_folder = Directory.CreateTempSubdirectory("quests-").FullName;
    readonly GameServer m_server;
    DateTime m_now = new(2026, 7, 1, 18, 0, 0);

    public QuestTests()
    {
        m_server = new(new() { Packages = m_folder, Clock = () => m_now });
        Directory.CreateDirectory(Path.Combine(m_folder, "quest"));
    }

    public void Dispose() => Directory.Delete(m_folder, recursive: true);

    void Draw(params string[] pictures)
    {
        foreach (string picture in pictures)
            File.WriteAllText(Path.Combine(m_folder, "quest", picture + ".png"), "");
    }

    XElement Ask(string action, string team = "") =>
        XElement.Parse(m_server.Answer(action, [new("teamId", team), new("uuid", "device"), new("id", "0")]));

    IEnumerable<string> Quests() => Ask("getSlotDynamicInfo").Elements().Select(element => element.Name.LocalName).Where(s_kinds.Contains);

    [Fact]
    public void OnlyQuestsWithAPictureRunAndEachDayHasOthers()
    {
        Assert.Empty(Quests());
        Draw("spins", "megawins", "battle", "doublevip", "doublecashback");

        var seen = new HashSet<string>();
        for (int day = 0; day < 6; day++, m_now = m_now.AddDays(1))
        {
            string[] quests = [.. Quests()];
            Assert.Equal(2, quests.Length);
            seen.UnionWith(quests);
        }
        Assert.Equal(s_kinds.Order(), seen.Order());
    }

    [Fact]
    public void ABattleRewardsBothSidesTheDayAfterOnce()
    {
        Draw("battle");
        while (!Quests().Contains("vsBattle"))
            m_now = m_now.AddDays(1);
        Assert.Null(Ask("getSlotDynamicInfo").Element("vsBattle")!.Attribute("status"));
        Assert.Equal("1", Ask("chooseVsTeam", "1").Element("vsBattle")!.Attribute("team")!.Value);
        Assert.Equal("1", Ask("chooseVsTeam", "0").Element("vsBattle")!.Attribute("team")!.Value);

        m_now = m_now.AddDays(1);
        long reward = (long)Ask("getSlotDynamicInfo").Element("vsBattle")!.Attribute("bonus")!;
        long before = m_server.Players.Single().Account.Coins;
        Ask("getVBBonus");
        Ask("getVBBonus");
        Assert.Equal(before + reward, m_server.Players.Single().Account.Coins);
        Assert.True(reward > 0);
    }
}
