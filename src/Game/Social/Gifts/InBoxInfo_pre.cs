namespace Game.Social.Gifts;

/// <summary>The news in a window of their own.</summary>
public class InBoxInfo_pre : AlertBase;
