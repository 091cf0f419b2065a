namespace Game.Resources;

/// <summary>A download that waits for its turn.</summary>
public sealed class PostQueueInfo2
{
    public string url { get; set; } = "";
    public string PathName { get; set; } = "";
    public Action<string>? callBackFun { get; set; }
}
