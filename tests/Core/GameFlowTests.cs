/*
 * Asks the steps of the game flow directly, without playing a spin. The rig starts in a bare
 * "Game" scene, and the popups the flow may open there come from small templates that hold a
 * TestAlert. Each test fills the databases, calls a check and learns from its answer whether
 * something was shown; CheckReset begins the next round.
 */
using Engine.Content;
using Game.Core;
using Tests.Content;
using Tests.Rig;

namespace Tests.Core;

public sealed class GameFlowTests : IDisposable
{
    static readonly Package s_content = PackageOf.Texts(
        ("scene/Game.xml", """<scene><use template="Core/Stage" /></scene>"""),
        ("template/AllAlert/GameSmallWinGuLiYu.xml", "<object><TestAlert /></object>"),
        ("template/AllAlert/BoostmePop.xml", "<object><TestAlert /></object>"),
        ("template/AllAlert/HighrollerPop.xml", "<object><TestAlert /></object>"),
        ("template/AllAlert/Scratch_GetDice.xml", "<object><TestAlert /></object>"));

    readonly GameRig m_rig;

    public GameFlowTests()
    {
        // The templates name TestAlert, so its assembly must be known before one of them is built.
        ComponentTypes.Add(typeof(TestAlert).Assembly);
        m_rig = new GameRig("Game", with: s_content);
    }

    public void Dispose() => m_rig.Dispose();

    GameFlow Flow => m_rig.DB.m_GameFlow;

    /// <summary>
    /// With a cost of 100 a win is cheered above 100 and below 1,000, that is over one and under
    /// ten times the cost.
    /// </summary>
    [Theory]
    [InlineData(100, false)]
    [InlineData(101, true)]
    [InlineData(999, true)]
    [InlineData(1000, false)]
    public void A_small_win_is_cheered_once(long win, bool cheered)
    {
        m_rig.DB.m_slotsDB.Put(("m_cost", 100));
        m_rig.DB.m_slotsDB.V_LastWin = win;
        m_rig.DB.globalDB.ParseData("""<root><result hearten="true"/></root>""", null);

        Assert.Equal(cheered, Flow.CheckGameFlow1(null, ""));
        Assert.False(Flow.CheckGameFlow1(null, ""));
    }

    [Fact]
    public void Each_offer_comes_once_in_a_spin()
    {
        m_rig.DB.m_ShopDB.boostmePopData = new();
        m_rig.DB.m_ShopDB.highrollerPopData = new();

        Assert.True(Flow.CheckGameFlow3(null, ""));
        Assert.Equal(EM_AlertStyle.BoostmePop, m_rig.Root.m_AlertMgr.V_getLastAlertStyle);
        // One call shows one offer, so the second goes on to the next and the third finds none
        // left until CheckReset.
        Assert.True(Flow.CheckGameFlow3(null, ""));
        Assert.Equal(EM_AlertStyle.HighrollerPop, m_rig.Root.m_AlertMgr.V_getLastAlertStyle);
        Assert.False(Flow.CheckGameFlow3(null, ""));
        Flow.CheckReset();
        Assert.True(Flow.CheckGameFlow3(null, ""));
        Assert.False(Flow.CheckCanSkip(out _));
    }

    [Fact]
    public void New_scratch_cards_are_told_unless_the_player_switched_that_off()
    {
        m_rig.DB.globalDB.scratchData.getNewDiceCount = true;
        Assert.True(Flow.CheckGameFlow3(null, ""));
        Flow.CheckReset();
        m_rig.World.Settings.Set(GlobalDB.Scratch_GetDice_Notify, "False");
        m_rig.DB.globalDB.scratchData.getNewDiceCount = true;
        // The setting is stored as text. The news is dropped and not kept for later: the flag is
        // cleared though nothing was told.
        Assert.False(Flow.CheckGameFlow3(null, ""));
        Assert.False(m_rig.DB.globalDB.scratchData.getNewDiceCount);
    }
}
