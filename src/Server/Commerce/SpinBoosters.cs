using System.Xml.Linq;
using Server.Machines;

namespace Server.Commerce;

/// <summary>Boosters that one spin uses up: a few wilds, or twice the win.</summary>
sealed class SpinBoosters
{
    const int Wild = 1001, Doubler = 1002;

    public sealed class BoosterStock
    {
        /// <summary>How many of each kind.</summary>
        public Dictionary<int, int> Left = new() { [Wild] = 0, [Doubler] = 0 };
    }

    public static void Give(Player player, int wilds, int doublers)
    {
        Dictionary<int, int> left = player.Get<BoosterStock>().Left;
        left[Wild] += wilds;
        left[Doubler] += doublers;
    }

    /// <summary>Spends the one that a spin asks for, if the player has it.</summary>
    public static Boost Take(Request request)
    {
        Dictionary<int, int> left = request.Player.Get<BoosterStock>().Left;
        int kind = (int)request.Number("prop");
        if (left.GetValueOrDefault(kind) < 1)
            return Boost.None;
        left[kind]--;
        return kind == Wild ? new(Wilds: 3, Times: 1) : new(Wilds: 0, Times: 2);
    }

    public static void TellUse(XElement result, Boost boost, Deal deal)
    {
        if (boost != Boost.None)
            result.SetAttributeValue("props", boost.Wilds > 0 ? $"{Wild}:{string.Join(',', deal.BoostedCells)}" : $"{Doubler}:{boost.Times}");
    }

    public static void Tell(Request request) =>
        request.Add("spinProps").With(request.Player.Get<BoosterStock>().Left.Select(stock => Xml.Element("prop", ("type", stock.Key), ("count", stock.Value))));

    /// <summary>Between two visits to the lobby the game counts for itself.</summary>
    [AddsTo(Shared.Lobby)]
    void TellInLobby(Request request) => Tell(request);
}
