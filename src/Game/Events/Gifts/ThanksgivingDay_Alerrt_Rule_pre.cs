namespace Game.Events.Gifts;

/// <summary>How gifts are picked; also leads on to the next level.</summary>
public class ThanksgivingDay_Alerrt_Rule_pre : RazizIveze_Alerrt_Sub_Base;
