using System.Xml;
using Game.Lobby.Bonuses;

namespace Game.Cards;

/// <summary>The trade itself: a reel of prizes that stops at the one the server has chosen.</summary>
public partial class AmazingCards_Main_Trade_pre
{
    const int SpinSound = 2, StopSound = 3, PrizeSound = 4;

    /// <summary>Seconds after the pull.</summary>
    const float StopsAt = 6, GrowsAt = 8, PaysAt = 10;

    public Node SpinObj = null!, SpinButton = null!, EndEff = null!, Bonus = null!;
    public PrizeReel reel = null!;

    /// <summary>The prize that is won, then the others; the reel is filled up with the same again.</summary>
    public AmazingCards_Main_Trade_Option_pre[] Option_pre = [], Option_pre_Same = [];

    /// <summary>The badge of what comes on top, which flies onto the prize.</summary>
    public Node AddObj = null!;
    public Label AddLabel = null!, bonusText = null!;

    long bonus;

    public void OnClickTrade()
    {
        if (nowStart < Need)
            return;
        Loading.SetActive(true);
        this.AskServer("changeMachineBonus", Traded, ("changeId", changeId), ("card", string.Join(',', AddCardDic.Select(card => $"{card.Key}-{card.Value}"))));
    }

    void Traded(string xml, XmlDocument? document)
    {
        Player.AmazingCard_CardBox_CallBack(xml, document, false);
        Loading.SetActive(false);
        if (!Reply.Open(xml, document, out Reply root) || root["result"] is not { Exists: true } result)
        {
            TellIfLost(onTop: true);
            return;
        }
        TakeIn(bonus = result.Long("bonus"));
        father.LoadRes.StopAudioClip(AmazingCards_Main_pre.TradeMusic);
        Show(SpinObj);

        float add = result.Float("add", 1);
        AddObj.SetActive(add != 0);
        AddLabel.Text = $"+{add * 100:0.##}%";
        int pos = result.Int("pos");
        IEnumerable<Fields> wonFirst = result.Split("options").Each('-').Index().OrderBy(option => option.Index != pos).Select(option => option.Item);
        foreach ((AmazingCards_Main_Trade_Option_pre view, Fields option) in Option_pre.Zip(wonFirst))
            view.InitOption(option.Long(1), option.Int(0));
        foreach ((AmazingCards_Main_Trade_Option_pre same, AmazingCards_Main_Trade_Option_pre view) in Option_pre_Same.Zip(Option_pre.Skip(1)))
            same.InitOption(view.bonus, view.type);
    }

    public void OnClickSpin()
    {
        father.LoadRes.PlayAudioClip(SpinSound, true);
        SpinButton.SetActive(false);
        reel.Run();
        Invoke(nameof(StopSpin), StopsAt);
        Invoke(nameof(FlyAdd), GrowsAt);
        Invoke(nameof(BonusInit), PaysAt);
    }

    void StopSpin()
    {
        father.LoadRes.StopAudioClip(SpinSound);
        father.LoadRes.PlayAudioClip(StopSound);
        reel.Stop();
        EndEff.SetActive(true);
    }

    void FlyAdd()
    {
        foreach (Tween tween in AddObj.Components.OfType<Tween>())
            tween.PlayForward();
        Option_pre[0].SetBig();
        Option_pre[0].AddMoney(bonus);
    }

    void BonusInit()
    {
        father.LoadRes.PlayAudioClip(PrizeSound);
        bonusText.Text = $"{bonus:n0}";
        Bonus.SetActive(true);
    }

    /// <summary>Collects the prize. The album opens anew, behind the pack that came with it.</summary>
    public void OnClickClose()
    {
        bool hasPack = Player.AmazingCards_CardBox_card.Count > 0;
        Player.AmazingCards_Main_NeedOpen |= bonus != 0 || hasPack;
        if (bonus != 0)
            CountWin(bonus);
        if (Player.AmazingCards_Main_NeedOpen)
            Popups.F_ShowAlert(hasPack ? EM_AlertStyle.AmazingCards_CardBox : EM_AlertStyle.AmazingCards_Main);
        father.OnClickClose1();
    }
}
