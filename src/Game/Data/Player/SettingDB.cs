using System.Xml;

namespace Game.Data.Player;

/// <summary>The client's own settings and flags, and the offers and events that the server runs for this player.</summary>
public partial class SettingDB : DataBase
{
    /// <summary>The reply that was read last. Readers of one reply share it.</summary>
    public XmlDocument m_xmlDoc = new();

    public override void F_InitData() { }

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }
}
