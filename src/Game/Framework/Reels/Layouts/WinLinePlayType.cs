/*
 * Names how winning lines play; None is the default value.
 */
namespace Game.Framework.Reels.Layouts;

public enum WinLinePlayType { None, OneByOne, Together }
