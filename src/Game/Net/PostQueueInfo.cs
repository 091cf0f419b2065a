namespace Game.Net;

/// <summary>A request that waits for its turn.</summary>
public sealed class PostQueueInfo
{
    public string ActionName { get; set; } = "";
    public IReadOnlyDictionary<string, object>? Parameter { get; set; }
    public RequestCallbackStringTable? callBackFun { get; set; }
    public bool NetLostAlert { get; set; }
    public int index { get; set; }
}
