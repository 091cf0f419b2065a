namespace Game.Resources;

public partial class AtlasManager : ViewBase
{
}
