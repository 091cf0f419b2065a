namespace Game.Core;

/// <summary>What a tune belongs to, the least important first: the place where the player is, the turning reels, a show.</summary>
public enum Tune { Place, Reels, Show }
