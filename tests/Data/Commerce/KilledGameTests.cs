using Game.Net.StandIns;
using Tests.Rig;

namespace Tests.Data.Commerce;

public sealed class KilledGameTests(KilledGames killed) : IClassFixture<KilledGames>
{
    const long FirstCoins = 1_000_000, PaidCoins = 200_000;

    [Theory]
    [InlineData("the store asks", false)]
    [InlineData("the store has been paid", true)]
    [InlineData("the server is asked", true)]
    [InlineData("the server has paid", true)]
    [InlineData("the reply is there", true)]
    [InlineData("the coins are counted", true)]
    public void An_interrupted_purchase_is_paid_once_at_the_next_start(string step, bool isPaid)
    {
        string folder = killed.FolderOf(step);
        for (int start = 0; start < 2; start++)
        {
            using var game = new GameRig(folder: folder);
            game.LogIn();
            game.GoTo("Scence");        // the lobby sees to it
            game.Player.Until(() => !game.DB.m_SettingDB.IfLastPurchase(), () => "the purchase stays pending");
            if (start == 0 && isPaid && step != "the coins are counted")        // by then his receipt was due
                game.Player.Until("THANK YOU!");

            long coins = FirstCoins + (isPaid ? PaidCoins : 0);
            Assert.Equal((coins, coins), (game.Account.Coins, game.DB.m_LvDB.V_GetNowPoint));
            Assert.Empty(SandboxStore.Unfinished);
        }
    }
}
