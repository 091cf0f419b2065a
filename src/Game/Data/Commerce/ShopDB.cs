using System.Xml;

namespace Game.Data.Commerce;

/// <summary>The shop and the offers that run beside it.</summary>
public partial class ShopDB : DataBase
{
    public XmlDocument m_xmlDoc = new();

    public override void F_InitData() { }

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }
}
