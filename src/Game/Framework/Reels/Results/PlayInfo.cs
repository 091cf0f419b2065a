namespace Game.Framework.Reels.Results;

/// <summary>What a result says to one play type, as it was sent.</summary>
public sealed record PlayInfo(PlayType type, string content)
{
    internal Fields Sections => new(content, '_', type.ToString());
}
