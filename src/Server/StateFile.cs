using System.Buffers;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Server;

/// <summary>Everything the server remembers, in one file that is replaced as a whole: a kill at any moment leaves the old or the new one.</summary>
public sealed class StateFile
{
    readonly string? m_path;
    readonly Action<string> m_log;
    readonly Dictionary<string, Player> m_players = [];
    ArrayBufferWriter<byte> m_written = new(), m_fresh = new();

    /// <param name="path">Null keeps the state in memory only.</param>
    public StateFile(string? path, Action<string> log)
    {
        (m_path, m_log) = (path, log);
        Take(Read());
        Compose();
        (m_fresh, m_written) = (m_written, m_fresh);
    }

    public House House { get; private set; } = null!;
    public IReadOnlyDictionary<string, Player> Players => m_players;

    public Player Add()
    {
        int number = 100001;
        while (m_players.ContainsKey(number.ToString()))
            number++;
        var player = new Player(number.ToString(), []);
        m_players[player.Id] = player;
        return player;
    }

    void Take(JsonObject state)
    {
        House = new House(state["house"] as JsonObject ?? []);
        m_players.Clear();
        foreach ((string id, JsonNode? player) in state["players"] as JsonObject ?? [])
            if (player is JsonObject saved)
                m_players[id] = new Player(id, saved);
    }

    /// <summary>Takes back what has changed since the last save, after an action that broke off halfway.</summary>
    public void Revert() => Take((JsonObject)JsonNode.Parse(m_written.WrittenSpan)!);

    /// <summary>Writes what has changed; it is on the disk when this returns.</summary>
    public void Save()
    {
        Compose();
        if (m_fresh.WrittenSpan.SequenceEqual(m_written.WrittenSpan))
            return;
        if (m_path != null)
            Write(m_fresh.WrittenSpan);
        (m_fresh, m_written) = (m_written, m_fresh);
    }

    void Compose()
    {
        m_fresh.Clear();
        using var writer = new Utf8JsonWriter(m_fresh);
        writer.WriteStartObject();
        writer.WritePropertyName("house");
        House.Write(writer);
        writer.WriteStartObject("players");
        foreach (Player player in m_players.Values)
        {
            writer.WritePropertyName(player.Id);
            player.Write(writer);
        }
        writer.WriteEndObject();
        writer.WriteEndObject();
    }

    void Write(ReadOnlySpan<byte> text)
    {
        string fresh = m_path + ".new";
        using (FileStream file = File.Create(fresh))
        {
            file.Write(text);
            file.Flush(flushToDisk: true);
        }
        File.Move(fresh, m_path!, overwrite: true);
    }

    JsonObject Read()
    {
        if (m_path is null || !File.Exists(m_path))
            return [];
        try
        {
            return JsonNode.Parse(File.ReadAllText(m_path)) as JsonObject ?? throw new JsonException("no object");
        }
        catch (JsonException error)
        {
            string aside = $"{m_path}.broken";
            File.Move(m_path, aside, overwrite: true);
            m_log($"{m_path} can't be read ({error.Message}); it is kept as {aside}, and the server starts anew");
            return [];
        }
    }
}
