namespace Server.Machines.Features.Told;

/// <summary>Fish that fall as wilds with a factor, and splash more wilds beside them. In free spins all wilds multiply, by one number in each spin.</summary>
sealed class MultiplyingFish() : Fish(203)
{
    protected override void Tell(Draft spin)
    {
        base.Tell(spin);
        if (!spin.IsFreeSpin || spin.Find(Symbols.Wild) is not { Length: > 0 } wilds)
            return;
        int factor = spin.OneOf(2, 2, 2, 2, 2, 3, 3, 5);
        spin.TurnWild(wilds, factor);
        spin.Say("wildMul81", $"{Draft.Text(wilds)}_{factor}");
    }

    protected override string Land(Draft spin, int[] cells)
    {
        spin.TurnWild(cells);
        return Draft.Text(cells.Select(cell =>
        {
            int factor = spin.OneOf(1, 1, 1, 1, 1, 2, 3);
            spin.TurnWild([cell], factor);
            int[] beside = [.. new[] { cell - spin.Rows, cell + spin.Rows }.Where(other => other >= 0 && other < spin.Cells.Length)];
            int[] splashed = spin.TurnWild(spin.PickCells(spin.OnceIn(6) ? 1 : 0, beside));
            return $"{cell}-{factor}" + (splashed.Length > 0 ? "|" + string.Join('~', splashed) : "");
        }).ToArray());
    }
}
