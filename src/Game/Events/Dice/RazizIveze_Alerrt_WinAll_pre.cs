namespace Game.Events.Dice;

/// <summary>The prize at the end of the path.</summary>
public class RazizIveze_Alerrt_WinAll_pre : PrizeNotice;
