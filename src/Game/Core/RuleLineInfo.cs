namespace Game.Core;

public enum EM_LineStyle { center = 1, down = 2, top = 3 }

/// <summary>A pay line: its cells, one for each reel, joined by commas, where its number stands and its colour.</summary>
public record RuleLineInfo(int Id, string Info, EM_LineStyle PivotStyle = 0, int R = 0, int G = 0, int B = 0);
