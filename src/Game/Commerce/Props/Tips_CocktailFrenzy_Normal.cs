namespace Game.Commerce.Props;

/// <summary>Explains the cocktail frenzy, in its template's words.</summary>
public class Tips_CocktailFrenzy_Normal : PropTipsDescBase
{
    public Label? desc0, desc1;
}
