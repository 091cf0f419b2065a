using System.Globalization;
using Engine;
using Engine.Animation;
using Engine.Content;
using Engine.Widgets;
using Game.Classic.Console;
using Game.Core;
using Game.Core.Views;
using Game.Lobby.Tiles;
using Tests.Content;
using Tests.Rig;

namespace Tests.Core;

/// <summary>Small components that templates may carry, each on an object of its own.</summary>
public sealed class SmallComponentTests : IDisposable
{
    /// <summary>What the object holds, what is done to it, and what it shows time after time.</summary>
    static readonly Dictionary<string, (string Holds, Action<Node>? Done, float Every, Func<Node, object?> Shows, string Shown)> s_cases = new()
    {
        ["appears after a delay"] = ("""<object name="A"><jiezhou_Script m_delayPlayTime="1" /></object>""", null, 0.8f,
            node => node.Find("A")!.Active, "False True"),
        ["lies at the depth of a cover"] = (
            """<object name="A" at="3 4"><UIMask_pre /></object>""", null, 0.1f, node => node.Find("A")!.Position, "<0, 0, -700>"),
        ["lies at the depth of a layer"] = ("""<object name="A" at="3 4"><LayerSetCompoment layer="Alert_1" /></object>""", null, 0.1f,
            node => node.Find("A")!.Position, "<3, 4, -351>"),
        ["lies below the middle"] = (
            """<object name="A"><Loading_DownProgress_pre /></object>""", null, 0.1f, node => node.Find("A")!.Position, "<0, -100, -20>"),
        ["is drawn later than others"] = ("""<sprite name="A" sprite="Kit/badge-new"><SZUIRenderQueue renderQueue="3005" /></sprite>""", null, 0.1f,
            node => node.Find<Sprite>("A")!.Depth, "5"),
        ["lights up while it is held"] = ("""<Btn_HoveImg obj_img="A" /><sprite name="A" sprite="Kit/badge-new"><set enabled="false" /></sprite>""",
            node => node.Send("OnPress", true), 0.1f, node => node.Find<Sprite>("A")!.Enabled, "True"),
        ["is grey and can't be touched"] = ("""<CustomUISprite sprite="A" /><TouchArea size="9 9" /><sprite name="A" sprite="Kit/badge-new" />""",
            node => node.Send("SetEnabled", false), 0.1f, node => $"{node.Find<Sprite>("A")!.Gray} {node.Get<TouchArea>()!.Enabled}", "True False"),
        ["passes the end of an animation on"] = ("""<AnimMsger Obj="A" FunName="playAction" /><object name="A" active="false"><jiezhou_Script /></object>""",
            node => node.Send("AnimEnd"), 0.1f, node => node.Find("A")!.Active, "True"),
        ["calls something outside the popup"] = (
            """<DirectAlert closeEventTarget="A" closeEventParam="playAction" /><object name="A" active="false"><jiezhou_Script /></object>""",
            node => node.Send("DirectClose"), 0.1f, node => node.Find("A")!.Active, "True"),
        ["is typed, with a rest after a sentence"] = (
            """<label name="A" text="Hi! You" style="Text"><TypewriterEffect charsPerSecond="5" /></label>""", null, 0.4f,
            node => node.Find<Label>("A")!.Typed, "3 3 4 6 -1"),
        ["is typed a moment later"] = (
            """<label name="A" text="Hi" style="Text"><TypewriterEffect2 charsPerSecond="5" m_DealyTime="1" /></label>""", null, 0.7f,
            node => node.Find<Label>("A")!.Typed, "0 -1"),
        ["scrolls for one length"] = ("""<sprite name="A" sprite="Kit/badge-new"><UVMoveLRUDScript type="Right" speed="0.5" /></sprite>""", null, 1.5f,
            node => Math.Round(node.Find<Sprite>("A")!.TileOffset.X, 1), "0.8 1 1"),
        ["is swept by a light faster and faster"] = ("""<sprite name="A" sprite="Kit/badge-new"><FlashingScript isX="true" /></sprite>""", null, 0.5f,
            node => Math.Round(node.Find<Sprite>("A")!.TileOffset.X, 1), "-0.2 -0.6 -1 -1"),
        ["plays a sheet of frames once"] = (
            """<object name="A"><sprite sprite="Kit/badge-new"><UVScript X="2" Y="2" reTime="0.2" uvPlayMode="Once" /></sprite></object>""", null, 0.21f,
            node => node.Find("A")!.GetInChildren<Sprite>()?.SpriteName, "1_0 0_1 1_1 "),
        ["loops the pictures of an atlas"] = (
            """<Anim_300x300_pre AnimSprite="A" AddGoldAtlas="Kit" m_PlayMaxPic="2" m_playSpeed="5" /><sprite name="A" sprite="Kit/badge-new" />""",
            node => node.Send("F_StartPlay"), 0.21f,
            node => PictureOf(node.Find<Sprite>("A")!), "1 2 1 2"),
        ["plays its frames again after a rest"] = ("""<sprite name="A" sprite="Moments/coin0"><StopAnimation WaitTime="30" /></sprite>""", null, 0.1f,
            node => node.Find("A")!.Get<FrameAnimation>() is { Rate: 8, Loop: false }, "True"),
        ["slides a panel out"] = ("""
            <RightBar_pre btnState_up="Up" btnState_down="Down" tweenPos_info="A" /><object name="Up" /><object name="Down" active="false" />
            <object name="A"><TweenPosition to="100 0 0" duration="0.5" /></object>
            """, node => node.Get<RightBar_pre>()!.OnClickBtn(), 1, node => $"{node.Find("A")!.X} {node.Find("Up")!.Active}", "100 False"),
        ["slides out, and back by itself"] = ("""
            <ShowInfo_pre FirstObj="First" SecondTween="A" RaceBox="A" /><object name="First" />
            <object name="A"><TouchArea size="9 9" /><TweenPosition enabled="false" to="100 0 0" duration="0.5" finished="MoveEnd" /></object>
            """, node => node.Get<ShowInfo_pre>()!.OnClickFirst(), 5, node => $"{node.Find("A")!.X} {node.Find("First")!.Active}", "100 False 0 True"),
        ["waits for the player with one effect"] = ("""<WaitSpin_pre SpinEff="Core/Spinner" />""", node =>
        {
            node.Get<WaitSpin_pre>()!.F_StartPlay();
            node.Get<WaitSpin_pre>()!.F_StartPlay();
        }, 0.1f, node => $"{node.Children.Count} {node.Find("SpinEff")!.X}", "1 7"),
        ["shows one effect after another"] = ("""<ParticleSystemTest_pre ParticleList="Core/Spinner,Kit/Glow" Nums="2,3" CreateTime="1" />""", null, 1.1f,
            node => node.Children.Count, "2 3 0 2"),
        ["flies along a curve, and again from the side"] = ("""<object name="A"><TestMove_pre m_end="0 -200 0" /></object>""", null, 5.05f,
            node => node.Find("A")!.X > 0, "True"),
        ["leads to another scene"] = ("""<NextScence ChangeScence="Tools" />""", node => node.Send("playAction"), 3, node => World.Current.SceneName, "Tools"),
        ["logs in as a guest"] = ("""<UserLoginMgr ViewObj="." />""", node =>
        {
            Hub.Player.V_IsFbLogin = true;
            node.Send("OnClickGuestLogin");
        }, 0.1f, node => $"{Hub.Player.V_IsFbLogin} {Hub.Player.V_FBAccount}", "False 0"),
        ["turns its pages by itself"] = ("""
            <ScrollPanel clipSize="600 400" dragScale="1 0" />
            <object name="List"><UICenterOnChild_Old MoveType="1" /><object name="P0" /><object name="P1" at="600 0" /><object name="P2" at="1200 0" /></object>
            """, null, 7.5f, node => node.GetInChildren<UICenterOnChild_Old>()!.centeredObject?.Name, "P1 P2 P0"),
        ["hurries its animation"] = ("""<object name="A"><StateAnimation /><animatorSpeed /></object>""", null, 0.1f,
            node => node.Find("A")!.Get<StateAnimation>()!.Speed, "20"),
        ["has a symbol's size"] = ("""<Img_Icon_pre IconSprite="A" IconAtlas="Kit" /><sprite name="A" sprite="Kit/badge-new" />""", null, 0.1f,
            node => $"{node.Find<Sprite>("A")!.Size.X} {node.Find<Sprite>("A")!.Atlas?.Name}", "184 Kit"),
        ["removes its picture"] = ("""<object name="A"><Img_BackGround_pre ddd="B" /><sprite name="B" sprite="Kit/badge-new" /></object>""",
            node => node.Find("A")!.Send("DEs"), 0.1f, node => node.Children.Count, "0"),
        ["plays its frames and goes"] = ("""
            <MissionAnim_pre AnimAtlas="Kit" AnimSprite="A" m_PlayMaxPic="2" m_playSpeed="10" /><sprite name="A" sprite="Kit/badge-new" />
            """, node =>
        {
            node.Send("F_InitAtlasFromRes", "Icon");
            node.Send("F_StartPlay");
        }, 0.5f, node => $"{node.Get<MissionAnim_pre>()?.m_IsStartPlay}", "False"),
        ["keeps the nearest page in the middle"] = ("""
            <ScrollPanel clipSize="600 400" dragScale="1 0" />
            <object name="List" at="-500 0"><UICenterOnChild_Old2 /><object name="P0" /><object name="P1" at="600 0" /></object>
            """, null, 2, node => $"{node.GetInChildren<UICenterOnChild_Old2>()!.centeredObject?.Name}", "P1"),
    };

