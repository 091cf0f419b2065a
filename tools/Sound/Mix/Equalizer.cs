using System.Runtime.Intrinsics;

namespace Sound.Mix;

public sealed class Equalizer(Filter filter) : Effect
{
    protected override Vector128<double> Next(Vector128<double> sides) => filter.Next(sides);
}
