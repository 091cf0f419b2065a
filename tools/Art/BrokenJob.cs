namespace Art;

/// <summary>Stands in for pictures whose source can't be read.</summary>
sealed class BrokenJob(string name, ArtFault fault) : Job
{
    public override string Id => name;

    protected internal override string Description => fault.Message;

    protected override IReadOnlyList<Entry> Make() => throw fault;
}
