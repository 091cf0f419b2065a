using Game.Net;

namespace Game.Resources;

/// <summary>A download that waits for its turn.</summary>
public sealed class PostQueueInfo2
{
    public string url { get; set; } = "";

    /// <summary>Where the file goes, below the data folder.</summary>
    public string PathName { get; set; } = "";

    public RequestCallbackStringTable? callBackFun { get; set; }
}
