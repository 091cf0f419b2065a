namespace Game.Data.Commerce;

/// <summary>The shop and the offers that run beside it.</summary>
public partial class ShopDB : ReplyDB
{
}
