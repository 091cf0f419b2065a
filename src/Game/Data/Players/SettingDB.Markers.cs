/*
 * Keeps small in-memory flags and notes that other code sets and reads by name. Nearly every
 * property only passes a field through, so writing the field or its property comes to the same
 * thing. V_NeedShowRate is the exception: its getter also clears the field. Nothing here writes to
 * Stored or raises an event, so a view that depends on a marker has to read it itself, and the
 * values begin again from their initializers with each new object.
 */
namespace Game.Data.Players;

/// <summary>Markers that last for the run: tutorial steps, reports of a first run, notes that views leave for each other.</summary>
public partial class SettingDB
{
    /// <summary>
    /// Both start at 0 and become 1 through SaveNoviceTipsInfo and SaveNewNoviceTipsInfo; no method
    /// here sets them back.
    /// </summary>
    public int m_ifNoviceTipsSave, m_ifNewNoviceTipsSave;
    /// <summary>
    /// These start at 1, while the m_NewIfNoviceTips group below starts at 0, so a check written
    /// for one group can't be copied to the other unchanged.
    /// </summary>
    public int m_IfNoviceTipsSecond = 1, m_IfNoviceTipsThird = 1, m_IfNoviceTipsFourth = 1, m_IfNoviceTipsFifthth = 1, m_IfNoviceTipsSixth = 1;
    /// <summary>
    /// The endings _0, _00 and _000 are three separate markers, not spellings of one number; mixing
    /// them up compiles without a warning.
    /// </summary>
    public int m_NewIfNoviceTips_0, m_NewIfNoviceTips_00, m_NewIfNoviceTips_000, m_NewIfNoviceTips_1, m_NewIfNoviceTips_2,
        m_NewIfNoviceTips_3, m_NewIfNoviceTips_4, m_NewIfNoviceTips_5, m_NewIfNoviceTips_6,
        m_NewIfNoviceTips_7, m_NewIfNoviceTips_8, m_NewIfNoviceTips_9, m_NewIfNoviceTips_10, m_NewIfNoviceTips_11;
    public bool m_TestSttepRes, m_TestSttep0, m_TestSttep1, m_TestSttep1A, m_TestSttep1B, m_TestSttep1C, m_TestSttep1D, m_TestSttep1E,
        m_TestSttep2, m_TestSttep3, m_TestSttep4, m_TestSttep5, m_TestSttep6;

    /// <summary>Switch of the newer guide.</summary>
    public int V_NewNoviceTips = 1;

    /// <summary>
    /// Reached from outside as V_ShowActiveIndex, so search for both names before changing it.
    /// </summary>
    public int m_ShowIndex;
    /// <summary>
    /// Read it through V_NeedShowRate: reading the field directly leaves the request standing, and
    /// the next reader gets it again.
    /// </summary>
    public bool m_NeedShowRate;
    public int m_ClickTop1 = 1;
    /// <summary>
    /// Kept as text that starts at "0", so a check for an empty string doesn't find the starting
    /// state.
    /// </summary>
    public string m_RateAward = "0";
    public string m_WelInfo = "";

    /// <summary>Whether the last rewarded video was watched to its end.</summary>
    public string AdPlayIsComplete = "false";

    /// <summary>Countdowns of the card album.</summary>
    public long AmazingCards_TradeLeftTime, AmazingCards_WildLeftTime;

    /// <summary>Seconds since the machine list came.</summary>
    public int MissionInfoPastTime;

    /// <summary>
    /// The name lacks the "If" that the four properties after it carry.
    /// </summary>
    public int V_NoviceTipsSecond { get => m_IfNoviceTipsSecond; set => m_IfNoviceTipsSecond = value; }
    public int V_IfNoviceTipsThird { get => m_IfNoviceTipsThird; set => m_IfNoviceTipsThird = value; }
    public int V_IfNoviceTipsFourth { get => m_IfNoviceTipsFourth; set => m_IfNoviceTipsFourth = value; }
    public int V_IfNoviceTipsFifthth { get => m_IfNoviceTipsFifthth; set => m_IfNoviceTipsFifthth = value; }
    public int V_IfNoviceTipsSixth { get => m_IfNoviceTipsSixth; set => m_IfNoviceTipsSixth = value; }

