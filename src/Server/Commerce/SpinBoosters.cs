namespace Server.Commerce;

/// <summary>The spin boosters that a player holds.</summary>
sealed class SpinBoosters
{
    public sealed class BoosterStock
    {
        /// <summary>How many of each kind.</summary>
        public Dictionary<int, int> Left = [];
    }

    public static void Give(Player player, SpinBooster booster, int count)
    {
        Dictionary<int, int> left = player.Get<BoosterStock>().Left;
        left[booster.Kind] = left.GetValueOrDefault(booster.Kind) + count;
    }

    /// <summary>Spends the one that a spin asks for, if the player has it.</summary>
    public static SpinBooster Take(Request request)
    {
        SpinBooster? asked = Array.Find([SpinBooster.Wild, SpinBooster.Doubler], booster => booster.Kind == request.Number("prop"));
        if (asked is null || request.Player.Get<BoosterStock>().Left.GetValueOrDefault(asked.Kind) < 1)
            return SpinBooster.None;
        Give(request.Player, asked, -1);
        return asked;
    }

    /// <summary>In a machine the game counts for itself.</summary>
    [AddsTo(Shared.Lobby, Funds.Action)]
    void Tell(Request request) =>
        request.Add("spinProps")
            .With(request.Player.Get<BoosterStock>().Left.Select(stock => Xml.Element("prop", ("type", stock.Key), ("count", stock.Value))));
}
