namespace Game.Lobby;

/// <summary>Invites the player to the room for high bets.</summary>
public class HighrollerPop_pre : OfferPopup
{
    protected override ShopDB.PopData? Offer => Data.m_ShopDB.highrollerPopData;

    public override void OnClickGoto()
    {
        Close();
        if (!Data.IsInGameScene)
        {
            m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.EnterHigtLImitView);
            return;
        }
        Data.globalDB.sceneTabShowType = SceneTabShowType.HighRoller;
        Data.globalDB.EnterHighRollerFromGame = true;
        Data.BackHall();
    }

    public override void OnClickClose()
    {
        Log.Info(".......... HighrollerPop ");
        Data.m_ShopDB.highrollerPopData = null;
        Close();
    }
}
