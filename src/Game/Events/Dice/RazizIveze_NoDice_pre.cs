namespace Game.Events.Dice;

/// <summary>No dice are left.</summary>
public class RazizIveze_NoDice_pre : RazizIveze_Alerrt_Sub_Base;
