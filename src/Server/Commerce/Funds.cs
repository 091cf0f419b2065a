/*
 * Answers one action that shows, sells and pays funds. Answer first clears a fund that has run
 * out, then buys or collects, and last writes the state that results. Savings holds all that is
 * kept for the player; his diamonds are worked out from his level and what he has spent.
 */
using Server.Players;

namespace Server.Commerce;

/// <summary>Levels earn diamonds, and diamonds buy a fund: it pays coins and spin boosters in five steps, one a day.</summary>
sealed class Funds(GameServer server)
{
    public const string Action = "getFund";
    public const int FromLevel = 3;
    const int DiamondsOfLevel = 5, Steps = 5, Buy = 1, Collect = 2;

    /// <summary>In diamonds; a fund's number is its place here, from 1.</summary>
    static readonly int[] s_prices = [10, 25, 50];

    /// <summary>
    /// One fund at a time. Collected is also the index of the next step.
    /// </summary>
    public sealed class Savings
    {
        /// <summary>Diamonds spent, less those that funds have paid back.</summary>
        public int Spent;

        /// <summary>0 for none.</summary>
        public int Fund;

        /// <summary>Steps so far, and the day of the last.</summary>
        public int Collected;

        public DateTime Day;
    }

    sealed record Step(long Coins, int Wilds, int Doublers, int Diamonds);

    /// <summary>
    /// Fund must be 1 to 3. The last step of fund 2 pays 25 * 6 = 150 units, 4 of each booster and
    /// 5 diamonds; earlier steps pay no diamonds.
    /// </summary>
    static Step StepOf(Player player, int fund, int index) =>
        new(s_prices[fund - 1] * (2 + index) * player.Unit(), fund + index / 2, fund + index / 2, index == Steps - 1 ? s_prices[fund - 1] / 5 : 0);

    /// <summary>
    /// Level 10 with 25 spent leaves 25. New levels count by themselves.
    /// </summary>
    static int Diamonds(Player player) => DiamondsOfLevel * player.Account.Level - player.Get<Savings>().Spent;

    [Answers(Action)]
    void Answer(Request request)
    {
        Player player = request.Player;
        Savings savings = player.Get<Savings>();
        // Comes before the action, so that a new fund can be bought in the same request and Pay
        // never goes past the fifth step. Until the day ends the finished fund is still shown.
        if (savings.Collected == Steps && savings.Day != server.Now.Date)
            (savings.Fund, savings.Collected) = (0, 0);
        bool isDone = request.Number("action") switch
        {
            Buy => Sell(player, savings, request.Number("fund")),
            Collect => Pay(player, savings),
            _ => true,
        };
        request.TellBalance(request.Add("result", ("suc", isDone), ("diam", Diamonds(player))));
        request.Add("funds").With(s_prices.Select((price, place) => Xml.Element("fund", ("id", place + 1), ("diam", price))
            .With(Enumerable.Range(0, Steps).Select(index => StepOf(player, place + 1, index)).Select(step =>
                Xml.Element("step", ("coins", step.Coins), ("wild", step.Wilds), ("double", step.Doublers), ("diam", step.Diamonds))))));
        // The index of the step that can be collected now, or of the last one collected when
        // today's is taken.
        if (savings.Fund != 0)
            request.Add("owned", ("id", savings.Fund), ("collected", savings.Collected), ("due", IsDue(savings) ? savings.Collected : savings.Collected - 1));
    }

    /// <summary>
    /// Only today is compared: a missed day delays the steps but loses none.
    /// </summary>
    bool IsDue(Savings savings) => savings.Fund != 0 && savings.Day != server.Now.Date;

    static bool Sell(Player player, Savings savings, long fund)
    {
        // The range is checked before the price is looked up.
        if (savings.Fund != 0 || fund < 1 || fund > s_prices.Length || Diamonds(player) < s_prices[fund - 1])
            return false;
        // The day is unset, so the first step is due at once.
        savings.Spent += s_prices[fund - 1];
        (savings.Fund, savings.Day) = ((int)fund, default);
        return true;
    }

    bool Pay(Player player, Savings savings)
    {
        if (!IsDue(savings))
            return false;
        // Takes the step at the old count, then raises it.
        Step step = StepOf(player, savings.Fund, savings.Collected++);
        savings.Day = server.Now.Date;
        // Giving diamonds back means lowering what was spent.
        savings.Spent -= step.Diamonds;
        player.Pay(step.Coins, "Coin fund");
        SpinBoosters.Give(player, SpinBooster.Wild, step.Wilds);
        SpinBoosters.Give(player, SpinBooster.Doubler, step.Doublers);
        return true;
    }
}
