using System.IO.Compression;
using System.Text;
using Desktop.Scripts;
using Engine;
using Engine.Content;
using Engine.Scripting;
using Engine.Widgets;
using Game.Classic.Console;
using Game.Data.Machines;
using Server;
using Server.Machines;
using Server.Players;
using Tests.Content;

namespace Tests.Rig;

/// <summary>A machine in play, and a player who takes whatever comes. Only his way through the lobby is left out.</summary>
public sealed partial class MachineTable : IDisposable
{
    readonly PatientPlayer m_player;
    readonly string m_machine;

    /// <param name="level">
    /// From 2 on the player is no newcomer, who wins out of turn, and has all badges, so that no new ones pay in between. Any machine is open
    /// to him: he then has its level at least.
    /// </param>
    /// <param name="prepare">Changes the account before the game hears of it.</param>
    /// <param name="folder">Where an earlier table has left what game and server had stored.</param>
    public MachineTable(string machine = "PearlPalace", int level = 1, Action<Account>? prepare = null, string? edition = null, string? folder = null)
    {
        m_machine = machine;
        Game = new(edition: edition, folder: folder);
        m_player = new(Player, () =>
        {
            Seen.UnionWith(Player.Texts);
            Look?.Invoke();
        });
        Game.LogIn();
        Machine entered = Named();
        if (level > 1)
        {
            (Game.Account.Level, Game.Account.Coins) = (Math.Max(level, entered.Level), 50_000_000);
            entered.Admit(Game.Account);
            Statistics.Counts counts = OnServer.Get<Statistics.Counts>();
            (counts.Badges, counts.Spins) = (Enumerable.Range(1, 5).ToDictionary(kind => kind, _ => 9), 5);
        }
        prepare?.Invoke(Game.Account);
        Game.LogIn();
        Game.DB.m_LvDB.V_isNew = false;
        Game.Enter(machine);
        Heard = new(Game);
        PlayUntil(() => IsReady);
        Heard.Clear();
    }

    /// <summary>Sits down at the same machine with other settings, and with copies of its pictures under other names.</summary>
    /// <param name="slotsSet">Nodes that win over the machine's own.</param>
    /// <param name="pictures">Each as COPY=PICTURE.</param>
    public void Dress(string slotsSet, params string[] pictures) => Dress(own => own.Replace("</root>", slotsSet + "</root>"), pictures);

    public void Dress(Func<string, string> change, params string[] pictures)
    {
        using ZipArchive package = ZipFile.OpenRead(Path.Combine(HeadlessGame.Packages, "ms3", Machine.Name.ToLowerInvariant() + ".ab"));
        (string, byte[]) Read(ZipArchiveEntry entry, string name)
        {
            var bytes = new byte[entry.Length];
            using Stream stream = entry.Open();
            stream.ReadExactly(bytes);
            return (name, bytes);
        }
        string settings = change(Encoding.UTF8.GetString(Read(package.GetEntry("text/SlotsSet.xml")!, "").Item2));
        Game.Root.m_ResHelper.Package = Package.Open("dressed.ab", PackageOf.Bytes(
        [
            .. package.Entries.Where(entry => entry.Name != "SlotsSet.xml").Select(entry => Read(entry, entry.FullName)),
            ("text/SlotsSet.xml", Encoding.UTF8.GetBytes(settings)),
            .. pictures.Select(copy => copy.Split('=')).Select(copy => Read(package.GetEntry($"texture/{copy[1]}.png")!, $"texture/{copy[0]}.png")),
        ]));
        Game.DB.InitSlots();
        Game.GoTo(World.SceneName);
        PlayUntil(() => IsReady);
    }

    public GameRig Game { get; }
    public Pilot Player => Game.Player;
    public World World => Game.World;
    public SlotsMachineDB Slots => Game.DB.m_slotsDB;
    public GameConsole_pre Console => World.Find<GameConsole_pre>("GameConsole")!;

    /// <summary>The events since then; another scene isn't heard.</summary>
    public EventLog Heard { get; }

    /// <summary>Everything that stood on the screen while he played on.</summary>
    public HashSet<string> Seen { get; } = [];

    /// <summary>Called twice a second while he plays on.</summary>
    public Action? Look { get; set; }

    /// <summary>The player presses anything in popups and games.</summary>
    public bool IsCareless { set => m_player.IsCareless = value; }

    /// <summary>The next spin may come.</summary>
    public bool IsReady => m_player.CanSpin;

    /// <summary>The music that is heard, fanfares included. The reels only whirr.</summary>
    public string[] Tunes => [.. World.Sounds.Playing.Where(sound => sound is { IsPlaying: true, Paused: false, Volume: > 0, Clip.Seconds: > 5 })
        .Select(sound => sound.Clip.Name).Except(["spinbg1", "spinbg2", "RespinBg"])];

    public int Spins => Game.Requests.Count(request => request.Action == "spin");

    Player OnServer => Game.Server.Players.Single();

    /// <summary>A careless player may have logged out: then the game knows of no machine.</summary>
    public Machine Machine => Slots.V_NowMission is { } mission
        ? Game.Server.Desk<Catalogue>().Find(mission.Id)!
        : Named();

