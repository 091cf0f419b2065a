using System.Xml.Linq;
using Server.Players;

namespace Server.Commerce;

/// <summary>Something that the store sells.</summary>
/// <param name="Pid">Without "_", which joins it to its price in some replies.</param>
/// <param name="Units">Coins, in the measure that grows with the player's level.</param>
/// <param name="Days">A card that pays its coins every day for so long.</param>
sealed record Product(string Pid, decimal Price, long Units, int VipPoints, int Days = 0)
{
    /// <summary>What it is, when it isn't coins.</summary>
    public string Title { get; init; } = "";

    public Booster[] Boosters { get; init; } = [];

    /// <summary>The share of its coins that the shop doesn't give for this price.</summary>
    public decimal? More { get; init; }

    /// <summary>Coins at once: the shop's sale makes them more, and the first of them is the first purchase.</summary>
    public bool IsPack => Units > 0 && Days == 0;

    public long CoinsFor(Player player) => Units * player.Unit();

    /// <summary>As most replies describe a product, with what one of them says besides.</summary>
    public XElement Write(string name, Player player, params ReadOnlySpan<(string Name, object? Value)> besides) =>
        Xml.Element(name, [("pid", Pid), ("price", Price), ("value", CoinsFor(player)), ("vippo", VipPoints), ("more", More), .. besides])
            .With(WriteBoosters(name is "premium" or "specialmall" ? "leftTime" : "time"));

    /// <param name="time">Name of the attribute with their seconds.</param>
    public IEnumerable<XElement> WriteBoosters(string time = "time") => Boosters.Select(booster => booster.Write(time));
}
