namespace Game.Core;

/// <summary>Kinds of background music, places in <see cref="GameSoundManager.BackGroundMusic"/>.</summary>
public enum EM_BGMusic { None = -1, gameBG }
