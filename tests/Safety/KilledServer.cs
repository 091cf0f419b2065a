using System.Diagnostics;
using System.Text.Json;
using Game.Net.StandIns;
using Server;
using Server.Commerce;
using Server.Machines;
using Server.Players;
using Tests.Rig;

namespace Tests.Safety;

/// <summary>
/// A server that plays and sells in a process of its own until it is killed, at any moment. Whatever it has answered must be there
/// afterwards. ./test kills a few; any number: dotnet run -c Release --project tests -- kills 50 [SEED].
/// </summary>
static class KilledServer
{
    const string Device = "device", Pack = "coins.199";

    /// <summary>What an answer leaves: spins, purchases, coins, experience.</summary>
    sealed record Stand(int Spins, int Orders, long Coins, decimal Experience)
    {
        public static Stand Of(GameServer server)
        {
            Player player = server.Players.Single();
            return new(player.Get<Statistics.Counts>().Spins, server.House.Get<Purchases.Orders>().Paid.Count, player.Account.Coins, player.Account.Experience);
        }
    }

    static GameServer Open(string folder) => new(new() { Folder = folder, Content = GameRig.Content, Packages = GameRig.Packages, Key = Seal.Key });

    static void Buy(GameServer server, int order)
    {
        string receipt = $$"""{"productId":"{{Pack}}","orderId":"{{order}}"}""";
        server.Answer("getPayVerify", [new("status", "0"), new("pid", Pack), new("pay", receipt), new("sign", Seal.Of(receipt)), new("uuid", Device)]);
    }

    /// <summary>Tells each stand once it has been answered.</summary>
    public static void Play(string folder)
    {
        GameServer server = Open(folder);
        server.Answer("loading2", [new("uuid", Device)]);
        Machine machine = server.Desk<Catalogue>().Machines.Single(machine => machine.Name == "PearlPalace");
        while (true)
        {
            Stand stand = Stand.Of(server);
            Console.WriteLine(JsonSerializer.Serialize(stand));
            if (stand.Spins % 5 == 4 || stand.Coins < 1_000_000)
                Buy(server, stand.Orders);
            server.Answer("spin", [new("sid", $"{machine.Id}"), new("line", $"{machine.Lines.Count}"), new("bet", "20"), new("uuid", Device)]);
        }
    }

    /// <summary>Kills the server again and again, and returns what got lost.</summary>
    public static List<string> Kill(int times, int seed)
    {
        var random = new Random(seed);
        string folder = Directory.CreateTempSubdirectory("killed-server-").FullName;
        List<string> faults = [];
        Stand last = new(0, 0, 0, 0);
        int early = 0;
        for (int i = 0; i < times; i++)
        {
            using Process server = Process.Start(new ProcessStartInfo("dotnet", [typeof(KilledServer).Assembly.Location, "--killed-server", folder])
            {
                RedirectStandardOutput = true,
            })!;
            if (i % 4 == 3)
            {
                early++;
                Thread.Sleep(random.Next(1000));
            }
            else
                for (int answers = random.Next(1, 30); answers > 0; answers--)
                    last = JsonSerializer.Deserialize<Stand>(server.StandardOutput.ReadLine()!)!;
            Thread.Sleep(random.Next(20));
            server.Kill();
            if (server.StandardOutput.ReadToEnd().Split('\n').SkipLast(1).LastOrDefault() is { } line)       // what follows the last line's end is cut
                last = JsonSerializer.Deserialize<Stand>(line)!;

            using GameServer again = Open(folder);
            if (!again.Players.Any() && last.Coins == 0)
                continue;       // killed before there was anybody
            Stand now = Stand.Of(again);
            // one answer may have been written and not told
            if (now != last && (now.Spins - last.Spins, now.Orders - last.Orders) is not ((0, 1) or (1, 0) or (1, 1)))
                faults.Add($"kill {i + 1}: {last} was answered, {now} is there");
            for (int order = 0; order < now.Orders; order++)
                Buy(again, order);
            if (Stand.Of(again) != now)
                faults.Add($"kill {i + 1}: a purchase is paid twice");
            last = now;
        }
        Directory.Delete(folder, recursive: true);
        Console.WriteLine($"{times} kills, {early} of them at the start; {last.Spins} spins, {last.Orders} purchases, {faults.Count} faults");
        return faults;
    }
}
