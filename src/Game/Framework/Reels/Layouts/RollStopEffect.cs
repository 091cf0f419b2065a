/*
 * Offers the two effects to choose from when rolling stops.
 */
namespace Game.Framework.Reels.Layouts;

public enum RollStopEffect { RollBack, Shake }
