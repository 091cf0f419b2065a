/*
 * Describes the gift-picking event to the code shared by token events: its board, notices, sounds
 * and count of picks. The state stays in Settings.thanksgivingData, so Tokens reads and writes
 * pickNum there without a copy.
 */
namespace Game.Events.Gifts;

sealed class GiftsEvent : RecordedEvent
{
    public override EM_AlertStyle Board => EM_AlertStyle.ThanksgivingDay;
    public override EM_GAMEEVENT Closed => EM_GAMEEVENT.UpateThanksgivingDayTimeCount;
    public override string Prefix => "PICKS ";
    public override string NoticeKey => GlobalDB.ThanksgivingDay_GetDice_Notify;
    /// <summary>
    /// The sound names follow Record.type at each access; a type other than 0 or 1 gives an empty
    /// name.
    /// </summary>
    public override string NoticeSound => Record.type switch { 0 => "ChristmasGetPickClip", 1 => "ChristmasBgClip2", _ => "" };
    public override string Music => Record.type switch { 0 => "ChristmasBgClip", 1 => "ChristmasBgClip2", _ => "" };
    /// <summary>
    /// Types count from 0 and modules from 1, so type 0 gives "thanksgivingday1".
    /// </summary>
    public override string Module => $"thanksgivingday{Record.type + 1}";
    public override int Tokens { get => Record.pickNum; set => Record.pickNum = value; }
    protected override ThanksgivingData Record => Settings.thanksgivingData;
    protected override int EnterType => Global.thanksgivingDayEnterType;

    public override void WantBoard() => Global.willEnterThanksgivingDay = true;
}
