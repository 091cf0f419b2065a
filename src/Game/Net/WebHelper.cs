namespace Game.Net;

/// <summary>The one channel to the game server: a queue of form posts with one of them under way.</summary>
public partial class WebHelper : ViewBase
{
    public Queue<PostQueueInfo> ListQueue = [];

    /// <summary>Queues a request. The callback runs once, on a later frame, with the reply or "&lt;root&gt;&lt;/root&gt;".</summary>
    /// <param name="NetLostAlert">A failure may tell the player that the connection is lost.</param>
    public void F_PostInfoGetResult(string action, IReadOnlyDictionary<string, object>? parameters,
        RequestCallbackStringTable? callback, bool NetLostAlert)
    {
    }
}
