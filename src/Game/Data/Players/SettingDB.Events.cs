/*
 * Mirrors the timed lobby events. The trip and the dice board are read into fields here, while the
 * two token boards parse their replies in their own data objects. Trip and dice replies are
 * merged: an attribute that is missing generally leaves the earlier value, so a reply may bring
 * just a part. Where a reply names a download, the event's resources are requested from
 * ModulesResManager under a name built from its type.
 */
using System.Xml;
using Game.Resources;

namespace Game.Data.Players;

/// <summary>The timed lobby events: the trip, the dice board and the token boards.</summary>
public partial class SettingDB
{
    public class vuderEzar_task
    {
        public string index = "0", content = "", amount = "0", progress = "0";
    }

    public int VuderEzar_Type;
    public List<string> VuderEzar_loveNum = [], VuderEzar_hardBonus = [];
    /// <summary>
    /// Status by machine, in the server's order; 1 marks the machine where the trip waits.
    /// </summary>
    public OrderedDictionary<string, int> VuderEzar_levelStatus = [];
    public long VuderEzar_leftTime;

    /// <summary>Not 0 while a trip reward waits to be shown.</summary>
    public int VuderEzar_receive;

    public List<string> VuderEzar_levelLoveNum = [], VuderEzar_levelCoin = [];
    public long VuderEzar_finalBonus;
    public int VuderEzar_finalLoveNum;
    public List<vuderEzar_task> vuderEzar_taskList = [];

    public int razizIvezeType, razizIvezeOpenLv;

    /// <summary>0 while the dice board is closed.</summary>
    public int beachStatus;

    public int diceCount;
    public bool getNewDiceCount;
    public string awardInterval = "";
    public float progress, razizIveze_leftTime;
    public int forwardStep;
    public long finalBonus;

    public VezazevOdeviData vezazevOdeviData = new();
    public ThanksgivingData thanksgivingData = new();

    /// <summary>
    /// Goes by the time that was last stored, so the trip is closed until a reply brings a leftTime
    /// above 0.
    /// </summary>
    public bool VuderEzarState => VuderEzar_leftTime > 0;

    /// <summary>The trip waits at this machine, whose tasks still count.</summary>
    public bool IsTripAt(int machine) => VuderEzarState && VuderEzar_levelStatus.GetValueOrDefault($"{machine}") == 1;

    public void VuderEzar_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        // Tasks are read even when the reply has no trip.
        if (root["vuderEzar"] is { Exists: true } trip)
            TakeTrip(trip);
        List<vuderEzar_task> tasks = [.. root.All("tasks/task").Select(task => new vuderEzar_task
        {
            index = task.Text("index", "0"),
            content = task.Text("content"),
            amount = task.Text("amount", "0"),
            progress = task.Text("progress", "0"),
        })];
        // A reply without tasks keeps the earlier list.
        if (tasks.Count > 0)
            vuderEzar_taskList = tasks;
    }

    void TakeTrip(Reply trip)
    {
        // Splits an attribute at its commas, or gives back the list from before when the attribute
        // is missing.
        List<string> Texts(string name, List<string> before) => trip.Has(name) ? [.. trip.Split(name, ',').Texts()] : before;

        VuderEzar_Type = trip.Int("type", VuderEzar_Type);
        VuderEzar_loveNum = Texts("loveNum", VuderEzar_loveNum);
        VuderEzar_hardBonus = Texts("hardBonus", VuderEzar_hardBonus);
        // "12-1,13-0" gives machine 12 the status 1 and machine 13 the status 0. The old table is
        // emptied only when a new one comes, so machines that are no longer named drop out; a
        // machine named twice keeps its last status.
        if (trip.Has("levelStatus"))
        {
            VuderEzar_levelStatus.Clear();
            foreach (Fields level in trip.Split("levelStatus", ',').Each('-'))
                VuderEzar_levelStatus[level[0]] = level.Int(1);
        }
        VuderEzar_leftTime = trip.Long("leftTime", VuderEzar_leftTime);
        VuderEzar_receive = trip.Int("receive", VuderEzar_receive);
        // Asks the reply and not the stored field: otherwise a reward still waiting would stop the
        // automatic spins again with each later reply that doesn't mention it.
        if (trip.Int("receive") != 0)
            Send(EM_GAMEEVENT.StopAutoSpinOutSide);
        VuderEzar_levelLoveNum = Texts("levelLoveNum", VuderEzar_levelLoveNum);
        VuderEzar_levelCoin = Texts("levelCoin", VuderEzar_levelCoin);
        VuderEzar_finalBonus = trip.Long("finalBonus", VuderEzar_finalBonus);
        VuderEzar_finalLoveNum = trip.Int("finalLoveNum", VuderEzar_finalLoveNum);
        // Needs the type taken above; type 0 asks for "vuderezar1".
        if (trip.Has("http"))
            ModulesResManager.Instance.BrisuDownloadDirAdd($"vuderezar{VuderEzar_Type + 1}", trip.Text("http"));
    }

    /// <summary>The dice board: spins bring dice, the lobby its whole state.</summary>
    public void RazizIveze_CallBack(string xml, XmlDocument? tmpXmlDoc, bool isSpin)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        if (isSpin)
            TakeDice(root["beachProgress"]);
        else
            TakeBoard(root);
    }

    void TakeDice(Reply gain)
    {
        if (gain.Read("diceCount", out int count))
        {
            // Compared before the count is overwritten: from 3 to 5 is true, from 5 to 4 false.
            // Without a count in the reply the flag stays as it was.
            getNewDiceCount = count > diceCount;
            diceCount = count;
        }
        progress = gain.Float("progress", progress);
        razizIveze_leftTime = gain.Float("leftTime", razizIveze_leftTime);
    }

    void TakeBoard(Reply root)
    {
        Reply open = root["razizIvezeOpen"], board = root["razizIveze"];
        // A reply without the razizIvezeOpen element closes the board; an element without the
        // attribute keeps the status.
        beachStatus = open.Int("beachStatus", open.Exists ? beachStatus : 0);
        // Board values are taken only when this very reply says that the board is open; a status
        // kept from before isn't enough.
        if (beachStatus > 0 && open.Has("beachStatus"))
        {
            diceCount = board.Int("diceCount", diceCount);
            awardInterval = board.Text("awardInterval", awardInterval);
            progress = board.Float("progress", progress);
            forwardStep = board.Int("forwardStep", forwardStep);
            finalBonus = board.Long("finalBonus", finalBonus);
            razizIveze_leftTime = board.Float("leftTime", razizIveze_leftTime);
        }
        razizIvezeOpenLv = root["razizIvezeOpenLvl"].Int("lvl", razizIvezeOpenLv);
        // Read even while the board is closed, and before the resource name that is built from it:
        // type 0 loads "raziziveze1".
        razizIvezeType = board.Int("type", razizIvezeType);
        if (board.Has("http"))
            ModulesResManager.Instance.AddWithScene($"raziziveze{razizIvezeType + 1}", board.Text("http"));
    }

    public void VezazevOdevi_CallBack(string xml, XmlDocument? tmpXmlDoc) => vezazevOdeviData.ParseData(xml, tmpXmlDoc);

    public void ThanksgivingData_CallBack(string xml, XmlDocument? tmpXmlDoc) => thanksgivingData.ParseData(xml, tmpXmlDoc);
}
