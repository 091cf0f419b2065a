using Game.Commerce.Offers;

namespace Game.Lobby;

/// <summary>Invites the player to the room for high bets.</summary>
public class HighrollerPop_pre : OfferPopup
{
    protected override ShopDB.PopData? Offer => Shop.highrollerPopData;

    public override void OnClickGoto()
    {
        Close();
        if (!DB.IsInGameScene)
        {
            Send(EM_GAMEEVENT.EnterHigtLImitView);
            return;
        }
        Global.sceneTabShowType = SceneTabShowType.HighRoller;
        Global.EnterHighRollerFromGame = true;
        DB.BackHall();
    }

    public override void OnClickClose()
    {
        Log.Info(".......... HighrollerPop ");
        Shop.highrollerPopData = null;
        Close();
    }
}
