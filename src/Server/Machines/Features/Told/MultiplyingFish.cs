namespace Server.Machines.Features.Told;

/// <summary>Fish that fall as wilds with a factor, and splash more wilds beside them.</summary>
sealed class MultiplyingFish() : Fish(203, 2, 2, 2, 2, 2, 3, 3, 5)
{
    protected override string Land(Draft spin, int[] cells, int ofWilds)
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
