using Game.Framework.Engine;

namespace Game.PlayTypes.Blocks;

/// <summary>Marks the machine's free spins, whose show is that of its base game.</summary>
public class PlayType_DoroviVirovod_Freespin_pre : PlayTypeBase;
