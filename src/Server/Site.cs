using System.IO.Compression;

namespace Server;

/// <summary>What an address leads to: a text, a file to send, or a picture.</summary>
public sealed record Page(int Status, string Text, string? File = null, byte[]? Picture = null);

/// <summary>The server's addresses: "/slot/ACTION" for actions, "/files/PATH" for packages and pictures.</summary>
public static class Site
{
    const string Actions = "/slot/", Files = "/files/", Modules = Files + "modules/";

    public static Page Get(GameServer server, string method, Uri address, string form)
    {
        string path = Uri.UnescapeDataString(address.AbsolutePath);
        if (path.StartsWith(Actions) && method == "POST")
            return new(200, server.Answer(path[Actions.Length..], ReadForm(form), address.Authority));
        if (path.StartsWith(Files) && Find(server, path[Files.Length..]) is { } file)
            return new(200, "", file);
        if (path.StartsWith(Modules) && path.EndsWith(".png") && PictureOfModules(server, path[Modules.Length..]) is { } picture)
            return new(200, "", Picture: picture);
        return new(404, "Not found");
    }

    /// <summary>Where a game finds a file of the built content; null when there is no such file.</summary>
    public static string? AddressOf(this GameServer server, Request request, string path) =>
        Find(server, path) is null ? null : $"http://{request.Host}{Files}{path}";

    /// <summary>A file of the built content; a path can't lead out of its folder.</summary>
    static string? Find(GameServer server, string path)
    {
        if (server.Options.Packages is not { } folder)
            return null;
        string root = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;
        string file = Path.GetFullPath(Path.Combine(root, path));
        return file.StartsWith(root, StringComparison.Ordinal) && File.Exists(file) ? file : null;
    }

    /// <summary>A picture of a module can be had by itself, beside the module.</summary>
    static byte[]? PictureOfModules(GameServer server, string name)
    {
        string folder = Path.Combine(server.Options.Packages ?? "", "modules");
        foreach (string module in Directory.Exists(folder) ? Directory.GetFiles(folder, "*.ab") : [])
        {
            using ZipArchive package = ZipFile.OpenRead(module);
            if (package.GetEntry($"texture/{name}") is not { } entry)
                continue;
            byte[] bytes = new byte[entry.Length];
            using Stream stream = entry.Open();
            stream.ReadExactly(bytes);
            return bytes;
        }
        return null;
    }

    public static List<KeyValuePair<string, string>> ReadForm(string form) =>
    [
        .. form.Split('&', StringSplitOptions.RemoveEmptyEntries).Select(field => field.Split('=', 2))
            .Select(parts => KeyValuePair.Create(Plain(parts[0]), parts.Length > 1 ? Plain(parts[1]) : "")),
    ];

    static string Plain(string text) => Uri.UnescapeDataString(text.Replace('+', ' '));
}
