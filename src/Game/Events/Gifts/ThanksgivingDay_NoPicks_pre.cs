namespace Game.Events.Gifts;

/// <summary>No picks are left.</summary>
public class ThanksgivingDay_NoPicks_pre : RazizIveze_Alerrt_Sub_Base;
