namespace Game.Data.Commerce;

public enum EM_BonusValueStyle { Bonus = 1, FreeSpin = 2 }
