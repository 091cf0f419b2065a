using System.Xml;
using Game.Wheels;

namespace Game.Cards;

/// <summary>The wheel of a super card. The parameter is the card, its fields joined by commas.</summary>
public class AmazingCards_Super_pre : AlbumPopup
{
    const int Music = 0, SpinSound = 1, StopSound = 2, PrizeSound = 3;

    /// <summary>What a segment holds.</summary>
    enum Prize { Coins = 1, CoinsAndSpin, Pack, PurpleCard, Jackpot }

    public Node ZhuanpanObj = null!, SpinButton = null!, BounsObj = null!, Loading = null!;
    public FortuneWheel TurntableObj = null!;
    public AmazingCards_Card_pre Card = null!;
    public Label BonusLabel = null!;
    public Sprite BonusMult = null!;

    CardEntry m_card = null!;
    List<int> optionsList = [];
    int pos;
    long bonus;

    protected override void ShowAlert(string Parameter)
    {
        if (m_card != null)
            return;     // back from under another popup
        m_card = CardEntry.Read(Parameter, ',');
        Card.InitCard(null, m_card);
        InitData();
    }

    void InitData()
    {
        LoadRes.PlayMusic(Music);
        SpinButton.SetActive(true);
        TurntableObj.TurntableObj.Rotation = default;
        TurntableObj.Light();
        BounsObj.SetActive(false);
        Loading.SetActive(true);
        this.AskServer("superCardBonus", ShowWheel, ("season", m_card.Season), ("themeId", m_card.Theme));
    }

    void ShowWheel(string xml, XmlDocument? document)
    {
        Reply.Open(xml, document, out Reply root);
        Reply result = root["result"];
        (optionsList, pos, bonus) = (result.Split("options").Ints(), result.Int("pos"), result.Long("bonus"));
        TakeIn(bonus);
        if (optionsList.Count < TurntableObj.pecieCount || pos < 0 || pos >= optionsList.Count)
        {
            TellIfLost();
            Leave();
            return;
        }
        BonusLabel.Text = bonus == 0 ? "" : $"{bonus:n0}";
        BonusMult.SpriteName = $"bonus_{optionsList[pos]}";
        for (int i = 0; i < TurntableObj.pecieCount; i++)
            TurntableObj[i].Show("", $"Album/bonus_{optionsList[i]}");
        Player.AmazingCard_CardBox_CallBack(xml, document, false);
        Loading.SetActive(false);
        ZhuanpanObj.SetActive(true);
    }

    public void OnClickTurntable()
    {
        LoadRes.StopAudioClip(Music);
        LoadRes.PlayAudioClip(SpinSound, true);
        SpinButton.SetActive(false);
        TurntableObj.Turn(pos, () =>
        {
            LoadRes.StopAudioClip(SpinSound);
            LoadRes.PlayAudioClip(StopSound);
            Invoke(nameof(TurnEnd), 2);
        });
    }

    void TurnEnd()
    {
        ZhuanpanObj.SetActive(false);
        BounsObj.SetActive(true);
        LoadRes.PlayAudioClip(PrizeSound);
    }

    public void onClickCollect()
    {
        var prize = (Prize)optionsList[pos];
        if (prize is Prize.Coins or Prize.CoinsAndSpin or Prize.Jackpot)
            CountWin(bonus);
        switch (prize)
        {
            case Prize.CoinsAndSpin:
                InitData();
                return;
            case Prize.Coins:
                Popups.F_ShowAlert(EM_AlertStyle.AmazingCards_Main);
                break;
            case Prize.Pack or Prize.PurpleCard when HasPack:
                Popups.F_ShowAlert(EM_AlertStyle.AmazingCards_CardBox);
                Player.AmazingCards_Main_NeedOpen = true;
                break;
        }
        Leave();
    }

    /// <summary>A wheel that has come is played to its end: the server has paid it already.</summary>
    public override void OnClickClose()
    {
        if (Loading.ActiveSelf)
            Leave();
        else if (BounsObj.ActiveSelf)
            onClickCollect();
    }

    void Leave()
    {
        SceneMusic.GoOn();
        Close(EM_AlertRetVal.Cancel);
    }
}
