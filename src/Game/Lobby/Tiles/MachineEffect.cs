namespace Game.Lobby.Tiles;

/// <summary>Some machines have a moving piece of their own in front of their picture.</summary>
static class MachineEffect
{
    public static Node? Create(string machine, Node parent)
    {
        if (Assets.Template($"AllMissionEff/{machine}_xiao")?.Create(parent) is not { } effect)
            return null;
        effect.Position = new(0, -110, -100);
        effect.Scale = new(1.2f, 1.2f, 1);
        return effect;
    }
}
