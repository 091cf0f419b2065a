/*
 * Describes the scratch cards to the code shared by token events. The record is
 * Global.scratchData, not one in Settings, and Tokens reads and writes its diceCount without a
 * copy.
 */
namespace Game.Events.ScratchCards;

sealed class ScratchEvent : RecordedEvent
{
    public override EM_AlertStyle Board => EM_AlertStyle.Scratch;
    public override EM_GAMEEVENT Closed => EM_GAMEEVENT.UpateScratchTimeCount;
    public override string Prefix => "CARDS ";
    public override string NoticeKey => GlobalDB.Scratch_GetDice_Notify;
    public override string NoticeSound => "GetCollectMoveTTTTClip";
    public override string Music => "ScratchBg";
    /// <summary>
    /// Types count from 0 and modules from 1, so type 0 gives "scratch1".
    /// </summary>
    public override string Module => $"scratch{Record.type + 1}";
    public override int Tokens { get => Record.diceCount; set => Record.diceCount = value; }
    protected override ScratchData Record => Global.scratchData;
    protected override int EnterType => Global.ScratchEnterType;

    public override void WantBoard() => Global.willEnterScratch = true;
}
