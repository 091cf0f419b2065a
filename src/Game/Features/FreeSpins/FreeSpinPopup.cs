namespace Game.Features.FreeSpins;

/// <summary>Popups around free spins. A machine may bring its own show into each of them, by the number in its configuration.</summary>
public abstract class FreeSpinPopup : MachinePopup
{
    /// <summary>The last show whose numbers are written in the popup's letters.</summary>
    protected const int LastWithPopupFont = 95;

    /// <summary>Letters for the numbers in a machine's show.</summary>
    [Names(Named.Style)]
    public string font = "";

    /// <param name="moment">"Start", "Retrigger", "Select" or "End".</param>
    protected Node? CreateArt(string moment, string number, string variant = "", Node? parent = null)
    {
        Node? art = Assets.Template($"FreeSpinResources/FreeSpin{moment}Prefab/{number}_FreeSpin{moment}Prefab{variant}")?.Create(parent ?? Node);
        art?.Name = "EffObj";
        return art;
    }

    protected void UseFont(Label label)
    {
        if (font != "")
            label.Style = font;
    }
}
