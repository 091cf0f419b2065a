namespace Game.Commerce.Props;

static class BoosterLook
{
    /// <param name="kind">A <see cref="PropType"/>.</param>
    public static void ShowBooster(this Sprite icon, int kind) =>
        Atlases.SetPropIcon(icon, "prop_icon_" + ((PropType)kind).ToString().ToLowerInvariant());

    /// <summary>One more row in a list that a grid arranges.</summary>
    public static T AddRow<T>(this Node list, Template row, float scale = 1, float z = 0) where T : class
    {
        Node made = row.Create(list);
        made.Position = new(0, 0, z);
        made.Scale = new(scale, scale, 1);
        return made.Get<T>()!;
    }
}
