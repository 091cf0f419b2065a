namespace Game.Framework.Engine.Views;

/// <summary>Reels without play types.</summary>
public class PlayBaseView : NewSlotFlowView;
