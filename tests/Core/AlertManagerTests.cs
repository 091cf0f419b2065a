/*
 * Drives the popup queue of AlertManager in a game rig and compares what was shown and what the
 * opener was told, in order. Open puts a message box into the queue, Pass lets time go by, and
 * Back closes the popup that shows as the player would. TestAlert.Diary collects the events in a
 * static list, so the constructor clears it for each test. Reading the property Diary empties it
 * too, which makes each assertion cover just the events since the last reading.
 */
using Engine;
using Engine.Content;
using Game.Core;
using Tests.Content;
using Tests.Rig;

namespace Tests.Core;

public sealed class AlertManagerTests : IDisposable
{
    /// <summary>
    /// InBoxInfo has no TestAlert, for the test of a template without a popup. The sprite in
    /// SpinTurntable ties that popup to the atlas Fortune, for the test of expected pictures.
    /// </summary>
    static readonly Package s_popups = PackageOf.Texts(
        ("template/AllAlert/MessageBox.xml", "<object><TestAlert /></object>"),
        ("template/AllAlert/MoneyNotEnoughAd.xml", "<object><TestAlert /></object>"),
        ("template/AllAlert/SpinTurntable.xml", "<object><TestAlert /><sprite atlas='Fortune' active='false' /></object>"),
        ("template/AllAlert/InBoxInfo.xml", "<object />"));

    readonly GameRig m_rig;
    readonly TestOpener m_opener;

    public AlertManagerTests()
    {
        // The templates name TestAlert, so its assembly must be known before one of them is
        // loaded.
        ComponentTypes.Add(typeof(TestAlert).Assembly);
        TestAlert.Diary.Clear();
        m_rig = new GameRig(with: s_popups);
        var node = new Node("Opener");
        node.SetParent(null);
        m_opener = node.Add<TestOpener>();
    }

    public void Dispose() => m_rig.Dispose();

    AlertManager Manager => m_rig.Root.m_AlertMgr;

    /// <summary>
    /// The opener node and "Closed" say who is told about the end and by which method. The manager
    /// must accept the request, even when it repeats one that already waits.
    /// </summary>
    void Open(string name, bool priority = false) =>
        Assert.True(Manager.F_ShowAlert(EM_AlertStyle.MessageBox, name, m_opener.Node, "Closed", priority));

