namespace Game.Core;

public partial class GameSoundManager
{
    public float V_BGSoundVolume { get; set; } = 1;

    public float V_EffSoundVolume { get; set; } = 1;
}
