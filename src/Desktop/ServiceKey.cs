using System.Security.Cryptography;

namespace Desktop;

/// <summary>
/// What the stand-ins for store, Facebook and ads sign with, and what the server checks that by. All games and servers of a user share one
/// that is made by itself; others can be given the same file.
/// </summary>
static class ServiceKey
{
    const int Length = 32;

    public static byte[] Load(string? given)
    {
        string file = given ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "coral-crown", "services.key");
        if (Read(file) is { } key)
            return key;
        key = RandomNumberGenerator.GetBytes(Length);
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
            string fresh = $"{file}.{Environment.ProcessId}";
            File.WriteAllBytes(fresh, key);
            if (!OperatingSystem.IsWindows())
                File.SetUnixFileMode(fresh, UnixFileMode.UserRead | UnixFileMode.UserWrite);
            File.Move(fresh, file, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Engine.Log.Warning($"The key for purchases can't be kept in {file}, and counts for this game alone: {error.Message}");
        }
        return Read(file) ?? key;
    }

    static byte[]? Read(string file)
    {
        try
        {
            return File.ReadAllBytes(file) is { Length: >= Length } key ? key : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
