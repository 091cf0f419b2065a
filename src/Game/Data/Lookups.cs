namespace Game.Data;

static class Lookups
{
    /// <summary>The entry, or none and a log line.</summary>
    public static TValue? Find<TKey, TValue>(this IDictionary<TKey, TValue> table, TKey key, string complaint) where TValue : class
    {
        if (table.TryGetValue(key, out TValue? entry))
            return entry;
        Log.Error(complaint);
        return null;
    }
}
