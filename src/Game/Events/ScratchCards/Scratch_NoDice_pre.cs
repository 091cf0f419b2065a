namespace Game.Events.ScratchCards;

/// <summary>No scratch cards are left.</summary>
public class Scratch_NoDice_pre : RazizIveze_Alerrt_Sub_Base;
