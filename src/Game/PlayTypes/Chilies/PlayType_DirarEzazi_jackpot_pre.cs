using Game.Framework.Engine;

namespace Game.PlayTypes.Chilies;

/// <summary>Says that the machine's chilies can pay jackpots.</summary>
public class PlayType_DirarEzazi_jackpot_pre : PlayTypeBase;
