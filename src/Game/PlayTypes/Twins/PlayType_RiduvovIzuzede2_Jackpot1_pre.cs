using Game.Framework.Engine;

namespace Game.PlayTypes.Twins;

/// <summary>Brings the machine's jackpots, which stay over the reels and over the boards.</summary>
public class PlayType_RiduvovIzuzede2_Jackpot1_pre : PlayTypeBase;
