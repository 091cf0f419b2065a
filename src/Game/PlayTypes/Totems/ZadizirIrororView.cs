using Game.Framework.Engine.Views;

namespace Game.PlayTypes.Totems;

/// <summary>Plain reels under a name of their own, by which a configuration may ask for them.</summary>
public class ZadizirIrororView : NewSlotFlowView;
