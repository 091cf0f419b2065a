namespace Game.PlayTypes.Twins;

/// <summary>Starts the respins on two boards.</summary>
public class RiduvovIzuzede2_RespinPressStart_pre() : AnimatedNotice("RespinPressStartClip", "double01", "double02", 1, "0.5");
