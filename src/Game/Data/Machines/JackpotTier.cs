/*
 * Names six jackpot tiers counted from 0, so Mega is 4 here but 3 in EM_JackPotType.
 */
namespace Game.Data.Machines;

public enum JackpotTier { Mini, Minor, Major, Grand, Mega, Maxi }
