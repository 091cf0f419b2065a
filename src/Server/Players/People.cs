namespace Server.Players;

/// <summary>An invented player. The game can't tell him from a real one.</summary>
public sealed record Person(int Number, string Name, int Level, int VipLevel)
{
    public string Id => (200_001 + Number).ToString();

    /// <summary>The first are friends of whoever logs in with the sandbox's Facebook.</summary>
    public string FacebookId => (700_100 + Number).ToString();

    /// <summary>One of the game's built-in pictures.</summary>
    public long Avatar => 1 + long.Parse(FacebookId) % 29;

    /// <summary>How well he does, from 0 to 1: the same for the same occasion.</summary>
    public double Luck(string occasion) => Draw($"{occasion}/{Number}");

    /// <summary>The same for what concerns nobody in particular.</summary>
    public static double Draw(string occasion)
    {
        uint hash = 2166136261;
        foreach (char sign in occasion)
            hash = unchecked((hash ^ sign) * 16777619);
        hash ^= hash >> 15;
        hash = unchecked(hash * 2246822519);
        hash ^= hash >> 13;
        return hash / (double)uint.MaxValue;
    }
}

/// <summary>The invented players whom one meets in tournaments, on boards and among one's friends.</summary>
sealed class People(GameServer server)
{
    const int Friends = 12;

    /// <summary>Spins in a day of who plays least, and of who plays most.</summary>
    const int FewestSpins = 10, MostSpins = 200;

    static readonly string[] s_names =
    [
        "Marina Bell", "Oscar Finn", "Pearl Harper", "Rafe Waters", "Coral Dean", "Jonas Reed", "Lena Marsh", "Tobias Crane",
        "Ivy Sandoval", "Marco Bianchi", "Nadia Petrova", "Kenji Mori", "Greta Lindholm", "Samuel Okoro", "Clara Dufour", "Mateo Rivas",
        "Hana Suzuki", "Elias Brandt", "Noor Haddad", "Ruby Lockhart", "Felix Novak", "Amara Diallo", "Stella Kowalski", "Hugo Ferrand",
        "Priya Nair", "Logan Pike", "Yara Mendes", "Otto Keller", "Bianca Rossi", "Caleb Stone", "Mei Tanaka", "Ingrid Solberg",
        "Dante Russo", "Freya Holt", "Omar Farouk", "June Whitaker", "Pavel Dvorak", "Rosa Delgado", "Theo Lambert", "Wren Calloway",
    ];

    /// <summary>Enough to fill the boards: first names come again with other family names.</summary>
    readonly Person[] m_newcomers = [.. Enumerable.Range(0, 3 * s_names.Length).Select(number =>
        new Person(number, $"{Name(number, 0)} {Name(number + 7 * (number / s_names.Length), 1)}", 3 + number * 37 % 90, number * 5 % 7))];

    /// <summary>All of them as they are at a moment: since the first player came they have reached new levels, each at a pace of his own.</summary>
    public IReadOnlyList<Person> At(DateTime moment)
    {
        double days = Math.Max(0, (moment - server.Players.Select(player => player.Account.Created).DefaultIfEmpty(moment).Min()).TotalDays);
        return [.. m_newcomers.Select(person => person with { Level = LevelAfter(person, days) })];
    }

    /// <summary>As a level takes two spins more than the last one, all of them together are about its square.</summary>
    static int LevelAfter(Person person, double days)
    {
        double spins = FewestSpins + (MostSpins - FewestSpins) * Math.Pow(person.Luck("pace"), 2);
        return (int)Math.Sqrt(person.Level * person.Level + days * spins);
    }

    /// <summary>Those whom the player has for friends, or who would like to be.</summary>
    public IReadOnlyList<Person> All => [.. At(server.Now).Take(s_names.Length)];

    static string Name(int number, int word) => s_names[number % s_names.Length].Split(' ')[word];

    public sealed class Circle
    {
        /// <summary>Friends whose requests he has accepted.</summary>
        public List<string> Ids = [];
    }

    public IReadOnlyList<Person> FriendsOf(Player player) =>
        [.. All.Take(Friends), .. player.Get<Circle>().Ids.Select(id => All.FirstOrDefault(person => person.Id == id)).OfType<Person>()];

    /// <summary>Somebody whom he doesn't know yet, another one each day; null when he knows them all.</summary>
    public Person? StrangerTo(Player player, int day)
    {
        Person[] strangers = [.. All.ExceptBy(FriendsOf(player).Select(friend => friend.Id), person => person.Id)];
        return strangers.Length == 0 ? null : strangers[day % strangers.Length];
    }
}
