namespace Game.Events.Pairs;

/// <summary>No moves are left.</summary>
public class VezazevOdevi_NoDice_pre : RazizIveze_Alerrt_Sub_Base;
