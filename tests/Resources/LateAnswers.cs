using System.Net;
using Game.Net;

namespace Tests.Resources;

/// <summary>A server in the place of the rig's that answers when a test says so, or never.</summary>
sealed class LateAnswers : HttpMessageHandler
{
    readonly Dictionary<string, TaskCompletionSource<HttpResponseMessage>> m_asked = [];

    public LateAnswers() => WebCall.Client = new HttpClient(this) { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>The names of the files that were asked for.</summary>
    public IEnumerable<string> Asked => m_asked.Keys;

    /// <summary>All that waits for the answer goes on inside this call, so that the game has it in its next frame.</summary>
    public void Give(string file, byte[] bytes)
    {
        var answer = new HttpResponseMessage(HttpStatusCode.OK) { Content = new ByteArrayContent(bytes) };
        var thread = new Thread(() => m_asked[file].SetResult(answer));     // the test's own thread would only pass it on
        thread.Start();
        thread.Join();
    }

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel) =>
        (m_asked[request.RequestUri!.Segments[^1]] = new()).Task;
}
