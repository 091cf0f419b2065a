using System.Xml;
using Game.Classic.PostSpin;

namespace Game.Data.Machines;

/// <summary>Small exchanges with the server beside the spin.</summary>
public partial class SlotsMachineDB
{
    /// <param name="index">The card that the player picked.</param>
    /// <param name="failed">Called when no answer comes; there is no event then.</param>
    public void F_DoubleGameServer(int index, Action? failed = null) => Post("wm", (xml, document) =>
    {
        long stake = m_DoubleGameValue;
        DoubleGame_CallBack(xml, document);
        if (xml == Reply.Failed)
            failed?.Invoke();
        else if (m_DoubleGameResult)
            Player.F_ChangePlayerPointOnly(index >= 3 ? 3 * stake : stake);      // it shows them at once, and may take them again
        else
            Player.Lose(stake);
    }, ("type", index.ToString()), ("button", index.ToString()), ("sid", m_NowMission.Id));

    public void DoubleGame_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        m_DoubleGameResult = root["result"].IsTrue("wm");
        m_DoubleGameResult2 = root["result"].Int("poker");
        Send(EM_GAMEEVENT.DoubleGame);
    }

    bool Open(string xml, XmlDocument? document, out Reply root)
    {
        if (!Reply.Open(xml, document, out root))
            return false;
        m_xmlDoc = root.Document;
        return true;
    }

    /// <summary>Asks how the time bar stands, and the hot symbol; no spin is played.</summary>
    public void F_TimeBarServer() => PostAloud("spin", TimeBar_CallBack, [.. GetBetForm(), ("task", "true")]);

    public void TimeBar_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        foreach (Fields play in root["result"].Split("play", ';').Each(':'))
            if (play.Int(0) is Plays.TimeBar or Plays.TimedTasks && play.Has(1))
            {
                ReadTimeBar(play.Split(1, '_'));
                Send(EM_GAMEEVENT.TimeBar, "1");
            }
            else if (play.Int(0) == Plays.HotSymbol)
                ReadHotSymbol(play.Split(1, '_'));
    }

    /// <summary>seconds_kind_reached_needed[_prize_part of it_part[_wheel_wheel]]</summary>
    void ReadTimeBar(Fields f)
    {
        (m_TimeBarTime, m_TimeBarType, m_TimeBarGo, m_TimeBarAll) = (f.Int(0), f.Int(1), f.Int(2), f.Int(3));
        bool pays = f.Count > 4;
        m_TimeBarBonusAll = pays ? f.Long(4) : 0;
        m_TimeBarBonusC = pays ? f.Long(4) - f.Long(5) : 0;
        m_TimeBarBonusT = pays ? f.Long(6) : 0;
        m_NowMission.AllTimeBarTurn = f.Count > 7 ? $"{f[7]}_{f[8]}" : "";
    }

    /// <summary>The bar as it stands when the game starts.</summary>
    public void DailyBarFirst(string xml, XmlDocument? tmpXmlDoc)
    {
        if (Open(xml, tmpXmlDoc, out Reply root))
            DailyBar_CallBack(root["task"].Text("task"), tmpXmlDoc);
    }

    /// <param name="text">kind_title_needed_reached_reward[_prize to pay]; empty for no bar.</param>
    public void DailyBar_CallBack(string text, XmlDocument? tmpXmlDoc)
    {
        if (text == Reply.Failed)
            return;
        m_xmlDoc = tmpXmlDoc ?? m_xmlDoc;
        var f = new Fields(text, '_', "daily bar");
        (m_DailyBarType, m_DailyBarScr) = (f.Int(0), f[1]);
        (m_DailyBarAll, m_DailyBarGo) = (f.Int(2), f.Int(3));
        (m_DailyBarBonusC, m_DailyBarBonusAll) = (f.Long(4), f.Count > 5 ? f.Long(5) : 0);
        UnseenPrize.Await(m_DailyBarBonusAll);
    }

    /// <summary>The spin has found something for the collection.</summary>
    public void DropBox_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        Fields box = root["result"].Split("dropBox", '_');
        m_IfDropCollect = box.Any;
        (m_DropName, m_IfCollectMissionBonus) = (box[0], box[1] == "1");
    }

    /// <summary>Lets the server deal the next owed choice of free spins; the display of wins waits for it.</summary>
    public void CheckRespinSave()
    {
        PostAloud("selfree", CheckRespinSave_CallBack, [.. GetBetForm(), ("dailyTask", "true")]);
        UockSpin = true;
    }

    public void CheckRespinSave_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (IsOver)
            return;
        Log.Warning("selfree：" + xml);
        ClearWins();
        m_SlotsResult = EM_RewardStyle.noReward;
        ResetRewardLine();
        if (xml == Reply.Failed)
        {
            GoOnWithoutChoice();
            return;
        }
        try
        {
            if (!Open(xml, tmpXmlDoc, out Reply root) || !root["result"].Exists)
                throw new InvalidDataException("No result");
            ReadFreeSpinChoice(root["result"]);
            foreach (Fields play in root["result"].Split("play", ';').Each(':'))
                if (play.Int(0) == Plays.FreeSpinRules)
                    m_NowMission.ReadExtraChoice(play.Split(1, '_'));
            RespinAndFreeSpinEnd = false;
            Engine.World.Current.Find("LinePanel")!.Get<SlotsWinLineMgr>()!.ShowNewFreeSpin();
            m_NowMission.SaveRespinBet.RemoveAt(0);
        }
        catch (Exception error)
        {
            Log.Error("服务器返回信息出错了", error);
            GoOnWithoutChoice();
        }
    }

    /// <summary>The choice stays owed, unless the server has heard it: then its free spins wait already.</summary>
    void GoOnWithoutChoice()
    {
        UockSpin = false;
        Send(EM_GAMEEVENT.CanSpin);
        AskState();
    }
}
