using Game.Cards;
using Game.Core;
using Server.Cards;
using Tests.Commerce;

namespace Tests.Cards;

public sealed class PurchaseTests : Customer
{
    [Fact]
    public void Coins_from_the_shop_come_with_a_super_pack()
    {
        Known.Get<CardCollection>().Level = 1;
        AmazingCards_LoadAB_pre.Instance!.ABLoaderFinish = 2;
        Rig.Show(EM_AlertStyle.ShopNew2, "0");
        Press("$4.99");
        Player.Until("THANK YOU!");
        for (int popups = 0; popups < 6 && !Player.Sees("A super pack from purchasing"); popups++)
        {
            Player.Back();
            Player.Wait(3);
        }
        Player.Until("You won 6 Dazozuz Cards from purchasing!");
        Assert.Equal(6, Known.Get<CardCollection>().Copies.Values.Sum());
    }
}