    static int PictureOf(Sprite sprite) => sprite.Atlas!.Sprites.Index().Single(each => each.Item.Name == sprite.SpriteName).Index;

    GameRig? m_rig;

    public void Dispose() => m_rig?.Dispose();

    public static TheoryData<string> Cases => [.. s_cases.Keys];

    [Theory]
    [MemberData(nameof(Cases))]
    public void The_object(string does)
    {
        var (holds, done, every, shows, shown) = s_cases[does];
        m_rig = new(with: PackageOf.Texts(("template/Small.xml", $"<object>{holds}</object>")));
        Node node = Templates.Create("Small", null)!;
        m_rig.World.Step();
        done?.Invoke(node);
        List<string> seen = [];
        while (string.Join(' ', seen).Length < shown.Length)
        {
            m_rig.Player.Wait(every);
            seen.Add(Convert.ToString(shows(node), CultureInfo.InvariantCulture)!);
        }
        Assert.Equal(shown, string.Join(' ', seen));
    }

    [Theory]
    [InlineData("GoLobby", -1)]
    [InlineData("forgo", (int)EM_AlertRetVal.forgo)]
    public void A_member_is_found_by_its_name(string name, int place) => Assert.Equal(place, EnumUtil.GetEnumTypeByName(typeof(EM_AlertRetVal), name, -1));

    [Fact]
    public void News_of_a_spin_wait_for_the_end_of_its_show_or_at_the_latest_for_the_next_spin()
    {
        var suspense = new Suspense();
        EM_GAMEEVENT[] heard = [EM_GAMEEVENT.RaceInfoChange, EM_GAMEEVENT.StartSpin, EM_GAMEEVENT.RaceInfoChange, EM_GAMEEVENT.StartSpin,
            EM_GAMEEVENT.RaceInfoChange, EM_GAMEEVENT.CanSpin, EM_GAMEEVENT.RaceInfoChange];
        Assert.Equal([true, false, false, true, false, true, true], heard.Select(suspense.MayTell));
    }
}
