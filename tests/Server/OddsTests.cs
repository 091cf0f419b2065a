using System.Text.RegularExpressions;
using System.Xml.Linq;
using Odds;
using Server;
using Server.Machines;
using Tests.Rig;

namespace Tests.Server;

/// <summary>The short form of tools/Odds: enough spins to catch a machine that gives its coins away, or keeps them.</summary>
public class OddsTests
{
    const int Spins = 10_000;

    /// <summary>A player gets back about 95 of 100 coins in the long run whatever he chooses, and wins something about every third spin.</summary>
    [Fact]
    public void Every_machine_pays_fairly()
    {
        var complaints = new List<string>();
        var server = new GameServer(new() { Content = GameRig.Content, Log = complaints.Add });
        var random = new Random(1);
        foreach (Machine machine in server.Desk<Catalogue>().Machines)
        {
            int wins = Enumerable.Range(0, 5000).Count(_ => new Deal(machine, 1, 0, machine.Feature?.Plan(machine, false, "", random), random).Win > 0);
            if (wins is < 1300 or > 2200)
                complaints.Add($"{machine.Name} wins {wins} of 5000 spins");
        }

        complaints.AddRange(server.Desk<Catalogue>().Machines.SelectMany(machine => Taste.For(machine).Select(taste => (machine, taste))).AsParallel()
            .Select(job => (job.machine, job.taste, paid: new Figures(GameRig.Content, job.machine.Name, job.taste, Spins).Return))
            .Where(job => Math.Abs(job.paid.Value - 0.95) > 0.02 + 1.5 * job.paid.Doubt)
            .Select(job => $"{job.machine.Name} {job.taste.Name} returns {job.paid} %"));
        Assert.None(complaints);
    }

    [Fact]
    public void The_best_of_a_wheel_and_of_the_jackpot_picks_can_be_won()
    {
        HashSet<string> numbers = [], jackpots = [];
        int grands = 0;
        var wheel = new Gambler(GameRig.Content, "UnicornMoon", new Taste())
        {
            Watch = result =>
            {
                if (Play(result, "49") is not [var stop, var offered, ..])
                    return;
                Assert.Equal((string?)result.Attribute("newfree"), offered.Split(',')[int.Parse(stop)]);
                numbers.Add(offered.Split(',')[int.Parse(stop)]);
            },
        };
        var picks = new Gambler(GameRig.Content, "GloriousWings", new Taste())
        {
            Watch = result => grands = Math.Max(grands, Play(result, "103") is [_, _, _, _, var finds, ..] ? finds.Split(',').Count("3".Equals) : 0),
        };
        var covers = new Gambler(GameRig.Content, "PearlPalace", new Taste())
        {
            Watch = result =>
            {
                string[] found = Play(result, "900")?[0].Split(',') ?? [];
                Assert.All(found.CountBy(jackpot => jackpot), jackpot => Assert.True(jackpot.Value >= 3));
                jackpots.UnionWith(found);
            },
        };
        for (int i = 0; i < 500; i++)
        {
            wheel.Play(20, "13,1,2,13,3,4,13,5,6,7,8,9,10,1,2");
            picks.Play(20, "tiers");
            covers.Play(20, "mini-jackpot");
        }
        Assert.Equal((5, true, "1,2,3"), (numbers.Count, grands > 1, string.Join(',', jackpots.Order())));
    }

    [Theory]
    [InlineData("PearlPalace", "major-jackpot", "1,2,3")]
    [InlineData("ZeusThunder", "grand-jackpot", "1,2,3,4")]
    [InlineData("ZeusThunder", "maxi-jackpot", "")]
    [InlineData("RagingBuffalo", "grand-jackpot", "")]
    public void Covers_hide_only_jackpots_that_the_machine_has(string machine, string won, string hidden)
    {
        string[]? found = null;
        var player = new Gambler(GameRig.Content, machine, new Taste()) { Watch = result => found = Play(result, "900")?[0].Split(',') };
        player.Play(20, won);
        Assert.Equal(hidden, string.Join(',', (found ?? []).Distinct().Order()));
    }

    /// <summary>The sections of one of the result's play data.</summary>
    static string[]? Play(XElement result, string type) => ((string?)result.Attribute("play") ?? "").Split(';')
        .FirstOrDefault(play => play.StartsWith(type + ":", StringComparison.Ordinal))?[(type.Length + 1)..].Split('_');

