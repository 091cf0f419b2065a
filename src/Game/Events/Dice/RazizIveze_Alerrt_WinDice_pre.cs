namespace Game.Events.Dice;

/// <summary>Dice found on the path.</summary>
public class RazizIveze_Alerrt_WinDice_pre : PrizeNotice;
