namespace Game.PlayTypes.Tower;

/// <inheritdoc/>
public class ZoredovOdir2_FreeSpinAddTime_pre : FreeSpinsAddedNotice;
