namespace Game.Framework.Reels;

/// <inheritdoc/>
public class ColMoveView : ColMoveBaseView;
