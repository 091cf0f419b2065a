namespace Tests.Impatience;

/// <summary>Some of the sittings that <see cref="Soak"/> plays in any number.</summary>
public class ImpatientPlayerTests
{
    [Theory]
    [InlineData(Experiment.Plain, 1)]
    [InlineData(Experiment.Plain, 6)]
    [InlineData(Experiment.Lost, 3)]
    [InlineData(Experiment.Outage, 2)]
    public void Nothing_is_wrong_at_his_rests(Experiment experiment, int seed)
    {
        List<string> failures = [];
        using (var sitting = new Sitting(experiment, seed, new(line => failures.AddRange(line.StartsWith("fail") ? [line] : []))))
            sitting.Play();
        Assert.None(failures);
    }
}
