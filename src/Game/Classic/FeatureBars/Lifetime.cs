namespace Game.Classic.FeatureBars;

/// <summary>A piece that shows for some seconds, tells the bar above it, and is gone.</summary>
public class Lifetime : Component
{
    public float Seconds = 1;

    /// <summary>The method of the bar.</summary>
    public string Tells = "";

    protected override void OnStart() => Invoke(nameof(Expire), Seconds);

    void Expire()
    {
        Node.Parent?.Send(Tells);
        Node.Destroy();
    }
}
