using Game.Commerce.Offers;

namespace Game.Lobby;

/// <summary>Invites the player to the room for high bets.</summary>
public class HighrollerPop_pre() : Reminder("HighrollerPop")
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

    protected override void Forget() => Shop.highrollerPopData = null;
}
