/*
 * Stores the timed events in two ways: the trip and the dice board as fields here, the token
 * boards as objects of their own that parse the replies handed on by their callbacks.
 */
using System.Xml;

namespace Game.Data.Player;

/// <summary>The timed lobby events: the trip, the dice board and the token boards.</summary>
public partial class SettingDB
{
    /// <summary>
    /// Amount and progress are text and both start as "0", so a test for equality also holds for a
    /// task that hasn't been filled.
    /// </summary>
    public class vuderEzar_task
    {
        public string index = "0", content = "", amount = "0", progress = "0";
    }

    public int VuderEzar_Type;
    public List<string> VuderEzar_loveNum = [], VuderEzar_hardBonus = [];
    /// <summary>
    /// Keeps the order of insertion as well as lookup by key, so levels can be walked in the order
    /// they were added.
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

    /// <summary>
    /// Both boards exist from the start because their callbacks call ParseData without a null
    /// check.
    /// </summary>
    public VezazevOdeviData vezazevOdeviData = new();
    public ThanksgivingData thanksgivingData = new();

    /// <summary>
    /// Worked out at each read: 1 second left gives true, 0 or less gives false.
    /// </summary>
    public bool VuderEzarState => VuderEzar_leftTime > 0;

    public void VuderEzar_CallBack(string xml, XmlDocument? tmpXmlDoc) { }

    public void RazizIveze_CallBack(string xml, XmlDocument? tmpXmlDoc, bool isSpin) { }

    public void VezazevOdevi_CallBack(string xml, XmlDocument? tmpXmlDoc) => vezazevOdeviData.ParseData(xml, tmpXmlDoc);

    public void ThanksgivingData_CallBack(string xml, XmlDocument? tmpXmlDoc) => thanksgivingData.ParseData(xml, tmpXmlDoc);
}
