/*
 * Answers for the dice event what the shared token boards, widgets and notices ask of any event.
 * Nearly all of it is read from Settings at each call, so nothing is cached here and a write to
 * Tokens or Progress changes that shared record.
 */
using System.Xml;

namespace Game.Events.Dice;

sealed class DiceEvent : TokenEvent
{
    public override EM_AlertStyle Board => EM_AlertStyle.RazizIveze_Map;
    public override EM_GAMEEVENT Closed => EM_GAMEEVENT.UpateRazizIvezeTimeCount;
    public override string Prefix => "DICES ";
    public override string NoticeKey => GlobalDB.RazizIveze_GetDice_Notify;
    public override string NoticeSound => "GetCollectDice";
    public override string Music => Settings.razizIvezeType switch { 0 => "RazizIvezeBgClip", 1 => "RazizIvezeBgClip2", _ => "" };
    /// <summary>
    /// The type counts from 0 and the modules from 1, so type 0 opens raziziveze1.
    /// </summary>
    public override string Module => $"raziziveze{Settings.razizIvezeType + 1}";
    protected override bool IsOn => Settings.beachStatus == 1;
    public override int OpenLevel => Settings.razizIvezeOpenLv;
    public override float SecondsLeft => Settings.razizIveze_leftTime;
    public override int Tokens { get => Settings.diceCount; set => Settings.diceCount = value; }
    public override float Progress { get => Settings.progress; set => Settings.progress = value; }
    protected override int EnterType => Global.razizIvezeEnterType;

    /// <summary>
    /// False leaves the settings untouched; after a failed roll the board then shows its "Lost"
    /// notice.
    /// </summary>
    public override bool Read(string xml, XmlDocument? document)
    {
        bool isTold = Reply.Open(xml, document, out Reply root) && root["razizIveze"].Exists;
        if (isTold)
            Settings.RazizIveze_CallBack(xml, document, isSpin: false);
        return isTold;
    }

    public override void WantBoard() => Global.willEnterRazizIvezeMap = true;
}
