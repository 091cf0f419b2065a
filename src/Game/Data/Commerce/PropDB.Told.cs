namespace Game.Data.Commerce;

/// <summary>Which boosters the player has read of, so that no window tells him of the same ones again.</summary>
public partial class PropDB
{
    static string Key => "BoostersTold" + Player.Identity;

    static string[] Told
    {
        get => Engine.World.Current.Settings.Text(Key).Split(',');
        set => Engine.World.Current.Settings.Set(Key, string.Join(',', value));
    }

    /// <summary>True when one runs that he hasn't read of; now he has. What a purchase brought is told after its receipt.</summary>
    public bool TakeNews()
    {
        string[] told = Told, running = Types(playerLoginProps);
        Told = running;
        return running.Except(told).Except(Types(purchaseRewordProps)).Any();
    }

    public void NoteTold(params List<PropDetail> boosters) => Told = [.. Told.Union(Types(boosters))];

    /// <summary>Tells at once of all that run.</summary>
    public void TellRunning()
    {
        NoteTold(playerLoginProps);
        Popups.F_ShowAlert(EM_AlertStyle.LoginPropView, priority: true);
    }

    static string[] Types(List<PropDetail> boosters) => [.. boosters.Select(booster => $"{booster.propType}")];
}
