namespace Game.Data.Commerce;

/// <summary>The boosters on sale, by kind.</summary>
public class PropMall
{
    public List<PropMallGroup> propMallGroup = [];
}
