namespace Game.Events.Pairs;

/// <summary>How cards are matched.</summary>
public class VezazevOdevi_Alerrt_Rule_pre : RazizIveze_Alerrt_Sub_Base;
