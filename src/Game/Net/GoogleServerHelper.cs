namespace Game.Net;

public partial class GoogleServerHelper : ViewBase
{
}
