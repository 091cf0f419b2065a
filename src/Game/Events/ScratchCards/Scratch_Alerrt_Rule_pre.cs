namespace Game.Events.ScratchCards;

/// <summary>What scratch cards hold.</summary>
public class Scratch_Alerrt_Rule_pre : RazizIveze_Alerrt_Sub_Base;
