namespace Game.MiniGames.Overlays;

/// <summary>The symbols of the dragons.</summary>
public enum EM_DraGonsType
{
    DraGons1 = 8,
    DraGons2 = 9,
    DraGons3 = 10,
    DraGons4 = 20,
}
