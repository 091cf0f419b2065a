/*
 * Turns cells wild with coins from the bag, in one of two ways. NoDropGoldenBox throws them step
 * by step, following the groups of cells in WildPos. DropGoldenBox drops the bag and waits for a
 * tap, after which onClickTap shows the number of wilds and CreatWildAnimRow changes whole reels.
 * Both note in hasJackpot whether the jackpot's cell is among them, then call CheckJackpotEff and
 * finally ChangeWildEnd.
 */
using Game.Framework.Engine.PlayData;

namespace Game.PlayTypes.MoneyBag;

/// <summary>Here: the two ways in which the bag gives its coins.</summary>
public partial class PlayType_vuziziduzer_changewild_pre
{
    void NoDropGoldenBox(PlayType198Parse record)
    {
        SetBag(active);
        int steps = record.WildPos.Count;
        for (int i = 0; i < steps; i++)
        {
            string step = record.WildPos[i];
            // The first step waits one StepTime too, so the last one falls just as the bag goes
            // back to idel.
            After((i + 1) * StepTime, () => CreateWildAnim(step));
        }
        After(steps * StepTime, () => SetBag(idel));
        After(steps * StepTime + 1, CheckJackpotEff);
        After(steps * StepTime + 3.5f, ChangeWildEnd);
    }

    void CreateWildAnim(string step)
    {
        List<int> cells = Ints(step);
        // Once a step has held the jackpot's cell, later steps cannot clear the flag.
        hasJackpot |= Record is { } record && cells.Contains(record.JackpotPos);
        Sound("wildActive");
        cells.ForEach(CreatWildObj);
    }

    void CreatWildObj(int cell)
    {
        if (Put(Coins0, cell, FlyTf, -1, "wildAnim_") is not { } coin)
            return;
        FunctionUtil.MoveObj(coin, coin.Position with { Y = FirstCoinsHeight }, coin.Position, 0.45f);
        // Only the coin on the jackpot's cell gets the record's type; the others get 0.
        coin.Get<vuziziduzer_Coins0_pre>()?.Init(Record is { } record && cell == record.JackpotPos ? record.type : 0);
        wildList.Add(coin);
    }

    void DropGoldenBox()
    {
        SetBag(drop);
        Sound("BoxDrop");
        TapButtom.SetActive(true);
        this.TapInAutoSpins(nameof(onClickTap));
    }

    public void onClickTap()
    {
        // The button is hidden by the first tap, so a second one, by hand or from auto spins, does
        // nothing.
        if (!TapButtom.ActiveSelf)
            return;
        Sound("BoxTap");
        TapButtom.SetActive(false);
        SetBag(reelwild);
        guang.SetActive(false);
        After(3, () =>
        {
            WildTips.SetActive(true);
            WildTipsLabel.Text = (Record?.WildPos.Count ?? 0).ToString();
            After(2, () =>
            {
                WildTips.SetActive(false);
                CreatWildAnimRow();
            });
        });
    }

    void CreatWildAnimRow()
    {
        if (Record is { } record && Coins1?.Create(FlyTf) is { } coins)
        {
            coins.Position = new(0, 0, -20);
            coins.Get<vuziziduzer_Coins1_pre>()?.Init(Ints(string.Join(',', record.WildPos)),
                reel => Model.FindColIcons(reel).ForEach(cell => ChangeIconWild(Model.TramsfornIconColIndex(cell))));
            coins.Destroy(3.2f);
            hasJackpot = record.JackpotPos != NoJackpot;
            if (hasJackpot)
                MarkJackpot(record);
        }
        foreach (float seconds in (float[])[0, 1, 1.2f, 1.4f, 1.6f, 1.8f, 2, 2.2f])
            SoundAfter(seconds, "wildActive");
        // Scheduled even when there is no record or no coins, so that ChangeWildEnd is still
        // reached.
        After(2.5f, CheckJackpotEff);
        After(5, ChangeWildEnd);
    }
}
