/*
 * Describes the card-matching event to the code shared by token events: its board, notices, sounds
 * and count of moves. The state stays in Settings.vezazevOdeviData, so Tokens reads and writes
 * diceCount there without a copy.
 */
namespace Game.Events.Pairs;

sealed class PairsEvent : RecordedEvent
{
    public override EM_AlertStyle Board => EM_AlertStyle.VezazevOdevi;
    public override EM_GAMEEVENT Closed => EM_GAMEEVENT.UpateVezazevOdeviTimeCount;
    public override string Prefix => "MOVES ";
    public override string NoticeKey => GlobalDB.VezazevOdevi_GetDice_Notify;
    public override string NoticeSound => "GetCollectMoveTTTTClip";
    public override string Music => "RazizIvezeBgClip";
    /// <summary>
    /// Fixed, as the name doesn't depend on the record; the button uses the same module.
    /// </summary>
    public override string Module => "vezazevodevi1";
    public override string ButtonModule => Module;
    public override int Tokens { get => Record.diceCount; set => Record.diceCount = value; }
    protected override VezazevOdeviData Record => Settings.vezazevOdeviData;
    protected override int EnterType => Global.vezazevOdeviEnterType;

    public override void WantBoard() => Global.willEnterVezazevOdevi = true;
}
