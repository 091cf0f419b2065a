using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Tests.Resources;

/// <summary>One file over FTP, on a port of its own. It notes who logged in and from where he wanted the file.</summary>
sealed class FtpServer : IDisposable
{
    readonly TcpListener m_listener = new(IPAddress.Loopback, 0);

    public FtpServer()
    {
        m_listener.Start();
        _ = Listen();
    }

    public byte[] File { get; set; } = [];

    /// <summary>What it says of the file's length; null is the truth.</summary>
    public int? Size { get; set; }

    /// <summary>Falls silent after so many bytes of a transfer, with the connection open.</summary>
    public int SilentAfter { get; set; } = int.MaxValue;

    public List<string> Logins { get; } = [];
    public List<int> Offsets { get; } = [];
    public string Url => $"ftp://localhost:{((IPEndPoint)m_listener.LocalEndpoint).Port}/ms3/reef.ab";

    public void Dispose() => m_listener.Stop();

    async Task Listen()
    {
        try
        {
            while (true)
                _ = Serve(await m_listener.AcceptTcpClientAsync());
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            // stopped
        }
    }

    async Task Serve(TcpClient client)
    {
        using TcpClient open = client;
        using var reader = new StreamReader(client.GetStream());
        await using var writer = new StreamWriter(client.GetStream(), new UTF8Encoding(false)) { AutoFlush = true, NewLine = "\r\n" };
        TcpListener? data = null;
        string user = "";
        int offset = 0;
        try
        {
            await writer.WriteLineAsync("220 Hello");
            while (await reader.ReadLineAsync() is { } line)
            {
                string[] words = line.Split(' ', 2);
                switch (words[0].ToUpperInvariant())
                {
                    case "USER":
                        user = words[1];
                        await writer.WriteLineAsync("331 And the password?");
                        break;
                    case "PASS":
                        Logins.Add($"{user}:{words[1]}");
                        await writer.WriteLineAsync("230 Come in");
                        break;
                    case "SIZE":
                        await writer.WriteLineAsync($"213 {Size ?? File.Length}");
                        break;
                    case "REST":
                        offset = int.Parse(words[1]);
                        await writer.WriteLineAsync("350 From there");
                        break;
                    case "EPSV":
                        data = new TcpListener(IPAddress.Loopback, 0);
                        data.Start();
                        await writer.WriteLineAsync($"229 Entering extended passive mode (|||{((IPEndPoint)data.LocalEndpoint).Port}|)");
                        break;
                    case "RETR":
                        Offsets.Add(offset);
                        await writer.WriteLineAsync("150 Here it comes");
                        await Send(data!, offset);
                        await writer.WriteLineAsync("226 That was it");
                        break;
                    case "FEAT":
                        await writer.WriteLineAsync("211-I know\r\n SIZE\r\n REST STREAM\r\n EPSV\r\n211 That is all");
                        break;
                    case "TYPE" or "NOOP" or "OPTS":
                        await writer.WriteLineAsync("200 Fine");
                        break;
                    case "PWD":
                        await writer.WriteLineAsync("257 \"/\" is here");
                        break;
                    default:
                        await writer.WriteLineAsync("502 Not here");
                        break;
                }
            }
        }
        catch (Exception error) when (error is IOException or SocketException)
        {
            // the client has gone
        }
        finally
        {
            data?.Stop();
        }
    }

    async Task Send(TcpListener data, int offset)
    {
        using TcpClient receiver = await data.AcceptTcpClientAsync();
        byte[] rest = File[offset..];
        await receiver.GetStream().WriteAsync(rest.AsMemory(0, Math.Min(rest.Length, SilentAfter)));
        if (SilentAfter < rest.Length)
            await receiver.GetStream().CopyToAsync(Stream.Null);      // until the client hangs up
    }
}
