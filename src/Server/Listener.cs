using System.Net;
using System.Text;

namespace Server;

/// <summary>The server on a port of this machine, for a game started with its address.</summary>
public sealed class Listener : IDisposable
{
    readonly HttpListener m_listener = new();
    readonly GameServer m_server;

    public Listener(GameServer server, int port)
    {
        m_server = server;
        Address = $"http://localhost:{port}/";
        m_listener.Prefixes.Add(Address);
        m_listener.Start();
        _ = Serve();
    }

    public string Address { get; }

    public void Dispose() => m_listener.Close();

    async Task Serve()
    {
        while (m_listener.IsListening)
            try
            {
                HttpListenerContext visit = await m_listener.GetContextAsync();
                _ = Task.Run(() => Answer(visit));
            }
            catch (Exception error) when (error is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
    }

    void Answer(HttpListenerContext visit)
    {
        try
        {
            using HttpListenerResponse response = visit.Response;
            string form = new StreamReader(visit.Request.InputStream, Encoding.UTF8).ReadToEnd();
            Page page = Site.Get(m_server, visit.Request.HttpMethod, visit.Request.Url!, form);
            response.StatusCode = page.Status;
            using Stream body = page.Open();
            response.ContentLength64 = body.Length;
            body.CopyTo(response.OutputStream);
        }
        catch (Exception error) when (error is IOException or HttpListenerException)
        {
            m_server.Options.Log($"{visit.Request.Url}: {error.Message}");     // the player has gone
        }
    }
}
