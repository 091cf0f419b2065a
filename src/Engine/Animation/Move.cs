namespace Engine.Animation;

/// <summary>A motion started by code, see <see cref="Moves"/>. It ends with the object that it was started on.</summary>
public sealed class Move
{
    public bool Done { get; private set; }

    /// <summary>Leaves everything where it is; the end call doesn't come.</summary>
    public void Stop() => Done = true;
}
