using System.Xml;
using Game.Net;

namespace Game.Data.Players;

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

    /// <summary>The server's day: what is shown once a day goes by it.</summary>
    public string Date = "";

    /// <summary>The point bar of the newer task window and its two reward boxes.</summary>
    public int nowPoint, totalPoint = 1, today;
    public int boxOneStatus = 1, boxTwoStatus = 1;
    public long boxOneBonus, boxTwoBonus;

    /// <summary>Coins promised for rating the app.</summary>
    public long V_RateCoinsMission;

    /// <summary>A task's reward or the bonus for all of them is still to be had.</summary>
    public bool HasUnpaidTasks => IsCollectAllTasks == "false" || DailyTasksDic.Values.Any(task => task.isCollectTask == "false");

    public void F_InfoDailyTasks(RequestCallbackStringTable callBack) => Post("taskList", callBack);

    /// <param name="index">A task, or -1 and -2 for the boxes of the point bar.</param>
    public void F_GetDailyTaskMissionRewordInfo(int index, RequestCallbackStringTable callBack) =>
        Post("taskAward", callBack, ("index", index));

    /// <param name="index">A task, or 100 for the bonus of all tasks.</param>
    /// <param name="failed">Called when nothing has been paid.</param>
    public void F_GetDailyTasks(int index, Action? failed = null)
    {
        long coins = DailyTasksDic.GetValueOrDefault(index)?.bonusTask ?? BonusAllTasks;
        Post("collectTaskBonus", (xml, document) =>
        {
            if (xml != Reply.Failed)
            {
                GainCoins(coins);
                Hub.LogGain(CoinSource.DailyTasks, coins);
            }
            else
            {
                TellIfLost();
                failed?.Invoke();
            }
            DailyTasks_CallBack(xml, document);
            Send(EM_GAMEEVENT.RefreshGameTask);
        }, ("index", index));
    }

    public void DailyTasks_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (DB.IsNewTask || Phone.ScenceType == "2")
            DailyTasks_CallBack2(xml, tmpXmlDoc);
        else
            DailyTasks_CallBack1(xml, tmpXmlDoc);
    }

    /// <summary>The older task window.</summary>
    public void DailyTasks_CallBack1(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        Reply list = root["dailyTasks"];
        TakeTaskList(list);
        if (list.Exists)
            LeftAllTasks = list.Int("left");
        TakeTasks(root.All("dailyTasks/task"));
    }

    /// <summary>The newer window, which has a point bar with two boxes.</summary>
    public void DailyTasks_CallBack2(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        Reply list = root["todayTasks"];
        TakeTaskList(list);
        if (list.Exists)
        {
            boxOneBonus = list.Long("boxOneBonus");
            boxTwoBonus = list.Long("boxTwoBonus");
            boxOneStatus = list.Int("boxOneStatus");
            boxTwoStatus = list.Int("boxTwoStatus");
            today = list.Int("today");
            totalPoint = list.Int("totalPoint", totalPoint);
            nowPoint = list.Int("nowPoint");
        }
        LeftAllTasks = root.All("todayTasks/task").Where(task => task.Has("index")).DistinctBy(task => task.Int("index"))
            .Count(task => task.Text("status") is "-1" or "0");
        TakeTasks(root.All("todayTasks/task"));
    }

    void TakeTaskList(Reply list)
    {
        IsAd = list["video"].Text("isAd", "0");
        Advertiser = list["video"].Text("advertiser");
        if (!list.Exists)
            return;
        BonusAllTasks = list.Long("bonus");
        Date = list.Text("date", Date);
        IsCollectAllTasks = list.Text("isCollect", "false");
        LeftTimeAllTasks = list.Long("leftTime");
        pop = list.Text("pop", "false");
        TaskReset = list.Text("reset", "false");
    }

    /// <summary>A reply without tasks empties the list.</summary>
    void TakeTasks(IEnumerable<Reply> tasks)
    {
        DailyTasksDic.Clear();
        foreach (Reply task in tasks)
        {
            if (!task.Read("index", out int index))
                continue;
            if (DailyTasksDic.TryAdd(index, ReadTask(task)))
                V_RateCoinsMission = task.Long("rateBonus", V_RateCoinsMission);
            else
                Log.Error("收到重复的每日任务index:" + index);
        }
        World.Current.Find("DailyTaskTips")?.Send("ClickDailyTasks");
    }

    static DailyTasks ReadTask(Reply task) => new()
    {
        iconTask = task.Text("icon"),
        contentTask = task.Text("content"),
        targetTask = task.Long("target"),
        finishTask = task.Long("finish"),
        bonusTask = task.Long("bonus"),
        isFinishTask = task.Text("isFinish", "false"),
        isCollectTask = task.Text("isCollect", "false"),
        pop = task.Text("pop", "false"),
        type = task.Text("type", "0"),
        status = task.Text("status", "-1"),
        completeProgess = task.Long("complete"),
        point = task.Int("point"),
    };
}
