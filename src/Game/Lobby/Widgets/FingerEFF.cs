namespace Game.Lobby.Widgets;

/// <summary>Sparks where a finger touches the screen, and some that follow it. They end by themselves.</summary>
public class FingerEFF : Component
{
    public Node FatherTf = null!;
    public Template touchEff1 = null!, touchEff2 = null!;

    /// <summary>The two effects of the current touch; the second follows the finger.</summary>
    public Node? Eff, Eff2;

    protected override void OnFrame()
    {
        Input input = World.Input;
        if (input.WentDown)
        {
            Eff = touchEff1.Create(FatherTf);
            Eff2 = touchEff2.Create(FatherTf);
            Place(Eff);
        }
        if (input.Down && Eff2.Exists())
            Place(Eff2);
    }

    void Place(Node effect) => effect.Position = FatherTf.ToLocal(new(World.Input.Pointer, 0)) with { Z = 0 };
}
