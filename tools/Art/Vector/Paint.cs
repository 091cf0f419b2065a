namespace Art.Vector;

/// <summary>What fills or strokes a shape: a colour or a gradient.</summary>
public class Paint(string text)
{
    public static readonly Paint None = new("none");

    public static implicit operator Paint(string colour)
    {
        if (colour != None.ToString())
            Paints.Read(colour);
        return new(colour);
    }

    public override string ToString() => text;

    internal bool Visible => text != "none";
}
