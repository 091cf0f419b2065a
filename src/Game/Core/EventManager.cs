namespace Game.Core;

public partial class EventManager : ViewBase
{
}
