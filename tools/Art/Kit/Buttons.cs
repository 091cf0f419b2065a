using Art.Sheets;
using static Art.Kit.Parts;

namespace Art.Kit;

/// <summary>
/// Buttons in three sizes and all tones, each with its pressed (-down) and lit (-hover) look. Grey ones are asleep and
/// have neither.
/// </summary>
sealed class Buttons : ISpriteSet
{
    static readonly string[] s_alive = ["", "-down", "-hover"];

    static string[] States(string tone) => tone == "grey" ? [""] : s_alive;

    public static IEnumerable<Sprite> Sprites =>
    [
        .. from tone in Tone.Names
           from size in new[] { (Name: "L", Width: 160, Height: 64), (Name: "M", Width: 120, Height: 48), (Name: "S", Width: 88, Height: 36) }
           from state in States(tone)
           select Piece($"btn-{tone}-{size.Name}{state}", size.Width, size.Height, Button(size.Width, size.Height, tone, state),
               new Sides(4 + size.Height * .375, 0, 4 + size.Height * .375, 0), Room(state)),
        .. from tone in Tone.Names
           from state in States(tone)
           select Piece($"round-{tone}{state}", 72, 72, Round(36, tone, state), margin: Room(state)),
        .. from state in s_alive
           select Piece($"close{state}", 54, 54, Round(27, "coral", state, "close"), margin: Room(state)),
    ];

    /// <summary>Shadow or glow reach that far.</summary>
    public static Sides Room(string state) => state == "-hover" ? new Sides(14, 12, 14, 15) : new Sides(3, 0, 3, 13);

    /// <summary>Shadow, dark edge, gold rim, seat, body, gloss; the seat shows under the body as its thickness.</summary>
    public static Drawing Button(double width = 160, double height = 64, string tone = "green", string state = "")
    {
        var (c, k, down) = (Tone.Of(tone), height / 64, state == "-down");
        var (edge, lip, round) = (1 + 2 * k, 6 * k, 4 + 18 * k);
        double inner = edge + 1.5 + 2.5 * k;
        Drawing drawing = state == "-hover" ? Rect(-4, -3, width + 8, height + 8, round + 4, c.Top, opacity: .75).Blurred(4 + k) : Drawing.None;
        drawing += Shadow(width, height, round, down ? 3 : 7) + Rect(0, 0, width, height, round, tone == "grey" ? "#23264A" : Edge)
            + Rect(edge, edge, width - 2 * edge, height - 2 * edge, round - edge, Rim(tone))
            + Rect(inner, inner, width - 2 * inner, height - 2 * inner, round - inner, c.Seat);

        var (x, y) = (inner + 1.5, inner + (down ? lip : 1.5));
        var (wide, tall) = (width - 2 * x, height - 2 * inner - lip - 1.5);
        drawing += Rect(x, y, wide, tall, round - inner - 1, down ? Linear((0, c.Seat), (.22, c.Foot), (1, c.Middle)) : c.Body);
        if (!down)
            drawing += Rect(x + 6, y + tall * .62, wide - 12, tall * .4, tall * .2, Linear((0, "#fff", 0), (1, "#fff", .3)));
        drawing += Rect(x + 2, y + 1.5, wide - 4, tall * .46, tall * .23, down
            ? Linear((0, "#fff", .4), (.35, "#fff", .3), (1, "#fff", .08)) : Linear((0, "#fff", .82), (.35, "#fff", .42), (1, "#fff", .08)));
        return state == "-hover" ? drawing + Rect(x, y, wide, tall, round - inner - 1, "#fff", opacity: .2) : drawing;
    }

    public static Drawing Round(double r = 36, string tone = "blue", string state = "", string? icon = null)
    {
        var (c, k, down) = (Tone.Of(tone), r / 36, state == "-down");
        double body = r - 9 * k;
        Drawing drawing = state == "-hover" ? Circle(r, r, r + 4, c.Top, opacity: .75).Blurred(5) : Drawing.None;
        drawing += Circle(r, r + 7 * k, r - 2 * k, "#03021A", opacity: .6).Blurred(3) + Circle(r, r, r, tone == "grey" ? "#23264A" : Edge)
            + Circle(r, r, r - 3 * k, Rim(tone)) + Circle(r, r, r - 7.5 * k, c.Seat)
            + Oval(r, r + (down ? 2 : -2) * k, body, body - 2 * k, down ? Linear(c.Foot, c.Middle) : c.Body)
            + Oval(r, r - body * .52, body * .74, body * .4, Linear((0, "#fff", down ? .35 : .8), (1, "#fff", .1)));
        if (state == "-hover")
            drawing += Oval(r, r - 2 * k, body, body - 2 * k, "#fff", opacity: .2);
        return icon is null ? drawing : drawing + Icons.Icon(icon, c.Text).At(r, r + (down ? 1 : -2) * k, .9 * k);
    }
}
