namespace Game.Commerce.Offers;

/// <summary>The piggy bank as promotions and banners name it, ready to be shown.</summary>
sealed record PiggyOffer(string Pid, string Price, string Saved, string Total, string VipPoints)
{
    /// <summary>Null unless the text has all its parts.</summary>
    public static PiggyOffer? Read(string text) => text.Split('_') is [var pid, var price, var saved, var total, var points, ..]
        ? new(pid, price, FunctionUtil.Grouped(saved), FunctionUtil.Grouped(total), FunctionUtil.Grouped(points))
        : null;
}
