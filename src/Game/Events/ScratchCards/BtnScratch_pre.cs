using Game.Lobby.Events;

namespace Game.Events.ScratchCards;

/// <summary>The scratch cards' button in the lobby, which looks after its lock and its time itself.</summary>
public class BtnScratch_pre : EventButtonSkin
{
    public Node ScratchLock = null!, ScratchUnLockTips = null!;
    public Label txt_time = null!;

    BoardEvent Button => field ??= new(TokenEvent.Scratch, Node, ScratchLock, ScratchUnLockTips, txt_time);

    protected override string Module => TokenEvent.Scratch.ButtonModule;
    protected override string BoardModule => TokenEvent.Scratch.Module;

    /// <summary>Shows the button as long as the event runs.</summary>
    public bool CheckScratch()
    {
        if (TokenEvent.Scratch.Runs)
            Global.AddToSecondCall(CountDown);
        return Button.Check();
    }

    static void CountDown()
    {
        ScratchData scratch = Global.scratchData;
        scratch.leftTime = Math.Max(0, scratch.leftTime - 1);
    }

    protected override void OnFrame() => Button.Count();

    public void OnClick() => Button.Click();
}
