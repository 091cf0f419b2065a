namespace Game.Data.Commerce;

/// <summary>Which boosters the player has read of, so that no window tells him of the same ones again.</summary>
public partial class PropDB
{
    static string[] Told
    {
        get => Engine.World.Current.Settings.Text("BoostersTold").Split(',');
        set => Engine.World.Current.Settings.Set("BoostersTold", string.Join(',', value));
    }

    /// <summary>True when one runs that he hasn't read of; now he has. What a purchase brought is told after its receipt.</summary>
    public bool TakeNews()
    {
        string[] told = Told, running = Types(playerLoginProps);
        Told = running;
        return running.Except(told).Except(Types(purchaseRewordProps)).Any();
    }

    public void NoteTold(params List<PropDetail> boosters) => Told = [.. Told.Union(Types(boosters))];

    static string[] Types(List<PropDetail> boosters) => [.. boosters.Select(booster => $"{booster.propType}")];
}
