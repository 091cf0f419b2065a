using System.Xml;

namespace Game.Events;

/// <summary>The board of an event with tokens: it hushes what lies behind it, spends tokens, and shows its notices within itself.</summary>
public abstract class EventBoard : EventPopup
{
    const float NoTokensDelay = 0.5f;

    /// <summary>Holds touches back.</summary>
    public Node mask = null!;

    /// <summary>The object in which the board's notices show.</summary>
    public Node alert_root = null!;
    public Template alert_rule_prefab = null!, alert_noDice_prefab = null!;

    /// <summary>The tokens that are left.</summary>
    public Label timeCountTxt = null!;

    /// <summary>Says what to do.</summary>
    public Node matchTips = null!;

    protected AudioSourceItem? m_music;

    /// <summary>A token has been spent during this visit.</summary>
    protected bool _costStep;

    string _fromTrigger = "";

    protected abstract TokenEvent Event { get; }
    protected override string Module => Event.Module;

    RazizIveze_Alerrt_Sub_Base? Notice => alert_root.GetInChildren<RazizIveze_Alerrt_Sub_Base>();

    protected override void ShowAlert(string Parameter)
    {
        _fromTrigger = Parameter;
        TurnScreen();
        Send(EM_GAMEEVENT.StopAutoSpinOutSide);
        SceneMusic.Pause();
        SceneMusic.SetVolume(0);
        Send(EM_GAMEEVENT.AmazingTipsEnable, "false");
        Audio.StopSpinSound();
    }

    protected override void Init()
    {
        m_music = Audio.AsTune(moduleTextureHelper.Play(Event.Music, loop: true));
        BatchUpdate();
        if (Event.SecondsLeft > 0)
            CheckTokens();
        else
            ShowOver();
    }

    /// <summary>Shows the board as the server has told it.</summary>
    protected virtual void BatchUpdate()
    {
        UpdateCount();
        SetCanClick(true);
    }

    protected virtual void UpdateCount() => timeCountTxt.Text = $"{Event.Tokens}";

    protected void SetCanClick(bool allowed) => mask.SetActive(!allowed);

    /// <summary>The hint shows at the first visit only.</summary>
    protected void CheckTipsShow(string setting)
    {
        matchTips.SetActive(World.Settings.Text(setting) == "");
        World.Settings.Set(setting, "true");
    }

    /// <summary>Asks the server what a token brings; false when there is none. When the request fails the token comes back.</summary>
    /// <param name="answered">Gets a reply that has a result.</param>
    protected bool Spend(string action, string sound, Action<string, XmlDocument?> answered, Action failed, params ReadOnlySpan<(string, object)> fields)
    {
        matchTips.SetActive(false);
        if (Event.Tokens < 1)
        {
            ShowSubAlert_NoDice();
            return false;
        }
        Play(sound);
        SetCanClick(false);
        Event.Tokens--;
        UpdateCount();
        this.AskServer(action, (xml, document) =>
        {
            if (Reply.Open(xml, document, out Reply root) && root["result"].Exists)
            {
                _costStep = true;
                Player.AmazingCard_CardBox_CallBack(xml, document, false);
                answered(xml, document);
                return;
            }
            Event.Tokens++;
            UpdateCount();
            SetCanClick(true);
            failed();
            if (Web.IsRefused)
                ShowOver();
            else if (Event.Read(xml, document))     // an answer was lost before, and the server has gone on
            {
                BatchUpdate();
                CheckTokens();
            }
            else
                ShowNotice("Lost");
        }, fields);
        return true;
    }

    /// <summary>Shows a notice in the place of the one that shows, which then calls nobody back.</summary>
    protected void ShowSubAlert(Template notice, long data = 0, Action? closed = null)
    {
        Notice?.Node.Destroy();
        notice.Create(alert_root).Get<RazizIveze_Alerrt_Sub_Base>()!.ShowCall(data, closed);
    }

    /// <summary>The event has ended meanwhile: the server takes no more moves.</summary>
    void ShowOver() => ShowNotice("Over", DoClose);

    protected void ShowNotice(string name, Action? closed = null)
    {
        Notice?.Node.Destroy();
        Templates.Create("Events/" + name, alert_root)!.Get<RazizIveze_Alerrt_Sub_Base>()!.ShowCall(0, closed);
    }

    public void OnClickTips() => ShowSubAlert(alert_rule_prefab);

    protected void CheckTokens()
    {
        if (Event.Tokens < 1)
            Invoke(nameof(ShowSubAlert_NoDice), NoTokensDelay);
    }

    /// <summary>Tells that there are no tokens left, but never in the place of a prize.</summary>
    protected void ShowSubAlert_NoDice()
    {
        if (Notice is null)
            ShowSubAlert(alert_noDice_prefab, 0, NoDiceClosed);
    }

    protected virtual void NoDiceClosed() { }

    /// <summary>The back key closes a notice first, and waits while the board is busy.</summary>
    public override void OnClickClose()
    {
        if (Notice is { } notice)
            notice.OnClickClose();
        else if (!mask.ActiveSelf)
            DoClose();
    }

    protected virtual void DoClose()
    {
        Send(EM_GAMEEVENT.AmazingTipsEnable, "true");
        Stop(ref m_music);
        Send(Event.Closed, _costStep.ToString());
        if (_fromTrigger == "fromHall" || DB.IsInHallScene)
            SceneMusic.GoOn();
        else
            SceneMusic.SetVolume(10);
        if (Event is { Tokens: < 1, Progress: >= 100 })
            Event.Progress = 0;
        TurnScreenBack();
        CheckAmazingCards();    // first: the scene of a board ends with its last popup
        Close();
    }
}
