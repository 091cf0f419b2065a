namespace Game.Events.Dice;

/// <summary>How the dice board is played.</summary>
public class RazizIveze_Alerrt_Rule_pre : RazizIveze_Alerrt_Sub_Base;
