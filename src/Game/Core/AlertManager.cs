namespace Game.Core;

public partial class AlertManager : ViewBase
{
}
