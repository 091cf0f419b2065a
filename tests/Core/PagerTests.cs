/*
 * Drags a list of three pages, each 600 wide, and compares the events that the pager sends with
 * the page it centres. Drag clears the log, pulls the list and gives it time to come to rest, so
 * its result holds the events of that drag alone.
 */
using System.Numerics;
using Engine.Content;
using Game.Core;
using Game.Core.Views;
using Tests.Content;
using Tests.Rig;

namespace Tests.Core;

public sealed class PagerTests : IDisposable
{
    static readonly Package s_pages = PackageOf.Texts(("template/Pages.xml", """
        <object>
          <ScrollPanel clipSize="600 400" dragScale="1 0" />
          <object name="List">
            <UICenterOnChild />
            <label name="P0" text="zero" style="Text" />
            <label name="P1" text="one" style="Text" at="600 0" />
            <label name="P2" text="two" style="Text" at="1200 0" />
          </object>
        </object>
        """));

    readonly GameRig m_rig = new(with: s_pages);
    readonly EventLog m_heard;
    readonly UICenterOnChild m_pager;

    public PagerTests()
    {
        m_pager = Templates.Create("Pages", null)!.GetInChildren<UICenterOnChild>()!;
        // Lets the list settle before the log is made, so that events of its start don't get into
        // the first result.
        m_rig.Player.Wait(1);
        m_heard = new(m_rig, EM_GAMEEVENT.MissionGroupMove, EM_GAMEEVENT.ScenceSelect);
    }

    public void Dispose() => m_rig.Dispose();

    string Drag(float way)
    {
        m_heard.Clear();
        m_rig.Player.Drag("Pages(Clone)", new Vector2(way, 0));
        m_rig.Player.Wait(1.5f);
        return string.Join(", ", m_heard.Lines);
    }

    [Fact]
    public void A_long_drag_turns_one_page_also_around_the_ends()
    {
        // MissionGroupMove gives the direction and the page that is left, ScenceSelect their sum,
        // which isn't wrapped: 2 + 1 = 3 while P0 is centred, and 0 - 1 = -1 for P2.
        Assert.Equal("MissionGroupMove 1 0, ScenceSelect 1", Drag(-150));
        Assert.Equal("P1", m_pager.centeredObject!.Name);
        // A drag of nearly a whole page still turns one page only.
        Assert.Equal("MissionGroupMove 1 1, ScenceSelect 2", Drag(-550));
        Assert.Equal("MissionGroupMove 1 2, ScenceSelect 3", Drag(-300));     // beyond the ends the list resists
        Assert.Equal("P0", m_pager.centeredObject!.Name);
        Assert.Equal("MissionGroupMove -1 0, ScenceSelect -1", Drag(300));
        Assert.Equal("P2", m_pager.centeredObject!.Name);
    }

    [Fact]
    public void A_short_drag_springs_back()
    {
        // Too short for a turn: there is no MissionGroupMove, and ScenceSelect names the page that
        // stays.
        Assert.Equal("ScenceSelect 0", Drag(-60));
        Assert.Equal(0, m_pager.centeredObject!.WorldPosition.X, 1f);
    }
}
