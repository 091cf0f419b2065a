using System.Net;
using System.Xml.Linq;
using Server;

namespace Tests.Server;

public class GameServerTests
{
    static readonly KeyValuePair<string, string>[] s_guest = [new("uuid", "device-1"), new("id", "0")];

    static string NewFolder() => Directory.CreateTempSubdirectory("server").FullName;

    [Fact]
    public void UnknownActionsGetAnEmptyRootAndALogLine()
    {
        var lines = new List<string>();
        var server = new GameServer(new() { Log = lines.Add });

        Assert.Equal("<root />", server.Answer("noSuchThing", s_guest));
        Assert.Contains("noSuchThing", Assert.Single(lines));
    }

    /// <summary>State is saved under the plain name of its class: two of one name would take each other's place.</summary>
    [Fact]
    public void NoTwoClassesThatCanHoldStateShareAName() => Assert.Empty(
        from type in typeof(GameServer).Assembly.GetTypes()
        where type is { IsClass: true } && !type.Name.Contains('<') && type.GetConstructor([]) != null
            && (type.GetFields().Any(field => !field.IsStatic) || type.GetProperties().Any(property => property.CanWrite))
        group type.FullName by type.Name into namesakes
        where namesakes.Count() > 1
        select string.Join(" and ", namesakes));

    [Fact]
    public void StateSurvivesAKillBetweenTwoActions()
    {
        string folder = NewFolder();
        var server = new GameServer(new() { Folder = folder });
        server.Answer("getVersion", s_guest);
        server.Players.Single().Account.Coins = 123;
        server.Answer("getVersion", s_guest);
        File.WriteAllText(Path.Combine(folder, "server.json.new"), "{ half a fi");

        Assert.Equal(123, new GameServer(new() { Folder = folder }).Players.Single().Account.Coins);
    }

    [Fact]
    public void AFailureRightAfterTheStartLosesNothing()
    {
        string folder = NewFolder();
        new GameServer(new() { Folder = folder }).Answer("getVersion", s_guest);
        bool fails = true;
        var server = new GameServer(new() { Folder = folder, Clock = () => fails ? throw new InvalidOperationException() : DateTime.UtcNow });

        Assert.Contains("99999", server.Answer("getSlotDynamicInfo", s_guest));
        fails = false;
        server.Answer("getSlotDynamicInfo", [new("uuid", "device-2"), new("id", "0")]);

        Assert.Equal(2, new GameServer(new() { Folder = folder }).Players.Count());
    }

    [Fact]
    public void ADamagedStateFileIsSetAside()
    {
        string folder = NewFolder();
        File.WriteAllText(Path.Combine(folder, "server.json"), "{ \"players\": ");
        var lines = new List<string>();

        Assert.Empty(new GameServer(new() { Folder = folder, Log = lines.Add }).Players);
        Assert.True(File.Exists(Path.Combine(folder, "server.json.broken")));
        Assert.Single(lines);
    }

    [Fact]
    public void NobodyActsInAnotherPlayersName()
    {
        var server = new GameServer(new());
        server.Answer("getVersion", s_guest);
        string id = server.Players.Single().Id;

        server.Answer("getVersion", [new("uuid", "device-2"), new("id", id)]);

        Assert.Equal(2, server.Players.Count());
        Assert.Equal(["device-1"], server.Players.First().Account.Devices);
    }

    [Fact]
    public async Task FilesComeFromThePackagesFolderOnly()
    {
        string folder = NewFolder();
        Directory.CreateDirectory(Path.Combine(folder, "out/ms3"));
        File.WriteAllText(Path.Combine(folder, "out/ms3/pearl.ab"), "package");
        File.WriteAllText(Path.Combine(folder, "secret"), "secret");
        using var client = new HttpClient(new LocalHandler(new GameServer(new() { Packages = Path.Combine(folder, "out") })));

        Assert.Equal("package", await client.GetStringAsync("http://local/files/ms3/pearl.ab"));
        Assert.Equal(HttpStatusCode.NotFound, (await client.GetAsync("http://local/files/..%2Fsecret")).StatusCode);
    }

    [Fact]
    public async Task AGameCanPlayOverALoopbackPort()
    {
        using var listener = new Listener(new(new()), 18432);
        using var client = new HttpClient();
        HttpResponseMessage reply = await client.PostAsync(listener.Address + "slot/loading2", new FormUrlEncodedContent(s_guest));

        var game = XElement.Parse(await reply.Content.ReadAsStringAsync()).Element("game")!;
        Assert.Equal("localhost:18432", game.Attribute("server")!.Value);
    }
}
