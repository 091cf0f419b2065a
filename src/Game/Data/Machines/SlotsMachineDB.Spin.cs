namespace Game.Data.Machines;

/// <summary>Asks the server for a spin.</summary>
public partial class SlotsMachineDB
{
    /// <summary>The console has taken no stake for the spin under way.</summary>
    public bool IsFree { get; set; }

    /// <summary>The spin that begins is a respin: WIN adds it to what the round has won. Free spins have a total of their own.</summary>
    public bool IsRespin => IsFree && V_FreeSpinNum < 1;

    public void F_RandFromServer()
    {
        SpinReset();
        FunctionUtil.Log(Engine.World.Current.Now + " F_RandFromServer ->", "ffff00");
        if (SlotFrameworkType != "default")
        {
            Send(EM_GAMEEVENT.SlotFramework_Spin_1, "test");
            Log.Info("新SPIN发送");
            return;
        }
        InitSlotsLine();
        if (Settings.V_NoviceTips == 0)
        {
            m_IfSpinOnce = true;
            RandResult_CallBack(GetTutorialReply(), null);
            return;
        }
        TrackTutorial("4_ClickSpin_N", ref Settings.m_TestSttep5);
        MissionDB.MissionInfo asked = m_NowMission;
        PostAloud("spin", (xml, document) =>
        {
            if (!IsOver && m_NowMission == asked)
                RandResult_CallBack(xml, document);
            else if (Reply.Open(xml, document, out Reply late))       // the player has gone on to another machine
                Player.TakeBalance(late["result"]);
        }, TakeSpinForm());
        m_IfSpinOnce = true;
        Phone.AllSpinNum++;
        if (IsFree)
            Log.Info("本次SPIN免费");
        else
            Phone.AllSpinBet += m_selMult;
        Log.Info("SPIN发送");
    }

    public void SpinReset() => Global.BackGameFromAlertActivity = false;

    /// <summary>What every request about a spin on this machine begins with.</summary>
    (string Name, object Value)[] GetBetForm() =>
    [
        ("box", "1"),
        ("line", m_lineNum),
        ("bet", m_selMult * m_lineNum2),
        ("sid", m_NowMission.Id),
        ("aid", Player.V_FBAccount),
    ];

    /// <summary>What asks for a spin, on every machine. The player's choices are sent once: asking for the form takes them.</summary>
    public (string Name, object Value)[] TakeSpinForm()
    {
        List<(string, object)> form = [.. GetBetForm(), ("dailyTask", "true"), ("auto", Global.IsInAutoSpinState), ("free", IsFree)];
        if (Take(ref Phone.AdminTestValue) is { } icons)
            form.Add(("icons", icons));
        if (SlotFrameworkType == "default")
            TakeChoices(form);
        if (Phone.spinId != "")
            form.Add(("spinId", Phone.spinId));
        return [.. form];
    }

    void TakeChoices(List<(string, object)> form)
    {
        if (Take(ref m_IfUseWild))
            form.Add(("prop", "1001"));
        else if (Take(ref m_IfUseCoin))
            form.Add(("prop", "1002"));
        if (m_FreeSpinSelectType is >= 0 and <= 4 && m_SendFreeSpinSelect != -1)
        {
            form.Add(("selFree", m_NowMission.m_SellectFreeSpinIndexOne[m_SendFreeSpinSelect].ToString()));
            m_SendFreeSpinSelect = -1;
        }
        if (m_DoubleJackPotIconList.Count > 0 && m_SelectedDoubleJackPot != -1)
        {
            form.Add(("selJackpot", m_SelectedDoubleJackPot.ToString()));
            m_SelectedDoubleJackPot = -1;
        }
    }

    /// <summary>The first spin of a new player always wins his stake back, without a server: on two lines with a pair, on one with three.</summary>
    string GetTutorialReply()
    {
        (string icons, int first, int second, int third) = m_SlotPanel switch
        {
            EM_SlotPanelType.FourToFive => ("5,2,3,6,4,5,1,8,9,4,5,3,4,3,2,7,5,1,1,6", 10, 32, 20),
            EM_SlotPanelType.FiveToFive => ("2,6,5,3,9,4,8,5,1,10,3,5,9,4,2,4,3,2,7,8,5,1,1,6,9", 1, 27, 26),
            EM_SlotPanelType.ThreeFourFiveFourThree => ("2,3,5,4,1,8,5,3,4,9,2,5,4,3,2,7,5,1,6", 10, 28, 6),
            _ => ("5,2,3,4,5,1,5,4,3,4,3,2,5,1,1", 5, 13, 15),
        };
        long pair = m_cost / 10;
        return $"""
            <root><result icons="{icons}" win="{m_cost}"
                line="{first},7,2,{pair}|{second},7,2,{pair}|{third},7,3,{m_cost - 2 * pair}" special="" plg="2000" exp="0" cutexp="0"/></root>
            """;
    }

    /// <summary>Tells the analytics of a new player's progress, each step once.</summary>
    bool TrackTutorial(string step, ref bool notYet)
    {
        int level = Player.V_Level;
        if (level < 1 || Settings.V_TestInfo != "0" || !Take(ref notYet))
            return false;
        Phone.GetEventTrack(step, "TutorialStep", level == 1 ? "Tutorial" : "Tutorial_Old", 1);
        return true;
    }
}
