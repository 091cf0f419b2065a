using System.Numerics;

namespace Game.Cards;

/// <summary>A card, wherever it shows. Its object is named by its place in the list of the window that made it, its father.</summary>
public class AmazingCards_Card_pre : ViewBase
{
    const float Fading = 0.5f, Leaving = 0.6f;

    public Sprite iconSprite = null!, kuangSprite = null!;
    public Label title = null!;

    /// <summary>One to five stars for the frames 1 to 3, then for the frames 4 to 6.</summary>
    public Node[] starts = [];

    public Node Num = null!;
    public Label numLabel = null!;
    public Node STARx2 = null!, Bonusx2 = null!, newobj = null!, wildobj = null!, superobj = null!, superButton = null!;

    /// <summary>Darken a card of which there is none, and one that a wild card can't take.</summary>
    public Node blackkuang = null!, noWild = null!;

    public Node selectWild = null!;
    public Label WildTime = null!;

    /// <summary>Shown only in the trade machine: signs and keys for the number of cards to trade.</summary>
    public Node ChangeStart = null!, AddButton = null!, MinusButton = null!, ChangeEff = null!;
    public Label AddNum = null!;

    /// <summary>The part of the card that moves and fades.</summary>
    public Node body = null!;

    readonly Countdown m_countdown = new();
    Component? father;

    /// <summary>The slot in which its time as a wild card runs down.</summary>
    int? timeIndex;

    /// <summary>Copies put into the trade machine.</summary>
    int addNum;

    public CardEntry Card { get; private set; } = null!;

    public static AmazingCards_Card_pre Make(Template template, Node parent, int index)
    {
        Node card = template.Create(parent);
        card.Name = index.ToString();
        return card.Get<AmazingCards_Card_pre>()!;
    }

    /// <param name="from">A card with a father comes in from there.</param>
    /// <param name="superTurntable">Spins that a super card has to give.</param>
    /// <param name="wildType">Kind of the wild card for which it is offered.</param>
    public void InitCard(Component? father, CardEntry card, Vector3 from = default, float delay = 0, int superTurntable = 0, int wildType = 0,
        bool cardPack = false)
    {
        (this.father, Card) = (father, card);
        AmazingCards_LoadAB_pre art = AmazingCards_LoadAB_pre.Instance!;
        art.Show(iconSprite, $"C_{card.Season}_{card.Theme}_{card.Icon}");
        title.Text = art.NameOf(card.Season, card.Theme, card.Icon);
        kuangSprite.SpriteName = $"CB_{card.Kuang}";
        iconSprite.Gray = kuangSprite.Gray = card.Count == 0;
        for (int i = 0; i < starts.Length; i++)
            starts[i].SetActive(card.Stars is >= 1 and <= 5 && i == card.Stars + (card.Kuang is >= 4 and <= 6 ? 4 : -1));

        bool isSuper = card.Kuang == CardEntry.SuperFrame, isTraded = father is AmazingCards_Main_Trade_pre;
        STARx2.SetActive(isSuper);
        Bonusx2.SetActive(card is { Kuang: CardEntry.BonusFrame, IsWild: false });
        superButton.SetActive(isSuper && superTurntable > 0);
        superobj.SetActive(isSuper && (superTurntable > 0 || cardPack));
        blackkuang.SetActive(wildType != 0 && card.Count == 0);
        wildobj.SetActive(card.IsWild);
        noWild.SetActive(card.IsBeyond(wildType));
        newobj.SetActive(card.IsNew);
        ChangeStart.SetActive(isTraded);
        Num.SetActive(isTraded || card.Count > 1);
        numLabel.Text = isTraded ? $"{card.Count}" : card.Count > 1 ? $"+{card.Count - 1}" : "";
        if (father != null)
            StartRoutine(Enter(from, delay));
    }

    IEnumerator<Wait> Enter(Vector3 from, float delay)
    {
        (body.Position, body.Alpha) = (from, 0);
        yield return Wait.Seconds(delay);
        body.MoveTo(Vector3.Zero, Fading, Ease.OutCubic);
        body.FadeTo(1, Fading);
    }

    public void DestroyCard(Vector3 to)
    {
        father = null;
        body.MoveTo(to, Fading, Ease.OutCubic);
        body.FadeTo(0, Fading / 2);
        Node.Destroy(Leaving);
    }

    public void OnClickCard()
    {
        if (noWild.ActiveSelf)
            return;
        switch (father)
        {
            case AmazingCards_Main_pre album when timeIndex != null:
                father = null;
                album.OnClickUseWild($"{Card.Season},{Card.Kuang}");
                break;
            case AmazingCards_Main_pre album when superButton.ActiveSelf:
                father = null;
                album.OnClickUseSuper($"{Card.Kind.Replace('-', ',')},{Card.Count}");
                break;
            case AmazingCards_Main_pre album:
                album.OnClickCard(Node.Name);
                break;
            case AmazingCards_Wild_pre choice:
                choice.OnClickSelectChangeWild(Node.Name);
                break;
        }
    }

    public void StartWildTime(int index)
    {
        timeIndex = index;
        WildTime.Node.SetActive(true);
        title.Node.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (timeIndex is not { } slot)
            return;
        long left = Player.AmazingCards_Card_WildTime[slot];
        WildTime.Text = m_countdown.Of(left);
        Node.SetActive(left > 0);
    }

    public void HasSelect() => selectWild.SetActive(true);

    public void CancleSelect() => selectWild.SetActive(false);

    public void OnClickCardAdd()
    {
        if (father is not AmazingCards_Main_Trade_pre machine || addNum == Card.Count)
            return;
        ShowChosen(addNum + 1);
        machine.OnClickCardAdd(int.Parse(Node.Name), Card.Season);
    }

    public void OnClickCardMinus()
    {
        if (father is not AmazingCards_Main_Trade_pre machine || addNum == 0)
            return;
        ShowChosen(addNum - 1);
        machine.OnClickCardMinus(int.Parse(Node.Name), Card.Season);
    }

    void ShowChosen(int copies)
    {
        addNum = copies;
        int left = Card.Count - copies;
        AddButton.SetActive(left > 0);
        MinusButton.SetActive(copies > 0);
        blackkuang.SetActive(left == 0);
        ChangeEff.SetActive(left > 0);
        Num.SetActive(left > 0);
        (AddNum.Text, numLabel.Text) = ($"{copies}", $"{left}");
    }
}
