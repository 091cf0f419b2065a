namespace Game.Events.Dice;

/// <summary>Coins found on the path.</summary>
public class RazizIveze_Alerrt_WinCoins_pre : PrizeNotice;
