namespace Game.Resources;

public partial class ResHelper : ViewBase
{
    public Queue<PostQueueInfo2> ListQueue = [];

    public void F_CleanAllLoadResPack() { }
}
