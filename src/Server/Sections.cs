using System.Text.Json;
using System.Text.Json.Nodes;

namespace Server;

/// <summary>What the server remembers, by subject: each subject keeps a class of its own, saved under the class's name.</summary>
public abstract class Sections
{
    static readonly JsonSerializerOptions s_json = new() { IncludeFields = true };

    readonly Dictionary<string, object> m_live = [];
    readonly JsonObject m_saved;

    protected Sections(JsonObject saved) => m_saved = saved;

    /// <summary>The state of one subject, new when there is none yet. What is changed in it is saved with the action.</summary>
    public T Get<T>() where T : class, new()
    {
        string name = typeof(T).Name;
        if (m_live.TryGetValue(name, out object? live))
            return (T)live;
        T? state = null;
        try
        {
            state = m_saved[name].Deserialize<T>(s_json);
        }
        catch (JsonException) when (typeof(T) != typeof(Account))
        {
            m_saved[$"{name}.broken"] = m_saved[name]!.DeepClone();     // the subject begins anew
        }
        m_saved.Remove(name);
        state ??= new T();
        m_live[name] = state;
        return state;
    }

    internal void Write(Utf8JsonWriter writer)
    {
        writer.WriteStartObject();
        foreach ((string name, object state) in m_live)
        {
            writer.WritePropertyName(name);
            JsonSerializer.Serialize(writer, state, state.GetType(), s_json);
        }
        foreach ((string name, JsonNode? state) in m_saved)     // what hasn't been asked for yet
        {
            writer.WritePropertyName(name);
            if (state is null)
                writer.WriteNullValue();
            else
                state.WriteTo(writer);
        }
        writer.WriteEndObject();
    }
}
