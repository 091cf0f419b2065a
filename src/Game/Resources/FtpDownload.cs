using FluentFTP;

namespace Game.Resources;

/// <summary>One file on its way over FTP, on a thread of its own. What a broken transfer has left is continued by the next.</summary>
sealed class FtpDownload
{
    /// <summary>A transfer that was stopped may hold its file for a moment longer: the next one waits for it.</summary>
    static Task s_last = Task.CompletedTask;

    /// <summary>Milliseconds; the game itself gives up a silent transfer before.</summary>
    const int Patience = 90_000;

    readonly CancellationTokenSource m_stop = new();
    long m_received, m_size;
    volatile bool m_done;

    public long Received => Interlocked.Read(ref m_received);
    public long Size => Interlocked.Read(ref m_size);

    /// <summary>The file is there, or <see cref="Error"/> says why not.</summary>
    public bool Done => m_done;

    public string? Error { get; private set; }

    public static FtpDownload Start(string url, string file, string user, string password)
    {
        var download = new FtpDownload();
        Task before = s_last;
        s_last = Task.Run(async () =>
        {
            await before;
            await download.Run(url, file, user, password);
        });
        return download;
    }

    /// <summary>Ends at the next block; nothing is reported afterwards.</summary>
    public void Stop() => m_stop.Cancel();

    async Task Run(string url, string file, string user, string password)
    {
        string partial = file + ".tmp";
        try
        {
            var address = new Uri(url);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            using (var client = new AsyncFtpClient(address.Host, user, password, address.IsDefaultPort ? 21 : address.Port))
            {
                client.Config.DisconnectWithQuit = false;
                client.Config.DataConnectionReadTimeout = Patience;
                await client.Connect(m_stop.Token);
                string path = Uri.UnescapeDataString(address.AbsolutePath);
                m_size = await client.GetFileSize(path, -1, m_stop.Token);
                if (m_size < 0)
                    throw new IOException($"there is no {path}");
                await using FileStream target = new(partial, FileMode.OpenOrCreate, FileAccess.Write);
                if (target.Length > m_size)
                    target.SetLength(0);        // not of this file
                m_received = target.Seek(0, SeekOrigin.End);
                if (m_received < m_size)
                    await Copy(client, path, target);
            }
            if (m_received != m_size)
                throw new IOException($"{m_received} of {m_size} bytes came");
            SafeFile.Move(partial, file);
        }
        catch (Exception error)
        {
            Error = error.Message;
        }
        m_done = true;
    }

    async Task Copy(AsyncFtpClient client, string path, FileStream target)
    {
        await using Stream source = await client.OpenRead(path, FtpDataType.Binary, m_received, checkIfFileExists: false, m_stop.Token);
        byte[] block = new byte[2048];
        for (int count; (count = await source.ReadAsync(block, m_stop.Token)) > 0;)
        {
            await target.WriteAsync(block.AsMemory(0, count), m_stop.Token);
            Interlocked.Add(ref m_received, count);
        }
    }
}
