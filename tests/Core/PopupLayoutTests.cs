/*
 * Opens the popups that have a template at two machines, with and without edition "900", and
 * gathers whatever looks wrong before failing once with the whole list. LayoutFaults looks for
 * crossed and cut-off words, WrongSigns for sums in the wrong style and Stretched for sprites out
 * of shape. Another test makes sure on a hand-made popup that LayoutFaults does find faults, since
 * the sweep would otherwise pass for nothing. Two tables steer the sweep: one holds the parameters
 * that popups need, the other the popups to leave out.
 */
using System.Text.RegularExpressions;
using Desktop.Scripts;
using Engine;
using Engine.Content;
using Engine.Widgets;
using Game.Core;
using Tests.Rig;

namespace Tests.Core;

/// <summary>Every popup is opened in a landscape and in a portrait machine, in both editions, and must fit the screen.</summary>
public class PopupLayoutTests
{
    /// <summary>What popups are told; others need nothing.</summary>
    static readonly Dictionary<EM_AlertStyle, string> s_parameters = new()
    {
        [EM_AlertStyle.MessageBox] = "A title^And a text that goes on for a while, as messages do.",
        [EM_AlertStyle.Top100] = "0",
        [EM_AlertStyle.GoToRate] = "0",
        [EM_AlertStyle.GameSysErr] = "20004",
        [EM_AlertStyle.ConfireDownLoad] = "Pearl Lagoon",
        [EM_AlertStyle.DownLoadInfo] = "1",
        [EM_AlertStyle.MoneyNotEnoughAd] = "0",
        [EM_AlertStyle.BackToLobbyAd] = "spinreward",
        [EM_AlertStyle.GoogleAd] = "5000",
        [EM_AlertStyle.MoveBarMiniGame] = "5",
        [EM_AlertStyle.MoveBarWinStep] = "5",
        [EM_AlertStyle.OnceJackPotBonus] = "Major",
        [EM_AlertStyle.ComJackPotBonus] = "Major",
        [EM_AlertStyle.VoziDidiJackPotBonus] = "Major",
        [EM_AlertStyle.RovodovAzoriTurntableBonus] = "1",
        [EM_AlertStyle.DeleteConfirm] = "PearlPalace",
        [EM_AlertStyle.SpecialLvBonus] = "LevelUp",
        [EM_AlertStyle.AmazingCards_ThemeBox] = "1-1-250000",
        [EM_AlertStyle.AmazingCards_Wild] = "1,1",
        [EM_AlertStyle.AmazingCards_Super] = "1,1,1,1,1,1",
    };

    /// <summary>Boards and the album are landscape scenes of their own.</summary>
    static readonly EM_AlertStyle[] s_elsewhere =
    [
        EM_AlertStyle.RazizIveze_Map, EM_AlertStyle.VezazevOdevi, EM_AlertStyle.VuderEzar, EM_AlertStyle.ThanksgivingDay, EM_AlertStyle.Scratch,
        EM_AlertStyle.AmazingCards_Main,
    ];

    [Fact]
    public void Crossed_words_and_what_is_cut_off_are_found_but_not_what_is_covered()
    {
        using var rig = new GameRig();
        Node popup = new("Popup");
        popup.SetParent(rig.World.Root);
        Label Write(string text, float x, float z = 0)
        {
            // Less z is nearer to the viewer, so a greater argument puts the label further in
            // front.
            var node = new Node(text) { Position = new(x, 0, -900 - z) };
            Label label = node.Add(new Label { Text = text });
            node.SetParent(popup);
            return label;
        }
        Write("below", 0);
        Assert.None(LayoutFaults.Find(rig.World, popup));
        // This one crosses "below", which stands 8 units beside it, and the next sticks out of the
        // screen at 640: two faults.
        Write("above", 8, 2);
        Write("cut", 640);
        Assert.Equal(2, LayoutFaults.Find(rig.World, popup).Count);

        // At -901 the cover lies between the labels at -900 and -902. It hides "below", so nothing
        // crosses "above" any more and only the cut one remains.
        var cover = new Node("Cover") { Position = new(0, 0, -901) };
        cover.Add(new Sprite { Atlas = Assets.Atlas("Kit"), SpriteName = "white", Size = new(300, 100) });
        cover.SetParent(popup);
        Assert.Single(LayoutFaults.Find(rig.World, popup));
    }

