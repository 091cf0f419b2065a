namespace Game.Net;

public partial class FBHelper : ViewBase
{
}
