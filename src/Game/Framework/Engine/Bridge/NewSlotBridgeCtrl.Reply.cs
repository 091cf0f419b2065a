/*
 * Spreads the answer to a spin over the game's data objects. OldReslutDecode opens the text once
 * and hands the resulting document to each group of readers, then to Slots. The two analysis
 * methods open the reply themselves and leave without a change when it has no result.
 */
using System.Xml;
using static Game.Data.Machines.SpinReaders;

namespace Game.Framework.Engine.Bridge;

/// <summary>Here: the data objects read the answer to a spin, as it refreshes much more than the machine.</summary>
public partial class NewSlotBridgeCtrl
{
    public void OldReslutDecode(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Reply.Open(xml, tmpXmlDoc, out Reply root))
            return;
        XmlDocument document = root.Document;
        HandOn(xml, document, PlayerReaders);
        // The lambda is needed because a method with a third, optional parameter doesn't convert
        // to a delegate that takes two.
        HandOn(xml, document, LevelUpAnalysis, (reply, parsed) => FreeSpinAnalysis(reply, parsed));
        HandOn(xml, document, TournamentReaders);
        HandOn(xml, document, OfferReaders);
        Slots.ReadAchievements(root);
        Slots.ReadActivity(root);
        Slots.DailyBar_CallBack(root["result"].Text("task"), root["result"].Has("task") ? document : null);
    }

    public void LevelUpAnalysis(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Reply.Open(xml, tmpXmlDoc, out Reply root) || root["result"] is not { Exists: true } result)
            return;
        Player.TakeBalance(result);
        UnseenPrize.Note(result);
        // With a level-up in the reply, its exp is not read here.
        if (result.Has("isLvlUp"))
            Player.F_GetUserCanLevelUp();
        else if (result.Read("exp", out decimal all) && Settings.V_NoviceTips == 1)
            Player.F_SetPlayerExp(all, result.Decimal("cutexp"));
    }

    public void FreeSpinAnalysis(string xml, XmlDocument? tmpXmlDoc, bool resetPlg = false)
    {
        if (!Reply.Open(xml, tmpXmlDoc, out Reply root) || root["result"] is not { Exists: true } result)
            return;
        Slots.ReadFreeSpinsOfFramework(result);
    }
}
