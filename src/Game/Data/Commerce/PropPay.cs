namespace Game.Data.Commerce;

/// <summary>One way to buy a booster.</summary>
public class PropPay
{
    public int index;
    public string pid = "";
    public int day, vippo;
    public float price;
    public List<PropDetail> props = [];
}
