namespace Game.Events.Pairs;

/// <summary>Coins out of a box of the page.</summary>
public class VezazevOdevi_Alerrt_WinCoins_pre : PrizeNotice;
