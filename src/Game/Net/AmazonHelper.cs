namespace Game.Net;

public partial class AmazonHelper : ViewBase
{
}
