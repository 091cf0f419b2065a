namespace Game.PlayTypes.Twins;

/// <inheritdoc/>
public class RiduvovIzuzede2_FreeSpinAddTime_pre : FreeSpinsAddedNotice;
