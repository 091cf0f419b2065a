using System.Numerics;
using Desktop.Drawing;
using Engine;
using Engine.Widgets;
using Game.Core;
using Tests.Rig;

namespace Tests.Core;

/// <summary>The curtain before the stage: behind it scenes and lists change, so while it is down nothing else may be seen.</summary>
public sealed class CurtainTests : IDisposable
{
    readonly GameRig m_rig = new();
    readonly DrawList m_screen = new();

    public CurtainTests()
    {
        m_rig.LogIn();
        m_rig.GoTo("Scence");
        m_rig.DB.LoadingAnimGo2 = null;     // the grand one has opened
    }

    public void Dispose() => m_rig.Dispose();

    /// <summary>A window turns after its scene, or not at all when it fills the screen.</summary>
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1024, 768)]
    [InlineData(1680, 700)]
    [InlineData(2560, 720)]
    [InlineData(720, 1280)]
    [InlineData(500, 1200)]
    public void Scenes_change_behind_it(int width, int height)
    {
        m_rig.World.Window = new(width, height);
        foreach (string scene in new[] { "Gallery-s", "Scence" })
        {
            m_rig.DB.F_ChangeScence(scene);
            m_rig.Player.Wait(0.18f);
            IsDown();
            while (m_rig.DB.V_IfChangeing)
            {
                m_rig.World.Step();
                IsDown();
            }
            m_rig.Player.Wait(0.6f);
            Assert.Empty(Pieces());
        }
    }

    [Fact]
    public void It_covers_a_window_that_changes_its_shape_meanwhile()
    {
        m_rig.DB.F_ChangeScence("Popups");
        m_rig.Player.Wait(0.18f);
        foreach (Vector2 window in new Vector2[] { new(1024, 768), new(1680, 700), new(1280, 1024) })
        {
            m_rig.World.Window = window;
            IsDown();
        }
    }

    /// <summary>Pictures between two steps show each piece on its way, but none that has left the window.</summary>
    [Fact]
    public void It_has_no_gap_on_its_way()
    {
        m_rig.DB.F_ChangeScence("Popups");
        m_rig.Player.Until(() => !m_rig.DB.V_IfChangeing, () => "the scene doesn't come");
        DrawList between = new(), before = new(), now = new();
        for (m_rig.World.Draw(before, IsCloth); before.Count > 0; (before, now) = (now, before))
        {
            m_rig.World.Step();
            m_rig.World.Draw(now, IsCloth);
            InBetween.Mix(before, now, 0.1f, between);
            List<Area> pieces = [.. between.Quads.Take(between.Count).Select(quad => quad.Box)];
            for (float y = pieces.Select(piece => piece.Bottom).DefaultIfEmpty(360).Min() + 1; y < 360; y += 10)
                Assert.True(pieces.Exists(piece => piece.Contains(new(100, y))), $"a gap at {y}");
        }
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1024, 768)]
    [InlineData(1680, 700)]
    public void The_room_for_high_bets_is_dressed_behind_it(int width, int height)
    {
        m_rig.World.Window = new(width, height);
        m_rig.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.ShowHigtLImit);
        m_rig.Player.Wait(1);
        for (int step = 0; step < 20; step++)
        {
            IsDown();
            m_rig.World.Step();
        }
        m_rig.Player.Wait(1.2f);
        Assert.Empty(Pieces());
    }

    /// <summary>Cloth wherever the window is looked at, and no gold of the hem.</summary>
    void IsDown()
    {
        const float Cloth = 50;     // the upper part of the hem
        List<Quad> pieces = Pieces();
        Area window = m_screen.Window;
        Assert.DoesNotContain(pieces, piece => ((Sprite)piece.Owner!).SpriteName == "hem" && piece.Box.Top - Cloth > window.Bottom);
        for (int i = 0; i <= 20; i++)
            for (int k = 0; k <= 20; k++)
            {
                var place = new Vector2(float.Lerp(window.Left, window.Right, i / 20f), float.Lerp(window.Bottom, window.Top, k / 20f));
                Assert.True(pieces.Exists(piece => piece.Box.Cut(piece.Clip == Quad.Beyond ? window : m_screen.Screen).Contains(place)),
                    $"nothing covers {place} of {window}");
            }
    }

    List<Quad> Pieces()
    {
        m_rig.World.Draw(m_screen, IsCloth);
        return [.. m_screen.Quads.Take(m_screen.Count)];
    }

    static bool IsCloth(Widget widget) => widget is Sprite { Atlas.Name: "Stage" };
}
