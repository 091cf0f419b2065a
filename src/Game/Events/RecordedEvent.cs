namespace Game.Events;

/// <summary>An event whose state is a record of its own.</summary>
abstract class RecordedEvent : TokenEvent
{
    protected abstract TokenBoard Record { get; }

    protected override bool IsOn => Record.status == 1;
    public override int OpenLevel => Record.OpenLv;
    public override float SecondsLeft => Record.leftTime;
    public override float Progress { get => Record.barProgress; set => Record.barProgress = value; }
}