    [Fact]
    public void What_is_announced_comes_true()
    {
        var giants = new Gambler(GameRig.Content, "GorillaGiants", new Taste());
        var parade = new Gambler(GameRig.Content, "SugarParade", new Taste());
        var herd = new Gambler(GameRig.Content, "RagingBuffalo", new Taste())
        {
            Watch = result =>
            {
                if (Play(result, "120") is { } play)
                    Assert.Empty(play[1].Split(',').Except(result.Attribute("icons")!.Value.Split(',')));
            },
        };
        var bear = new Gambler(GameRig.Content, "PolarCatch", new Taste())
        {
            Watch = result =>
            {
                bool isCalled = Play(result, "147") is [_, _, _, not "", ..];
                Assert.Equal(result.Attribute("icons")!.Value.Split(',').Contains("15"), isCalled);
                Assert.False(isCalled && result.Attribute("won")!.Value == "0");
            },
        };
        for (int i = 0; i < 1500; i++)
        {
            Assert.True(giants.Play(20, "giant").Return > 1);
            Assert.False(parade.Play(20, "sugar-parade").HasGame);      // it would wipe off the symbols that win one
            herd.Play(20, "herd");
            bear.Play(20);
        }
    }

    [Theory]
    [InlineData("AmazonTreasure", "lock")]
    [InlineData("BlossomPeak", "gust")]
    [InlineData("CherrySpring", "fans")]
    [InlineData("CherrySpring", "butterfly")]
    [InlineData("CrystalCave", "stay")]
    [InlineData("DiamondNights", "blocks")]
    [InlineData("GorillaGiants", "block")]
    [InlineData("GorillaGiants", "growth")]
    [InlineData("JadeGarden", "twins")]
    [InlineData("LanternFestival", "phoenix")]
    [InlineData("LuckyDevil", "throw")]
    [InlineData("PiggyTower", "pigs")]
    [InlineData("RocketReels", "rocket")]
    [InlineData("ShamrockFields", "lucky-wilds")]
    [InlineData("SoaringEagle", "birds")]
    [InlineData("SoaringEagle", "swoop")]
    [InlineData("SurfCash", "wave")]
    [InlineData("ThunderDrums", "wilds")]
    [InlineData("ThunderPlains", "thunder-wilds")]
    [InlineData("TidalWilds", "waves")]
    [InlineData("TigerTrail", "chains")]
    [InlineData("TotemSpirits", "sweep")]
    [InlineData("TridentTides", "expand")]
    [InlineData("TridentTides", "respin")]
    [InlineData("WildRose", "jump")]
    [InlineData("WitchWays", "bewitched")]
    [InlineData("WolfMoon", "chains")]
    [InlineData("ZeusThunder", "storm")]
    public void A_great_show_always_wins(string machine, string round)
    {
        var gambler = new Gambler(GameRig.Content, machine, new Taste());
        Assert.All(Enumerable.Range(0, 100), _ => Assert.True(gambler.Play(20, round).Won > 0));
    }

    /// <summary>A sign has counted towards it, or said when it comes.</summary>
    /// <param name="show">What the result says when it does.</param>
    [Theory]
    [InlineData("CrystalCave", "13,1,2,13,3,4,13,5,6,7,8,9,10,1,2", "143:0_[0-9]")]
    [InlineData("EnchantedGlade", "free", "200:.*_true")]
    [InlineData("MiserGold", "", "198:[^_]*_[^_]*_[01]_")]
    [InlineData("PiggyTower", "free", "isExpWild")]
    [InlineData("PiggyTower", "top", "isExpWild")]
    [InlineData("SecretGarden", "", "151:_[^_]*_20_10_[0-9]")]
    [InlineData("TotemSpirits", "free", "145:.*_true")]
    public void What_has_been_waited_for_wins(string machine, string round, string show)
    {
        int shows = 0;
        var gambler = new Gambler(GameRig.Content, machine, new Taste())
        {
            Watch = result =>
            {
                if (!Regex.IsMatch($"{result}", show))
                    return;
                shows++;
                Assert.NotEqual("", result.Attribute("line")!.Value);
            },
        };
        while (shows < 100)
            gambler.Play(20, round);
    }

