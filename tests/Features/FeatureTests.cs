using Engine.Scripting;
using Tests.Classic.Console;

namespace Tests.Features;

/// <summary>The machines' features as a player sees them: from the spin that wins them until the next one can come.</summary>
public class FeatureTests
{
    /// <summary>Whatever asks to be pressed, in the order in which it matters.</summary>
    static readonly string[] s_buttons =
        ["START", "COLLECT", "LET'S PLAY", "Bet0", "Minor/Card", "Wheel/Spin", "Lid", "Diamond(Clone)/Touch", "Box0/Touch", "Box1/Touch", "btn1/Card"];

    static void PlayAlong(MachineTable table, Func<bool>? done = null)
    {
        Pilot player = table.Player;
        double patience = table.Game.World.Now + 900;
        for (int quiet = 0; quiet < 8; player.Wait(0.5f))
        {
            if (table.Game.World.Now > patience)
                throw new PilotException("it doesn't end; the screen says: " + string.Join(" | ", player.Texts));
            bool rests = done?.Invoke() != false && table.IsReady && !table.Game.Root.m_AlertMgr.F_IsHasAlert();
            quiet = rests ? quiet + 1 : 0;
            if (s_buttons.FirstOrDefault(player.Sees) is not { } button)
                continue;
            try
            {
                player.Press(button);
            }
            catch (PilotException)
            {
                // it is on its way in or out
            }
        }
    }

    [Theory]
    [InlineData("PearlPalace", "minor-jackpot", 200_000)]
    [InlineData("JadeGarden", "surprise", 3000)]
    [InlineData("PyramidTreasure", "chests", 4000)]
    [InlineData("NileQueen", "diamonds", 6400)]
    [InlineData("AztecDawn", "counters", 2400)]
    [InlineData("PirateCash", "marks", 4000)]
    [InlineData("JungleRaider", "pots", 2000)]
    [InlineData("SnowQueen", "wheel", 2500)]
    [InlineData("MermaidCash", "respins", 12_500)]
    [InlineData("VampireNight", "respins", 5000)]
    public void A_jackpot_is_won_and_paid_and_the_next_spin_can_come(string machine, string feature, long least)
    {
        using var table = new MachineTable(machine, account => account.Level = 30);
        PlayAlong(table);
        long before = table.Game.Account.Coins;

        table.Press(feature);
        PlayAlong(table);

        Assert.True(table.Game.Account.Coins >= before + least - table.Slots.V_PlayCost, $"{table.Game.Account.Coins - before} coins won");
        table.Spin("1,2,3,4,5,6,7,8,9,10,1,2,3,4,5,6,7,8,9,10"[..(table.Slots.V_AllIconCount == 20 ? 41 : 31)]);
        table.Settle();
        Assert.Equal(table.Game.DB.m_LvDB.V_GetNowPoint, table.Coins);
    }

    [Theory]
    [InlineData("PearlPalace", 8, 2)]
    [InlineData("MagicLeprechaun", 8, 2)]       // the second choice
    [InlineData("UnicornMoon", 8, 0)]
    public void Free_spins_are_told_of_played_and_summed_up(string machine, int spins, int times)
    {
        using var table = new MachineTable(machine, account => account.Level = 30);
        var texts = new HashSet<string>();
        table.Press("13,2,3,13,5,6,13,8,9,10,1,2,3,4,5");
        PlayAlong(table, () =>
        {
            texts.UnionWith(table.Player.Texts);
            return table.Slots is { V_FreeSpinNum: 0, V_FreeSpinAll: 0 };
        });

        Assert.Contains("FREE SPINS YOU WON", texts);
        Assert.True(table.Spins > spins, $"{table.Spins} spins");
        if (times > 0)
            Assert.Contains($"FREE SPINS 1 OF {spins}", texts);
        table.Spin("1,2,3,4,5,6,7,8,9,10,1,2,3,4,5");
        table.Settle();
        Assert.Equal(table.Game.DB.m_LvDB.V_GetNowPoint, table.Coins);
        Assert.DoesNotContain(table.Player.Texts, text => text.StartsWith("FREE SPINS", StringComparison.Ordinal));
    }
}
