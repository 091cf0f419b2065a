using Desktop.Scripts;
using Engine;
using Engine.Scripting;
using Game.Net;
using Server;

namespace Benchmarks;

/// <summary>The whole game with its server in one process, in the lobby or at a machine, at rest.</summary>
sealed class Table : IDisposable
{
    public const string Classic = "PearlPalace", Configurable = "CosmicFortune";

    readonly string m_folder = Directory.CreateTempSubdirectory("benchmark-").FullName;
    readonly GameServer m_server;

    /// <param name="machine">Null for the lobby.</param>
    /// <param name="step">Takes the place of the world's own step. Server and disk then take their own time, as they do for players.</param>
    public Table(string? machine, Action<World>? step = null)
    {
        m_server = new(new() { Content = Running.Written, Packages = Running.Built, Random = new(1), TakesOrders = true });
        WebCall.Client = new HttpClient(new LocalHandler(m_server, inline: step is null));
        World = Running.Begin("Scence", m_folder);
        World.WorksAside = step != null;
        Pilot = new(World, () => (step ?? (world => world.Step()))(World));
        if (machine is null)
            ShortWay.LogIn(Pilot);
        else
            ShortWay.Enter(Pilot, machine);
        Player = new(Pilot);
        Player.Finish();
    }

    public World World { get; }
    public Pilot Pilot { get; }
    public PatientPlayer Player { get; }

    public void Dispose()
    {
        World.Root.Destroy();
        World.FinishAside();
        m_server.Dispose();
        Directory.Delete(m_folder, recursive: true);
    }
}