    [Fact]
    public void Wilds_of_a_show_stand_in_a_line_that_wins()
    {
        var random = new Random(1);
        foreach (Machine machine in new GameServer(new() { Content = GameRig.Content }).Desk<Catalogue>().Machines)
            foreach (Round round in machine.Rounds.Where(round => round.Every > 0))
                for (int i = 0; i < 50; i++)
                    if (round.Spins[0].Draw(machine, random) is { Wilds.Length: > 0 } spin)
                        Assert.True(new Deal(machine, 1, 0, spin, random).WinsThrough(spin.Wilds), $"{machine.Name} {round.Name}");

        int spreads = 0;
        var gambler = new Gambler(GameRig.Content, "CrystalCave", new Taste())
        {
            Watch = result =>
            {
                if (result.Attribute("isExpWild") is not { } spreaders)
                    return;
                spreads++;
                int[][] wins = [.. result.Attribute("line")!.Value.Split('|').Select(win => Machine.Numbers(win))];
                Assert.All(Machine.Numbers(spreaders.Value), cell => Assert.Contains(wins, win => win[2] > cell / 3));
            },
        };
        for (int i = 0; i < 2000; i++)
            gambler.Play(20);
        Assert.InRange(spreads, 80, 200);       // often enough to be met soon
    }

    /// <summary>Also when reels turn wild in that very spin, or its coins start respins.</summary>
    [Theory]
    [InlineData("MermaidCash", "respins")]
    [InlineData("ThunderPlains", "13,2,3,4,13,6,7,8,13,1,2,3,4,5,6")]
    public void What_shows_as_a_win_is_paid(string name, string round)
    {
        const int Bet = 20;
        Machine? machine = null;
        bool isFirst = true;
        var gambler = new Gambler(GameRig.Content, name, new Taste())
        {
            Watch = result =>
            {
                int[] cells = [.. result.Attribute("icons")!.Value.Split(',').Select(int.Parse)];
                if (Play(result, "109") is [_, _, { Length: > 0 } reels])
                    foreach (int reel in reels.Split(',').Select(int.Parse))
                        Array.Fill(cells, Symbols.Wild, 3 * reel, 3);
                if (isFirst || name == "ThunderPlains")         // respins pay their coins only
                    Assert.Equal($"{new Deal(machine!, Bet, 1, new(new("spin")) { Icons = cells }, new()).Win}", result.Attribute("win")!.Value);
                isFirst = false;
            },
        };
        machine = gambler.Machine;
        for (int i = 0; i < 100; i++, isFirst = true)
            gambler.Play(Bet, round);
    }

    /// <summary>Nearly always: what a machine lays on its reels may cover such a win.</summary>
    [Fact]
    public void A_newcomer_wins_two_of_his_first_five_spins()
    {
        const int Players = 100;
        Machine[] first = [.. new GameServer(new() { Content = GameRig.Content }).Desk<Catalogue>().Machines.Where(machine => machine.Level == 1)];
        var unlucky = first.AsParallel().Select(machine =>
        {
            var newcomers = new Newcomers(GameRig.Content, machine.Name);
            return (machine.Name, Count: Enumerable.Range(0, Players).Count(_ => newcomers.CountWins(5) < 2));
        });
        Assert.All(unlucky, machine => Assert.InRange(machine.Count, 0, Players / 10));
    }

    [Fact]
    public void In_what_a_newcomer_wins_out_of_turn_no_symbol_fails_to_do_what_it_does()
    {
        const int Spreader = 14;
        var newcomers = new Newcomers(GameRig.Content, "CrystalCave")
        {
            Watch = result =>
                Assert.Equal(result.Attribute("icons")!.Value.Split(',').Contains($"{Spreader}"), result.Attribute("isExpWild") != null),
        };
        for (int i = 0; i < 300; i++)
            newcomers.WaitForGame(30);
    }

    /// <summary>Nearly everybody meets what the game is about in his first minutes, whichever machine he begins with.</summary>
    [Fact]
    public void A_newcomer_soon_has_his_first_game()
    {
        const int Players = 150, Soon = 30;
        Machine[] first = [.. new GameServer(new() { Content = GameRig.Content }).Desk<Catalogue>().Machines.Where(machine => machine.Level <= 3)];
        var late = first.AsParallel().Select(machine =>
        {
            var newcomers = new Newcomers(GameRig.Content, machine.Name);
            return (machine.Name, Count: Enumerable.Range(0, Players).Count(_ => newcomers.WaitForGame(Soon + 1) > Soon));
        });
        Assert.All(late, machine => Assert.InRange(machine.Count, 0, Players / 20));
    }
}
