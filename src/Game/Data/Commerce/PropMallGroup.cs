/*
 * Groups the purchase options offered for one kind of booster.
 */
namespace Game.Data.Commerce;

public class PropMallGroup
{
    public int propType;
    public List<PropPay> propPays = [];
}