    /// <summary>The server leaves out a machine that it can't read, and logs why.</summary>
    Machine Named() => Game.Server.Desk<Catalogue>().Machines.SingleOrDefault(each => each.Name == m_machine)
        ?? throw new PilotException($"there is no machine {m_machine}; {string.Join('\n', Game.Errors)}");

    /// <summary>What the server keeps of this machine.</summary>
    public MachineState State => OnServer.Get<MachineStates>().Of(Machine);

    /// <summary>Symbols that win nothing.</summary>
    public string Blank => Icons(0, []);

    /// <summary>Symbols that win free spins.</summary>
    public string Scatters => Icons(13, [0, 4, 8]);

    /// <summary>Symbols without a win, with another one on some cells.</summary>
    /// <param name="size">When there are more cells than on the machine's own reels.</param>
    public string Icons(int symbol, int[] cells, int size = 0) => Icons(Machine, symbol, cells, size);

    public static string Icons(Machine machine, int symbol, int[] cells, int size = 0) =>
        string.Join(',', Enumerable.Range(0, Math.Max(size, machine.Reels.Starts[^1])).Select(cell => cells.Contains(cell) ? symbol : 1 + cell % 9));

    /// <summary>Presses the button; the next result shows these symbols, or plays the round of that name.</summary>
    public void Press(string icons = "")
    {
        Game.Root.m_PhoneHelper.AdminTestValue = icons == "" ? null : icons;
        Player.Press("Spin");
    }

    /// <summary>Presses the button; this is said in the server's place. Spins after that one are the server's again.</summary>
    public void PressTold(string play = "", string? icons = null, string more = "")
    {
        Tell(play, icons, more);
        Press();
    }

    public void Tell(string play = "", string? icons = null, string more = "") => Game.Reply("spin", _ =>
    {
        Game.Restore("spin");
        return $"""<root><result icons="{icons ?? Blank}" win="0" plg="{Game.Account.Coins}" {(play == "" ? "" : $"play='{play}'")} {more} /></root>""";
    });

    /// <summary>Presses the button, but can't pay.</summary>
    public void PressWithoutCoins()
    {
        long coins = Game.Account.Coins;
        Game.Account.Coins = Game.DB.m_LvDB.m_NowPoint = 1;
        Press();
        Player.Wait(1);
        Game.Account.Coins = Game.DB.m_LvDB.m_NowPoint = coins;
        PlayUntil(() => IsReady);
    }

    /// <summary>Plays a spin and all that it starts.</summary>
    public void Play(string icons = "")
    {
        Press(icons);
        PlayOut();
    }

    /// <summary>Wins free spins, asks for something in the first of them, and plays them out.</summary>
    public void PlayInFreeSpins(string asked)
    {
        Press(Scatters);
        int spins = Spins;
        PlayUntil(() => Spins > spins);
        Game.Root.m_PhoneHelper.AdminTestValue = asked;
        PlayOut();
    }

    /// <summary>Plays on until the next spin costs something, also through respins that let their player wait.</summary>
    public void PlayOut()
    {
        m_player.Finish();
        while (State.IsNextFree)
        {
            m_player.Until(() => !State.IsNextFree);
            m_player.Finish();
        }
    }

    /// <summary>Plays on until something has come about; returns the seconds that took.</summary>
    public double PlayUntil(Func<bool> condition)
    {
        double start = World.Now;
        m_player.Until(condition);
        return World.Now - start;
    }

    /// <summary>Leaves the machine where it is, and enters it again with what the lobby says of it.</summary>
    public void ComeBack()
    {
        Game.Enter(Slots.V_NowMission?.name ?? m_machine);
        Player.Wait(1);
    }

    /// <summary>The lobby fetches the album: without a visit there no packs are shown.</summary>
    public void FetchAlbum()
    {
        Game.GoTo("Scence");
        Player.Wait(10);
        ComeBack();
    }

    /// <summary>Lets the counters come to their end.</summary>
    public void Settle() => Player.Wait(8);

    /// <summary>The player sees the coins that he has.</summary>
    public void AssertPaid()
    {
        Settle();
        Assert.Equal($"{Game.Account.Coins:n0} {Game.Account.Coins:n0}", $"{Game.DB.m_LvDB.V_GetNowPoint:n0} {Coins:n0}");
    }

    /// <summary>The same; the text was seen on the way, and the next spin can come.</summary>
    public void AssertPaid(string text)
    {
        if (text != "")
            Assert.True(Seen.Contains(text), $"{text} wasn't seen, but {string.Join(" | ", Seen)}");
        AssertPaid();
        int spins = Spins;
        Play(Blank);
        Assert.True(Spins > spins);
    }

    /// <summary>Holds the button down for some seconds.</summary>
    public void Hold(float seconds)
    {
        World.Input.Move(World.Find("Spin")!.Get<TouchArea>()!.ScreenCenter);
        World.Input.Press();
        Player.Wait(seconds);
        World.Input.Release();
        World.Step();
    }

    public void Dispose() => Game.Dispose();
}
