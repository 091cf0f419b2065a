namespace Game.Data.Machine;

public enum JackpotTier { Mini, Minor, Major, Grand, Mega, Maxi }
