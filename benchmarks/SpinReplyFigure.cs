using System.Xml;
using Game.Core;
using Game.Data.Machines;
using Server;

namespace Benchmarks;

/// <summary>A full reply to a spin, read by everyone who reads it, and its XML parsed alone.</summary>
static class SpinReplyFigure
{
    public static double Measure()
    {
        Running.Begin("Popups");
        DBManager data = ViewBase.m_ControlMgr.m_DBMgr;
        data.m_SettingDB.V_NoviceTips = 1;

        var server = new GameServer(new() { Content = Running.Written });
        data.m_MissionDB.SlotsInfo_CallBack(server.Answer("getSlotDynamicInfo", []), null, false);
        data.m_slotsDB.m_NowMission = data.m_MissionDB.m_MissionDic.Values.First();
        data.InitSlots();
        SlotsMachineDB slots = data.m_slotsDB;
        string reply = Enumerable.Range(0, 100).Select(_ => Spin()).MaxBy(reply => reply.Length)!;
        return Clock.Compare(Read, Parse);

        string Spin() => server.Answer("spin",
        [
            new("sid", slots.m_NowMission.Id.ToString()),
            new("line", slots.V_SelectRuleNum.ToString()),
            new("bet", "10"),
        ]);

        void Read()
        {
            slots.m_IfSpinOnce = true;
            slots.RandResult_CallBack(reply, null);
        }

        void Parse() => new XmlDocument().LoadXml(reply);
    }
}
