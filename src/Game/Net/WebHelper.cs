namespace Game.Net;

public partial class WebHelper : ViewBase
{
}
