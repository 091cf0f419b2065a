namespace Game.Events.Dice;

/// <summary>A car has come to carry the marker on.</summary>
public class RazizIveze_Alerrt_WinFast_pre : RazizIveze_Alerrt_Sub_Base;
