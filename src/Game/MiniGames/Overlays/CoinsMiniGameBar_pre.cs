using Game.Features;

namespace Game.MiniGames.Overlays;

/// <summary>Four jackpots above the reels, and the coins on them that may open the game for one.</summary>
public class CoinsMiniGameBar_pre : MachineBar
{
    const int Rows = 3;

    public Template CoinsObj = null!;
    public Node CoinsFather = null!;

    public void InitScr() => Hear(EM_GAMEEVENT.ReelLanded, EM_GAMEEVENT.StartSpin);

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.StartSpin)
        {
            Machine.CoinsMiniGameCollectPos = "";
            foreach (Node coin in CoinsFather.Children.ToList())
                coin.Destroy();
            return;
        }
        int reel = int.Parse(Parameter1!);
        foreach (int cell in new Fields(Machine.CoinsMiniGameCollectPos, ',', "cells").Ints().Where(cell => cell / Rows == reel))
        {
            Node coin = CoinsObj.Create(CoinsFather);
            (coin.Name, coin.Position) = ($"{cell}_Coins", PlaceOf(cell) with { Z = 0 });
            MachineArt.Play("IconAppearClip");
        }
    }

    /// <summary>The game is about to open.</summary>
    public void CoinsAnim()
    {
        foreach (Node coin in CoinsFather.Children)
            coin.Get<TweenScale>()!.PlayForward();
    }
}
