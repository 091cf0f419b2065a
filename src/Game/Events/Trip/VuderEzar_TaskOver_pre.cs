using System.Xml;

namespace Game.Events.Trip;

/// <summary>Fetches the prize of a stage that is done, shows it, and leads back to the map.</summary>
public class VuderEzar_TaskOver_pre : TripPopup
{
    const float Counting = 2;

    /// <summary>The two faces of the popup: for the trip's last stage, and for one after which it goes on.</summary>
    public Node[] Main = [];
    public Label[] Coins = [], Loves = [];
    public List<Clip> BonusBgm = [];

    public Node CoinsLoading = null!;

    long coin;

    protected override void OnStart()
    {
        base.OnStart();
        Invoke(nameof(DisableLoading), Patience);
        this.AskServer("tripBonus", TripBonus_CallBack, ("sid", Machine.Id));
    }

    void DisableLoading() => Close(EM_AlertRetVal.Cancel);

    /// <summary>Without a prize it goes at once: the next spin offers it again.</summary>
    void TripBonus_CallBack(string xml, XmlDocument? document)
    {
        if (Reply.Open(xml, document, out Reply root))
        {
            if (root["tripBonus"] is { Exists: true } prize)
                Show(prize, root["vuderEzar"].Exists ? 1 : 0);
            Settings.VuderEzar_CallBack(xml, document);
            Player.AmazingCard_CardBox_CallBack(xml, document, false);
        }
        else
            TellIfLost();
        if (CoinsLoading.ActiveSelf)
            DisableLoading();
    }

    void Show(Reply prize, int index)
    {
        TakeIn(coin = prize.Long("bonus"));
        if (prize.Has("levelStatus"))
            Settings.VuderEzar_levelStatus =
                new(prize.Split("levelStatus").Each('-').Select(stage => KeyValuePair.Create(stage[0], stage.Int(1))).DistinctBy(stage => stage.Key));
        CancelInvoke(nameof(DisableLoading));
        CoinsLoading.SetActive(false);
        Main[index].SetActive(true);
        Audio.AsTune(Audio.PlaySound(BonusBgm[index]));
        (Coins[index].Text, Loves[index].Text) = ($"{coin:n0}", prize.Text("loveNum"));
    }

    public override void OnClickClose()
    {
        if (!Once())
            return;
        Array.ForEach(Main, panel => panel.SetActive(false));
        CountCoins(coin);
        Invoke(nameof(AddCoins), Counting);
    }

    /// <summary>The pack comes first: nothing comes after the map, which leads out of the machine.</summary>
    void AddCoins()
    {
        CheckAmazingCards();
        Popups.F_ShowAlert(EM_AlertStyle.VuderEzar);
        Close(EM_AlertRetVal.Cancel);
    }
}
