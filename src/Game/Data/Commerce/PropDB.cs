using System.Xml;

namespace Game.Data.Commerce;

/// <summary>The player's boosters: what runs, what was just gained, what can be bought.</summary>
public partial class PropDB : ReplyDB
{
    /// <summary>A booster for free, until its popup has shown it.</summary>
    public PropDetail? surprisedProp;

    /// <summary>Gained with the last purchase, until the reward popup has shown them.</summary>
    public List<PropDetail> purchaseRewordProps = [];

    /// <summary>Running now. One that has run out stays with 0 seconds until the next reply.</summary>
    public List<PropDetail> playerLoginProps = [];

    public PropMall propMall = new();
    public long cashBackCoins, cashBackRate = 1;
    public bool showCashBackInfo;

    public void PropInfo_CallBack(string xml, XmlDocument? doc) { }

    public void PropInfo_FromShop_CallBack(string xml, XmlDocument? doc) { }

    public PropDetail? GetLoginPropDetail(int propType) => playerLoginProps.Find(prop => prop.propType == propType);

    public List<PropPay> GetAllPropPays() => [.. propMall.propMallGroup.SelectMany(group => group.propPays)];

    /// <summary>Once a second.</summary>
    public void BatchUpdateCd() { }
}
