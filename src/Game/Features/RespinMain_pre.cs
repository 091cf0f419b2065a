namespace Game.Features;

/// <summary>A symbol that is held while the others spin again. It tells its father of the end of its show, then of its own end.</summary>
public partial class RespinMain_pre : ViewBase
{
    public void Init(int icon, Node father) { }
}
