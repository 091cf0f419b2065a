namespace Server.Machines;

/// <summary>Draws by chance: one of some values, several of them, or a place by its weight.</summary>
static class Luck
{
    /// <summary>The more often a value is named, the likelier it is.</summary>
    public static T OneOf<T>(this Random random, params ReadOnlySpan<T> values) => values[random.Next(values.Length)];

    public static bool OnceIn(this Random random, double times) => times > 0 && random.NextDouble() * times < 1;

    /// <summary>Draws a place in the list; the higher its weight, the likelier it is.</summary>
    public static int Weigh(this Random random, params ReadOnlySpan<int> weights)
    {
        int sum = 0, place = 0;
        foreach (int weight in weights)
            sum += weight;
        for (int left = random.Next(sum); (left -= weights[place]) >= 0;)
            place++;
        return place;
    }

    public static T Weigh<T>(this Random random, (T Value, int Weight)[] choices) =>
        choices[random.Weigh([.. choices.Select(choice => choice.Weight)])].Value;

    /// <summary>Draws some of the choices, each once, and keeps their order.</summary>
    public static int[] Pick(this Random random, int count, IEnumerable<int> choices)
    {
        int[] all = [.. choices];
        random.Shuffle(all);
        return [.. all.Take(count).Order()];
    }

    public static T[] Shuffled<T>(this IEnumerable<T> items, Random random)
    {
        T[] all = [.. items];
        random.Shuffle(all);
        return all;
    }
}