    [Theory]
    [InlineData("PearlPalace", null)]
    [InlineData("CandyTower", null)]
    [InlineData("PearlPalace", "900")]
    [InlineData("CandyTower", "900")]
    public void Popups_fit_the_screen(string machine, string? edition)
    {
        using var table = new MachineTable(machine, 30, edition: edition);
        GameRig game = table.Game;
        // Some popups show a bonus, a price or offers, so these are there before the first one
        // opens; the same offer is repeated to make three.
        game.DB.m_SettingDB.V_RateCoins = 2000;
        game.DB.m_SettingDB.SpinTurntable_price = "2.99";
        game.DB.m_SettingDB.NotEnoughCoinsInfo_CallBack($"<root>{string.Concat(Enumerable.Repeat("""
            <pay pid="coins.1999" value="45000000" price="19.99" vippo="200" more="1"><prop type="1" time="900" /></pay>
            """, 3))}</root>");
        // Faults are collected and not asserted at once, so one run names them for all popups.
        var faults = new List<string>();
        int seen = 0;
        foreach (EM_AlertStyle popup in Enum.GetValues<EM_AlertStyle>().Except(s_elsewhere).Where(one => Assets.Template($"AllAlert/{one}") != null))
        {
            // Popups without an entry in the table get an empty parameter. Three seconds let them
            // come to rest before they are measured.
            game.Root.m_AlertMgr.F_ShowAlert(popup, s_parameters.GetValueOrDefault(popup, ""));
            table.Player.Wait(3);
            // A popup that doesn't show at this machine is neither judged nor counted.
            if (game.Root.m_AlertMgr.FrontPopup is { } shown)
            {
                seen++;
                // WrongSigns objects to "$4.99" in the styles Gold and Win and to "$5,000" in
                // others. Stretched allows a twentieth: a sprite drawn 100 by 100 passes at 104 by
                // 100 and is reported at 110 by 100. Tiled, tinted or sliced sprites and those at
                // least five times as wide as high aren't looked at.
                faults.AddRange(LayoutFaults.Find(game.World, shown).Concat(WrongSigns(shown)).Concat(Stretched(shown)).Select(fault => $"{popup}: {fault}"));
            }
            // More than one popup can be there by now, so it closes until none is left and the
            // next one starts alone.
            while (game.Root.m_AlertMgr.F_IsHasAlert())
            {
                game.Root.m_AlertMgr.F_SetAlertRetVal(EM_AlertRetVal.forgo);
                table.Player.Wait(0.3f);
            }
        }
        game.Errors.Clear();        // of popups that miss their machine
        Assert.None(faults);
        // Guards against a sweep that finds no fault because hardly a popup was shown.
        Assert.InRange(seen, 100, 200);
    }

    /// <summary>Coins that look like money, and money that looks like coins: a style shows "$" as one or the other.</summary>
    static IEnumerable<string> WrongSigns(Node popup) =>
        from label in popup.GetAllInChildren<Label>()
        let sum = Regex.Match(label.Text, @"\$ ?([\d,]+)(\.\d\d)?")
        where sum.Success && sum.Groups[2].Success == label.Style is "Gold" or "Win"
        select $"{label.Node.Name} says {label.Text} in {label.Style}";

    /// <summary>Faces, signs and letters in another shape than they were drawn in. What is tinted is a light or a ground, and lines have any length.</summary>
    internal static IEnumerable<string> Stretched(Node within) =>
        from sprite in within.GetAllInChildren<Sprite>()
        where !sprite.Tiled && sprite.Color.WithAlpha(1) == Color.White && sprite.Atlas?.Find(sprite.SpriteName)?.Slice == default(Borders)
        let own = sprite.NaturalSize
        where own.X < 5 * own.Y && MathF.Abs(sprite.Width * own.Y / (sprite.Height * own.X) - 1) > 0.05f
        select $"{sprite.Node.Path} shows {sprite.SpriteName} as {sprite.Size}, not {own}";
}
