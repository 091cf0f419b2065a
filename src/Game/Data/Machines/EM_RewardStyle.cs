namespace Game.Data.Machines;

/// <summary>Kind of a spin's result: nothing, one win, several, a special win, both.</summary>
public enum EM_RewardStyle { noReward, goldReward, multiGoldReward, SpecialReward, goldAndSpecial }
