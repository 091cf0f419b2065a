using System.Text.Json;
using System.Text.Json.Nodes;

namespace Server;

/// <summary>State by subject: each subject keeps a class of its own, saved under the class's name.</summary>
public abstract class Sections
{
    static readonly JsonSerializerOptions s_json = new() { IncludeFields = true };

    readonly Dictionary<Type, object> m_live = [];
    readonly JsonObject m_saved;

    protected Sections(JsonObject saved) => m_saved = saved;

    /// <summary>The state of one subject, new when there is none yet. What is changed in it is saved with the action.</summary>
    public T Get<T>() where T : class, new()
    {
        if (m_live.TryGetValue(typeof(T), out object? live))
            return (T)live;
        T state = m_saved[typeof(T).Name].Deserialize<T>(s_json) ?? new T();
        m_live[typeof(T)] = state;
        return state;
    }

    internal JsonObject Save()
    {
        foreach ((Type type, object state) in m_live)
            m_saved[type.Name] = JsonSerializer.SerializeToNode(state, type, s_json);
        return m_saved;
    }
}

/// <summary>One player's state.</summary>
public sealed class Player(string id, JsonObject saved) : Sections(saved)
{
    public string Id { get; } = id;

    public Account Account => Get<Account>();
}

/// <summary>What all players share: jackpots, tournaments.</summary>
public sealed class House(JsonObject saved) : Sections(saved);
