namespace Game.Framework.Reels.Layouts;

/// <summary>Where the result stands in a column that has stopped.</summary>
public enum RollStopAnchor { None, AnchorMiddle, AnchorBottom, Anchor3_3_InLine, Anchor3_3_OutLine }
