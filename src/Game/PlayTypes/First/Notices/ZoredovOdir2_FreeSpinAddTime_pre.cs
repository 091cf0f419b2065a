namespace Game.PlayTypes.First.Notices;

/// <inheritdoc/>
public class ZoredovOdir2_FreeSpinAddTime_pre : FreeSpinsAddedNotice;
