using Game.Framework.Reels.Layouts;

namespace Game.Framework.Reels.Results;

/// <summary>How the columns start and stop.</summary>
public sealed record StartSpinParam(bool isOneByOneStart, bool isOneByOneStop, RollStopAnchor stopAnchor, RollStopEffect stopEffect);
