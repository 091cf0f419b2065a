using Game.Framework.Engine;
using Game.Framework.Engine.Views;

namespace Game.Framework.Reels.Actions;

/// <summary>A piece of what a machine plays on its reels between the spin and its wins.</summary>
public abstract class ActionBase
{
    protected static NewSlotBaseView slotView => NewSlotCtrl.Instance!.newSlotView;

    /// <summary>Takes away what it has left on the reels.</summary>
    public virtual void DoDestroy() { }
}
