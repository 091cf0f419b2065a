/*
 * Plays scene changes on a game rig and inspects the drawn picture to make sure that sprites of
 * the atlas "Stage" hide the window during a change and are gone after it. The constructor brings
 * each test, logged in, to the scene "Scence". ChangesBehindIt then runs one whole change with
 * IsDown asked all along and IsGone at the end. IsDown and the test for gaps leave the measuring
 * to HasNoGap, which looks at points along both side edges of the window. The helpers share the
 * rig and the list m_screen, which each drawing fills anew.
 */
using System.Numerics;
using Desktop.Drawing;
using Engine;
using Engine.Content;
using Engine.Widgets;
using Game.Core;
using Game.Lobby;
using Tests.Content;
using Tests.Rig;

namespace Tests.Core;

/// <summary>The curtain before the stage: behind it scenes and lists change, so while it is down nothing else may be seen.</summary>
public sealed class CurtainTests : IDisposable
{
    /// <summary>
    /// Gives the board "Scratch" a bare template and "AmazingCard" none, so the board test has one
    /// that can open and one that can't.
    /// </summary>
    readonly GameRig m_rig = new(with: PackageOf.Texts(("template/AllAlert/Scratch.xml", "<object><LoadingResBag_pre /></object>")));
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
        m_rig.Find<ScenceAddCoins_pre>("Bars").F_StartPlay();
        m_rig.Player.Wait(0.3f);
        m_rig.DB.m_slotsDB.LeaveFor("Scratch", "scence");
        foreach (string scene in new[] { "Gallery-s", "BigAlert", "Gallery-s", "Scence" })
            ChangesBehindIt(scene);
    }

    [Theory]
    [InlineData("Scratch", true)]
    [InlineData("AmazingCard", false)]      // its package isn't there
    public void It_waits_for_a_board_but_not_for_ever(string board, bool comes)
    {
        m_rig.DB.m_slotsDB.LeaveFor(board, "scence");
        m_rig.DB.F_ChangeScence("BigAlert");
        // Enabled is false as long as the curtain is held down, so true means that it has let go,
        // and that must happen within 2.5 seconds even when the board never comes.
        m_rig.Player.Until(() => m_rig.World.SceneName == "BigAlert" && m_rig.DB.Curtain is { Enabled: true }, () => "it stays down", 2.5f);
        Assert.False(m_rig.World.Find("Cover") is { Active: true });
        Assert.Equal(comes, m_rig.Root.m_AlertMgr.FrontPopup is { Alpha: 1 });
        m_rig.Forgive("can't be opened");
    }

    [Fact]
    public void Who_leaves_the_lobby_as_soon_as_the_grand_one_lets_him_sees_it()
    {
        m_rig.DB.LoadingAnimGo2 = Assets.Template("Core/GrandCurtain");
        m_rig.DB.PlayLoadingAnimGo2();
        // A place without an input area counts as free too, since null is not true.
        m_rig.Player.Until(() => m_rig.World.Input.AreaAt(default)?.Node.Path.Contains("Curtain") != true, () => "it stays");
        ChangesBehindIt("Popups");
        ChangesBehindIt("Scence");
    }

    [Fact]
    public void It_covers_a_window_that_changes_its_shape_meanwhile()
    {
        m_rig.DB.F_ChangeScence("Popups");
        m_rig.Player.Wait(0.18f);
        foreach (Vector2 window in new Vector2[] { new(1024, 768), new(1680, 700), new(1280, 1024) })
        {
            // No step is made between the new shape and the drawing, so the cloth must already fit
            // when it is drawn.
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
        // Each round makes one step, and the swap turns the newest picture into the one before;
        // the loop ends with the first picture that has no cloth.
        for (m_rig.World.Draw(before, IsCloth); before.Count > 0; (before, now) = (now, before))
        {
            m_rig.World.Step();
            m_rig.World.Draw(now, IsCloth);
            InBetween.Mix(before, now, 0.1f, between);
            // Tests from the lowest edge of the cloth upwards. Without pieces it starts from 360,
            // which leaves no point to test when the window's top is no higher than that.
            HasNoGap(between, from: between.Quads.Take(between.Count).Select(piece => piece.Box.Bottom).DefaultIfEmpty(360).Min());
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
        IsDown();
        m_rig.Player.Wait(0.4f);
        IsDown();
        m_rig.Player.Wait(1.2f);
        IsGone();
    }

    void ChangesBehindIt(string scene)
    {
        m_rig.DB.F_ChangeScence(scene);
        m_rig.Player.Wait(0.18f);
        // Asks before the first step and after each further one. A missing curtain doesn't match
        // the pattern, so it can't prolong the wait.
        for (IsDown(); m_rig.DB.V_IfChangeing || m_rig.DB.Curtain is { Enabled: false }; IsDown())
            m_rig.World.Step();
        m_rig.Player.Wait(0.6f);
        IsGone();
    }

    void IsDown()
    {
        // The whole picture comes first, because the last widget drawn lies in front; the second
        // drawing then replaces it with the cloth alone.
        m_rig.World.Draw(m_screen);
        Assert.True(m_screen.Widgets[^1] is Sprite { Atlas.Name: "Stage" }, $"{m_screen.Widgets[^1].Node.Path} stands before it");
        m_rig.World.Draw(m_screen, IsCloth);
        HasNoGap(m_screen, m_screen.Window.Bottom);
    }

    void IsGone()
    {
        // Takes the hem in as well, unlike IsCloth, so no piece of the curtain may be left over.
        m_rig.World.Draw(m_screen, widget => widget is Sprite { Atlas.Name: "Stage" });
        Assert.Equal(0, m_screen.Count);
    }

    /// <summary>It reaches from side to side of the window, and up to its top.</summary>
    void HasNoGap(DrawList cloth, float from)
    {
        // Points are 10 apart and stop below the top: a window from -360 to 360 gives 72 of them
        // at each side. Pieces marked Beyond count as far as the window reaches, others no further
        // than the screen.
        Area window = Area.Around(m_rig.World.WindowArea), screen = Area.Around(m_rig.World.ScreenSize);
        foreach (float x in new[] { window.Left, window.Right })
            for (float y = from; y < window.Top; y += 10)
                Assert.True(cloth.Quads.Take(cloth.Count).Any(piece => piece.Box.Cut(piece.Clip == Quad.Beyond ? window : screen).Contains(new(x, y))),
                    $"nothing covers {x}, {y} of {window}");
    }

    /// <summary>Without the golden hem, which is out of sight while it is down.</summary>
    static bool IsCloth(Widget widget) => widget is Sprite { Atlas.Name: "Stage", SpriteName: "curtain" };
}
