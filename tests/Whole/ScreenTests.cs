using Server.Machines;
using Tests.Rig;

namespace Tests.Whole;

/// <summary>A machine's screen is calm: all its words can be read, at rest and in free spins.</summary>
public class ScreenTests
{
    /// <summary>Seconds that something may be wrong.</summary>
    const double Glance = 2.4;

    public static TheoryData<string> Machines => EveryMachineTests.Machines;

    [Theory]
    [MemberData(nameof(Machines))]
    public void All_words_can_be_read(string name)
    {
        using var table = new MachineTable(name, 30);
        if (table.World.Portrait)
            return;
        // what flies past may cover things
        var since = new Dictionary<string, double>();
        var faults = new SortedDictionary<string, string>();
        void Look()
        {
            if (table.Game.Root.m_AlertMgr.F_IsHasAlert())
                return;
            (string Who, string Fault)[] seen = [.. ScreenFaults.On(table.Player)];
            foreach (string gone in since.Keys.Except(seen.Select(one => one.Who)).ToArray())
                since.Remove(gone);
            foreach ((string who, string fault) in seen)
                if (!since.TryAdd(who, table.World.Now) && table.World.Now - since[who] > Glance)
                    faults.TryAdd(who, fault);
        }

        for (int i = 0; i < 32; i++)
        {
            table.Player.Wait(0.5f);
            Look();
        }
        table.Look = Look;
        table.Play(table.Machine.Names.Contains("free") ? "free" : table.Machine.Reels.Starts[^1] is not (15 or 20) ? "" : table.Scatters);
        Assert.True(faults.Count == 0, string.Join('\n', faults.Values));
    }
}
