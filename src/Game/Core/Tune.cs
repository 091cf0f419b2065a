namespace Game.Core;

/// <summary>Who plays a tune, the least important first.</summary>
public enum Tune { Place, Reels, Show }