    void Back()
    {
        m_rig.World.Step();     // a popup hears the back button once it has started
        m_rig.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.EscCloseAlert);
        Pass();
    }

    /// <summary>
    /// Long enough for one popup to go and the next to show; a test that needs two such changes
    /// calls it twice.
    /// </summary>
    void Pass() => m_rig.Player.Wait(0.2f);

    /// <summary>What has happened since the last question.</summary>
    string Diary
    {
        // A look at this property in the debugger empties it as well and can make a test fail.
        get
        {
            string diary = string.Join(", ", TestAlert.Diary);
            TestAlert.Diary.Clear();
            return diary;
        }
    }

    [Fact]
    public void The_pictures_of_a_popup_are_expected_from_when_it_waits_until_it_closes()
    {
        Texture wheel = Assets.Atlas("Fortune")!.Texture!;
        Open("a");
        Pass();
        Manager.F_ShowAlert(EM_AlertStyle.SpinTurntable);
        // The popup still waits behind "a", so its picture is expected before it is shown.
        Assert.Contains(wheel, m_rig.World.Expected);
        Back();
        // The first Back closes "a" and brings the turntable, the second closes the turntable.
        Back();
        Assert.DoesNotContain(wheel, m_rig.World.Expected);
        // A delayed popup counts from the moment it is asked for, not after its 2 seconds.
        Manager.F_WaitForShowAlert(EM_AlertStyle.SpinTurntable, 2);
        Assert.Contains(wheel, m_rig.World.Expected);
    }

    [Fact]
    public void Popups_come_one_after_another()
    {
        Open("a");
        Open("a");      // a double click
        Open("b");
        Pass();
        Assert.Equal("show a", Diary);
        Back();
        // The repeated "a" was dropped, otherwise it would show here before "b".
        Assert.Equal("told Cancel, show b", Diary);
        Back();
        Assert.Equal("told Cancel", Diary);
        Assert.False(Manager.F_IsHasAlert());
    }

    [Fact]
    public void An_urgent_popup_covers_the_one_that_shows_and_that_one_returns()
    {
        Open("a");
        Open("waiting");
        Pass();
        Open("urgent", priority: true);
        // No Pass lies between Open and this line: an urgent popup shows at once.
        Assert.Equal("show a, show urgent", Diary);
        Back();
        // Returning to the top writes "show" a second time for the same popup.
        Assert.Equal("told Cancel, show a", Diary);
        Back();
        Assert.Equal("told Cancel, show waiting", Diary);
    }

    [Fact]
    public void Some_kinds_are_always_urgent()
    {
        Open("shop");
        Pass();
        // No priority is passed; the style alone puts it above the shop.
        Manager.F_ShowAlert(EM_AlertStyle.MoneyNotEnoughAd, "video");
        Assert.Equal("show shop, show video", Diary);
    }

    [Fact]
    public void The_next_popup_comes_before_those_that_wait_or_are_stacked_below()
    {
        Open("below");
        Open("waiting");
        Pass();
        Open("top", priority: true);
        Manager.F_PutToNextAlert(EM_AlertStyle.MessageBox, "next");
        _ = Diary;
        Back();
        Assert.Equal("told Cancel, show next", Diary);
        Back();
        // "next" was put in without an opener, so its end leaves no "told" entry.
        Assert.Equal("show below", Diary);
        Back();
        Assert.Equal("told Cancel, show waiting", Diary);
    }

    [Fact]
    public void Beyond_the_last_layer_an_urgent_popup_comes_next()
    {
        Open("1");
        Pass();
        foreach (string name in new[] { "2", "3", "4" })
            Open(name, priority: true);
        // There are three layers, filled by 1, 2 and 3. The urgent 4 finds none free and takes the
        // place of 3 when that closes, ahead of 2 and 1.
        Assert.Equal("show 1, show 2, show 3", Diary);
        Back();
        Assert.Equal("told Cancel, show 4", Diary);
        Back();
        Back();
        Assert.Equal("told Cancel, show 2, told Cancel, show 1", Diary);
    }

    [Fact]
    public void A_popup_that_closes_while_it_opens_doesnt_stop_the_queue()
    {
        Open("close");
        Open("b");
        Pass();
        Pass();
        // The name "close" makes the test popup close itself while it opens. Closing without an
        // answer tells the opener "forgo".
        Assert.Equal("show close, told forgo, show b", Diary);
        Assert.True(Manager.F_IsHasAlert());
    }

    [Fact]
    public void A_second_close_takes_no_other_popup_with_it()
    {
        Open("a");
        Open("b");
        Pass();
        TestAlert a = m_rig.World.Find("alertCamera0")!.GetInChildren<TestAlert>()!;
        a.Close();
        // This second Close, the answer set after it and the Close once "b" shows all come too
        // late for "a". Its opener must be told once, with forgo and not OK, and "b" must stay.
        a.Close();
        Manager.F_SetAlertRetVal(EM_AlertRetVal.OK);
        Pass();
        a.Close();
        Pass();
        Assert.Equal("show a, told forgo, show b", Diary);
    }

    [Fact]
    public void A_popup_closed_below_another_goes_when_it_would_return()
    {
        Open("below");
        Pass();
        TestAlert below = m_rig.World.Find("alertCamera0")!.GetInChildren<TestAlert>()!;
        Open("top", priority: true);
        // Nothing is told yet: the covered popup ends only when "top" has gone, and then without
        // showing again.
        below.Close();
        Pass();
        Assert.Equal("show below, show top", Diary);
        Back();
        Assert.Equal("told Cancel, told forgo", Diary);
        Assert.False(Manager.F_IsHasAlert());
    }

    [Fact]
    public void A_popup_that_closes_on_its_way_back_doesnt_return()
    {
        Open("below");
        Pass();
        TestAlert below = m_rig.World.Find("alertCamera0")!.GetInChildren<TestAlert>()!;
        Open("top", priority: true);
        // The answer ends "top", and "below" is closed before any time passes, so it is caught on
        // its way back and "show below" appears only once.
        Manager.F_SetAlertRetVal(EM_AlertRetVal.OK);
        below.Close();
        Pass();
        Assert.Equal("show below, show top, told OK, told forgo", Diary);
        Assert.False(Manager.F_IsHasAlert());
    }

    [Fact]
    public void A_direct_popup_shows_at_once_and_beside_the_queue()
    {
        Manager.F_DirectShowAlert(EM_AlertStyle.MessageBox, "direct", m_opener.Node, "Closed");
        Assert.Equal("show direct", Diary);
        Assert.False(Manager.F_IsHasAlert());
        // A direct popup hangs under Camera rather than alertCamera0, and closing it this way
        // tells OK.
        Manager.F_CloseDirectAlert(m_rig.World.Find("Camera")!.GetInChildren<TestAlert>()!.Node);
        Assert.Equal("told OK", Diary);
    }

    [Fact]
    public void What_is_told_beside_the_queue_takes_turns_and_gives_way_to_popups()
    {
        Node camera = m_rig.World.Find("Camera")!;
        // Looked up anew on each call, since closing changes the list. The parent test keeps to
        // popups that hang directly under the camera.
        Node[] Direct() => [.. camera.GetAllInChildren<TestAlert>().Select(popup => popup.Node).Where(popup => popup.Parent == camera)];
        Manager.F_DirectShowAlert(EM_AlertStyle.MessageBox, "first");
        Manager.F_DirectShowAlert(EM_AlertStyle.MessageBox, "second");
        Assert.Equal([true, false], Direct().Select(popup => popup.Active));

        Open("popup");
        Pass();
        // While a popup of the queue shows, even the first direct one is hidden; it comes back
        // when the queue is empty.
        Assert.Equal([false, false], Direct().Select(popup => popup.Active));
        Back();
        Assert.Equal([true, false], Direct().Select(popup => popup.Active));

        Manager.F_CloseDirectAlert(Direct()[0]);
        Pass();
        Assert.True(Direct().Single().Active);
        // Stays false until the last direct popup has been closed.
        Assert.False(Manager.IsQuiet);
        Manager.F_CloseDirectAlert(Direct()[0]);
        Assert.True(Manager.IsQuiet);
    }

    [Fact]
    public void The_next_popup_waits_until_words_have_been_read()
    {
        Manager.F_RestFor(1);
        Open("popup");
        m_rig.Player.Wait(0.9f);
        Assert.Equal("", Diary);
        // 0.9 + 0.2 = 1.1 seconds, just past the rest of 1 second.
        Pass();
        Assert.Equal("show popup", Diary);
    }

    [Fact]
    public void A_template_without_a_popup_is_dropped_and_its_opener_goes_on()
    {
        Manager.F_ShowAlert(EM_AlertStyle.InBoxInfo, "", m_opener.Node, "Closed");
        Open("b");
        Pass();
        Pass();
        // The opener hears forgo although nothing was shown, so it isn't left waiting, and the
        // queue moves on to "b".
        Assert.Equal("told forgo, show b", Diary);
        Assert.Single(m_rig.Errors);
        m_rig.Forgive("无法拿到调用接口");
    }

    [Fact]
    public void What_the_opener_asks_for_on_being_told_comes_after_the_closing_one()
    {
        m_opener.Then = () =>
        {
            // Then runs each time the opener is told, so without this reset the end of "urgent"
            // would open another one.
            m_opener.Then = () => { };
            Open("urgent", priority: true);
        };
        Open("a");
        Open("waiting");
        Pass();
        Back();
        Assert.Equal("show a, told Cancel, show urgent", Diary);
        Back();
        Assert.Equal("told Cancel, show waiting", Diary);
    }

    [Fact]
    public void A_delayed_popup_holds_the_queue_and_waits_for_the_one_that_shows()
    {
        Open("a");
        Pass();
        Manager.F_WaitForShowAlert(EM_AlertStyle.MessageBox, 2, "late");
        Open("b");
        m_rig.Player.Wait(3);
        Back();
        // The delay of 2 has run out during the 3 seconds, yet "b" doesn't follow at once: the
        // delayed popup still holds the queue.
        Assert.Equal("show a, told Cancel", Diary);
        m_rig.Player.Wait(1);
        Assert.Equal("show b", Diary);
        Back();
        // The delayed popup joins behind "b", which was already in the queue.
        Assert.Equal("told Cancel, show late", Diary);
    }

    [Fact]
    public void Two_delayed_popups_hold_the_queue_until_both_are_there()
    {
        Manager.F_WaitForShowAlert(EM_AlertStyle.MessageBox, 1, "first");
        Manager.F_WaitForShowAlert(EM_AlertStyle.MessageBox, 2, "second");
        m_rig.Player.Wait(1.5f);
        // After 1.5 seconds the first delay is over and the second isn't; after 2.5 both are.
        Assert.True(Manager.HasWaitAlert);
        m_rig.Player.Wait(1);
        Assert.Equal((false, true), (Manager.HasWaitAlert, Manager.F_IsHasAlert()));
    }

    [Fact]
    public void A_scene_change_empties_the_queue()
    {
        Open("a");
        Open("b");
        Pass();
        m_rig.GoTo("Popups");
        Pass();
        // The entry dates from before the change: "b" never shows and the opener of "a" is told
        // nothing.
        Assert.Equal("show a", Diary);
        Assert.False(Manager.F_IsHasAlert());
    }
}
