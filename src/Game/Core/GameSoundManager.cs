namespace Game.Core;

public partial class GameSoundManager : ViewBase
{
}
