namespace Game.Cards;

/// <summary>The cards of one theme in rows, with arrows to the themes beside it. The old cards slide out as the new ones come in.</summary>
public class ThemePage : Component
{
    const float Pitch = 190;

    public Template CardPre = null!;
    public AmazingCards_Theme_pre NowTheme_pre = null!;
    public Node CardPanelRoot = null!, DestoryPanelRoot = null!, LeftButton = null!, RightButton = null!;

    public int InARow = 5;

    /// <summary>How far the cards slide.</summary>
    public float Slide = 400;

    public int selectTheme = 1;
    public bool canClickLeftOrRight = true;
    public readonly List<AmazingCards_Card_pre> CardObjList = [];

    bool isRight = true;

    /// <summary>The theme whose cards show.</summary>
    int m_shown = 1;

    /// <summary>The theme whose cards are asked for next; until they have come the arrows rest.</summary>
    public void TurnTo(int theme, bool isRight)
    {
        (selectTheme, this.isRight, canClickLeftOrRight) = (Math.Clamp(theme, 1, ThemeEntry.InASeason), isRight, false);
        LeftButton.SetActive(selectTheme > 1);
        RightButton.SetActive(selectTheme < ThemeEntry.InASeason);
    }

    /// <summary>They don't come: the arrows lead on from those that show.</summary>
    public void TurnBack()
    {
        TurnTo(m_shown, isRight);
        canClickLeftOrRight = true;
    }

    public void Show(Component father, ThemeEntry theme, IEnumerable<CardEntry> cards, int superTurntable = 0, int wildType = 0)
    {
        m_shown = selectTheme;
        float side = isRight ? Slide : -Slide;
        NowTheme_pre.InitCard(null, theme.WithoutBadges);
        foreach (AmazingCards_Card_pre old in CardObjList)
        {
            old.Node.SetParent(DestoryPanelRoot, keepPlace: true);
            old.DestroyCard(new(-side, 0, 0));
        }
        CardObjList.Clear();
        foreach ((int i, CardEntry card) in cards.Index())
        {
            var view = AmazingCards_Card_pre.Make(CardPre, CardPanelRoot, i);
            view.Node.Position = new(i % InARow * Pitch, i / InARow * -Pitch, 0);
            view.InitCard(father, card, new(side, 0, 0), superTurntable: superTurntable, wildType: wildType);
            CardObjList.Add(view);
        }
        canClickLeftOrRight = true;
    }
}
