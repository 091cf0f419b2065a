namespace Game.Data;

static class Lookups
{
    /// <summary>An entry of a table; when there is none, null and a line in the log.</summary>
    public static TValue? Find<TKey, TValue>(this IDictionary<TKey, TValue> table, TKey key, string complaint) where TValue : class
    {
        if (table.TryGetValue(key, out TValue? entry))
            return entry;
        Log.Error(complaint);
        return null;
    }
}
