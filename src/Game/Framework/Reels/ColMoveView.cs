namespace Game.Framework.Reels;

/// <inheritdoc/>
[Unused("for machines whose columns move without a panel of coins; there is none")]
public class ColMoveView : ColMoveBaseView;
