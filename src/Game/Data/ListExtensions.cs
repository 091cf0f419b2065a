namespace Game.Data;

public static class ListExtensions
{
    /// <summary>Replaces what is in a list that others hold, too.</summary>
    public static void Refill<T>(this List<T> list, IEnumerable<T> items)
    {
        list.Clear();
        list.AddRange(items);
    }
}
