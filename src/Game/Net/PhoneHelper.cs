namespace Game.Net;

public partial class PhoneHelper : ViewBase
{
}
