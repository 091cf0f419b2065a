using System.Globalization;
using System.Xml;
using Game.Cards;

namespace Game.Lobby.Bonuses;

/// <summary>The slot of every third day: one pull, and whatever it stops at is won.</summary>
public class AmazingSlot_pre : ViewBase, AlertHandler
{
    const float Turning = 5.5f, Resting = 2, Showing = 5;

    public Node Loading = null!, SpinObj = null!;

    /// <summary>The pull, and what draws the eye to it.</summary>
    public Node SpinButton = null!, SpinEff = null!;

    /// <summary>Shows when the reel has stopped.</summary>
    public Node EndEff = null!;

    /// <summary>The prizes; the reel stops at the first.</summary>
    public AmazingCards_Main_Trade_Option_pre[] Option_pre = [];

    public PrizeReel Reel = null!;
    public Clip? StartAudioDef, FinishAudioDef;

    readonly List<string> optionsList = [];
    int pos;
    long bonus;

    public void F_ShowAlert(string Parameter) => Popups.F_SetAlertBackAlpha(1);

    protected override void OnStart()
    {
        Loading.SetActive(true);
        F_GetChangeMachineBonus();
    }

    public void F_GetChangeMachineBonus() => Post("getAmazingSlot", getAmazingSlot_CallBack);

    public void getAmazingSlot_CallBack(string reply, XmlDocument? document)
    {
        Player.AmazingCard_CardBox_CallBack(reply, document, false);
        Boosters.PropInfo_CallBack(reply, document);
        Reply.Open(reply, document, out Reply root);
        Reply result = root["result"];
        TakeIn(result.Long("bonus"));
        if (!this.Exists())
            return;
        optionsList.Refill([.. result.Split("wheel", ',').Texts()]);
        (pos, bonus) = (result.Int("index"), result.Long("bonus"));
        if (optionsList.Count < Option_pre.Length || pos < 0 || pos >= optionsList.Count)
        {
            TellIfLost();
            OnClickClose();
            return;
        }
        InitSlot();
        Player.AmazingSlotStatus = 2;
        SpinObj.SetActive(true);
        Loading.SetActive(false);
    }

    /// <summary>The won prize comes first, the others follow in their order.</summary>
    void InitSlot()
    {
        int next = 1;
        for (int i = 0; i < Option_pre.Length; i++)
        {
            string[] option = optionsList[i].Split('-');
            _ = long.TryParse(option[0], CultureInfo.InvariantCulture, out long coins);
            _ = int.TryParse(option.ElementAtOrDefault(1), CultureInfo.InvariantCulture, out int kind);
            Option_pre[i == pos ? 0 : next++].InitOption2(kind, coins);
        }
    }

    public void OnClickSpin()
    {
        SceneMusic.Pause();
        Play(StartAudioDef);
        SpinEff.SetActive(false);
        SpinButton.SetActive(false);
        Reel.Run();
        Invoke(nameof(StopSpin), Turning);
    }

    void StopSpin()
    {
        Reel.Stop();
        EndEff.SetActive(true);
        Invoke(nameof(BonusInit), Resting);
    }

    void BonusInit()
    {
        if (bonus != 0)
            CountWin(bonus);
        Option_pre[0].SetBig();
        Play(FinishAudioDef);
        Invoke(nameof(CheckClose), Showing);
    }

    static void Play(Clip? clip)
    {
        if (clip != null)
            Audio.F_PlayNewAudioClip(clip);
    }

    /// <summary>Hands over to what came with the coins.</summary>
    void CheckClose()
    {
        if (Player.AmazingCards_CardBox_card.Count > 0)
            Popups.F_ShowAlert(EM_AlertStyle.AmazingCards_CardBox);
        else if (Boosters.surprisedProp != null)
            Popups.F_ShowAlert(EM_AlertStyle.SurprisedProp);
        OnClickClose();
    }

    public void OnClickClose() => Popups.F_CloseAlert(Node, EM_AlertRetVal.Cancel);

    /// <summary>The shop closes it, too.</summary>
    protected override void OnDestroy() => SceneMusic.GoOn();
}
