namespace Game.Core;

/// <summary>The size of a win, as its sound tells it.</summary>
public enum EM_WinRewardAudioStyle { midWin, midmidWin, smallWin, smallsmallWin, addWin, addAddWin, tinyWin, tinytinyWin, none }
