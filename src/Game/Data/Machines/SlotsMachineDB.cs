using System.Xml;

namespace Game.Data.Machines;

/// <summary>
/// The machine being played: what it has, what is bet, and what the last spin brought. Views read it, and take
/// back what they have shown. The lists are shared: getters hand out the list itself.
/// </summary>
public partial class SlotsMachineDB : DataBase
{
    public MissionDB.MissionInfo m_NowMission = null!; // the machine being played
    public string? m_BigAlertName { get; private set; } // name of the full-screen popup to show in the "BigAlert" scene
    string? m_BigAlertBackScence; // scene to return to from "BigAlert"
    public MissionDB.MissionInfo? m_BigAlertMission { get; private set; } // machine to return into from "BigAlert"
    public string SlotFrameworkType = "default"; // "default": the classic framework; anything else hands spins to the configurable one
    public string SlotFrameworkPlay { get; private set; } = "default"; // play set of the configurable framework
    public string SlotFrameworkMiniGame { get; private set; } = "default"; // mini-game set of the configurable framework
    public float SlotFrameworkPlayScale { get; private set; } = -1; // -1: not given
    bool isFirstInit = true; // the first stake after an entry is announced twice
    List<int> m_iconStyle = []; // the symbols of the machine, the pool of the fillers; a double entry is drawn twice as often
    XmlDocument m_xmlDoc = new(); // the document read last

    /// <summary>Remembers the way back from a board that fills the screen.</summary>
    /// <param name="from">"game" or "scence".</param>
    public void LeaveFor(string? board, string? from) => (m_BigAlertMission, m_BigAlertName, m_BigAlertBackScence) = (m_NowMission, board, from);

    public bool ReturnsToMachine => m_BigAlertBackScence == "game" && m_BigAlertMission != null;

    /// <summary>In the lobby nothing of the machine is due any more.</summary>
    public void Leave()
    {
        M_RandomActivityType = "";
        UockSpin = HasCollectIconJackPot = HasCollectWild = HasTopCollect = m_hasOnceJackPotCollect = m_hasCollectSprite = false;
        FullScreenHeight = 1560;
    }

    // The object is filled only by entering a machine and by its spins.
    public override void F_InitData() { }

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }
}
