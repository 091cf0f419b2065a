namespace Game.PlayTypes.First.Notices;

/// <inheritdoc/>
public class RiduvovIzuzede2_FreeSpinAddTime_pre : FreeSpinsAddedNotice;
