namespace Game.Social.Gifts;

/// <summary>A friend who can be chosen.</summary>
public abstract class ChoiceRow : ViewBase, IPictured
{
    /// <summary>The mark of a chosen friend, and the control that chooses him.</summary>
    public Node BtnYes = null!, BtnAdd = null!;

    protected void Mark(bool isChosen)
    {
        BtnYes.SetActive(isChosen);
        BtnAdd.SetActive(!isChosen);
    }

    public abstract void F_StartGetIcon();
}
