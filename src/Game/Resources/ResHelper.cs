namespace Game.Resources;

public partial class ResHelper : ViewBase
{
}