    public int V_NewIfNoviceTips_0 { get => m_NewIfNoviceTips_0; set => m_NewIfNoviceTips_0 = value; }
    public int V_NewIfNoviceTips_00 { get => m_NewIfNoviceTips_00; set => m_NewIfNoviceTips_00 = value; }
    public int V_NewIfNoviceTips_000 { get => m_NewIfNoviceTips_000; set => m_NewIfNoviceTips_000 = value; }
    public int V_NewIfNoviceTips_1 { get => m_NewIfNoviceTips_1; set => m_NewIfNoviceTips_1 = value; }
    public int V_NewIfNoviceTips_2 { get => m_NewIfNoviceTips_2; set => m_NewIfNoviceTips_2 = value; }
    public int V_NewIfNoviceTips_3 { get => m_NewIfNoviceTips_3; set => m_NewIfNoviceTips_3 = value; }
    public int V_NewIfNoviceTips_4 { get => m_NewIfNoviceTips_4; set => m_NewIfNoviceTips_4 = value; }
    public int V_NewIfNoviceTips_5 { get => m_NewIfNoviceTips_5; set => m_NewIfNoviceTips_5 = value; }
    public int V_NewIfNoviceTips_6 { get => m_NewIfNoviceTips_6; set => m_NewIfNoviceTips_6 = value; }
    public int V_NewIfNoviceTips_7 { get => m_NewIfNoviceTips_7; set => m_NewIfNoviceTips_7 = value; }
    public int V_NewIfNoviceTips_8 { get => m_NewIfNoviceTips_8; set => m_NewIfNoviceTips_8 = value; }
    public int V_NewIfNoviceTips_9 { get => m_NewIfNoviceTips_9; set => m_NewIfNoviceTips_9 = value; }
    public int V_NewIfNoviceTips_10 { get => m_NewIfNoviceTips_10; set => m_NewIfNoviceTips_10 = value; }
    public int V_NewIfNoviceTips_11 { get => m_NewIfNoviceTips_11; set => m_NewIfNoviceTips_11 = value; }

    public bool V_TestSttepRes { get => m_TestSttepRes; set => m_TestSttepRes = value; }
    public bool V_TestSttep0 { get => m_TestSttep0; set => m_TestSttep0 = value; }
    public bool V_TestSttep1 { get => m_TestSttep1; set => m_TestSttep1 = value; }
    public bool V_TestSttep1A { get => m_TestSttep1A; set => m_TestSttep1A = value; }
    public bool V_TestSttep1B { get => m_TestSttep1B; set => m_TestSttep1B = value; }
    public bool V_TestSttep1C { get => m_TestSttep1C; set => m_TestSttep1C = value; }
    public bool V_TestSttep1D { get => m_TestSttep1D; set => m_TestSttep1D = value; }
    public bool V_TestSttep1E { get => m_TestSttep1E; set => m_TestSttep1E = value; }
    public bool V_TestSttep2 { get => m_TestSttep2; set => m_TestSttep2 = value; }
    public bool V_TestSttep3 { get => m_TestSttep3; set => m_TestSttep3 = value; }
    public bool V_TestSttep4 { get => m_TestSttep4; set => m_TestSttep4 = value; }
    public bool V_TestSttep5 { get => m_TestSttep5; set => m_TestSttep5 = value; }
    public bool V_TestSttep6 { get => m_TestSttep6; set => m_TestSttep6 = value; }

    public int V_ShowActiveIndex { get => m_ShowIndex; set => m_ShowIndex = value; }
    public int V_ClickTop1 { get => m_ClickTop1; set => m_ClickTop1 = value; }
    public string V_RateAward { get => m_RateAward; set => m_RateAward = value; }

    /// <summary>Asks for the rate-the-app window; true is seen once.</summary>
    public bool V_NeedShowRate
    {
        // Reading changes state: after a set to true, the first read gives true and the second
        // false. Keep the result in a local if it is needed twice; a debugger that evaluates the
        // property uses the request up as well.
        get
        {
            // The copy must be taken before the field is cleared, or the getter would return false
            // each time.
            bool show = m_NeedShowRate;
            m_NeedShowRate = false;
            return show;
        }
        // Requests don't add up: two sets to true before a read still give a single true. Setting
        // false withdraws a request that nobody has read.
        set => m_NeedShowRate = value;
    }

    /// <summary>
    /// Replaces the whole text, so only the latest note is kept.
    /// </summary>
    public void F_SaveWel(string wel) => m_WelInfo = wel;

    /// <summary>
    /// Changes the field in memory only, in spite of its name; calling it again has no further
    /// effect.
    /// </summary>
    public void SaveNoviceTipsInfo() => m_ifNoviceTipsSave = 1;

    public void SaveNewNoviceTipsInfo() => m_ifNewNoviceTipsSave = 1;
}
