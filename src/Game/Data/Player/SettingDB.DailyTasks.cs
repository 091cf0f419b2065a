using System.Xml;

namespace Game.Data.Player;

public partial class SettingDB
{
    public class DailyTasks
    {
        public int indexTask;
        public string iconTask = "", contentTask = "";
        public long targetTask, finishTask, bonusTask;
        public string isFinishTask = "false", isCollectTask = "false", pop = "false", type = "0", status = "-1";
        public long completeProgess;
        public int point;
    }

    public SortedDictionary<int, DailyTasks> DailyTasksDic = [];
    public string IsAd = "0", Advertiser = "";
    public int LeftAllTasks;
    public long BonusAllTasks, LeftTimeAllTasks;
    public string IsCollectAllTasks = "false";

    /// <summary>"true" asks the chain after a spin to open the task window once.</summary>
    public string pop = "false";

    public string TaskReset = "false";

    /// <summary>The point bar of the newer task window and its two reward boxes.</summary>
    public int nowPoint, totalPoint = 1, today;
    public int boxOneStatus = 1, boxTwoStatus = 1;
    public long boxOneBonus, boxTwoBonus;

    /// <summary>Coins promised for rating the app.</summary>
    public long V_RateCoinsMission;

    public void F_InfoDailyTasks(RequestCallbackStringTable callBack) { }

    public void F_GetDailyTaskMissionRewordInfo(int index, RequestCallbackStringTable callBack) { }

    public void F_GetDailyTasks(int index) { }

    public void DailyTasks_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void DailyTasks_CallBack1(string xml, XmlDocument? tmpXmlDoc) { }

    public void DailyTasks_CallBack2(string xml, XmlDocument? tmpXmlDoc) { }
}
