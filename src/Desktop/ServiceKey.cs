using System.Security.Cryptography;
using Engine;

namespace Desktop;

/// <summary>
/// What the stand-ins for store, Facebook and ads sign with, and what the server checks that by. All games and servers of a user share one
/// that is made by itself; players of several users name a file that all of them can read.
/// </summary>
static class ServiceKey
{
    const string Name = "services.key";
    const int Length = 32;

    const UnixFileMode ForAll = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.GroupRead | UnixFileMode.OtherRead;

    /// <param name="given">Made when it isn't there, but never replaced: others may have it already.</param>
    /// <exception cref="IOException">The given one can't be used; the message is for the player.</exception>
    public static byte[] Load(string? given)
    {
        string file = given ?? Path.Combine(DataFolder.Own, Name);
        try
        {
            bool isBroken = given is null && new FileInfo(file) is { Exists: true, Length: < Length };
            if (isBroken || !File.Exists(file))
                Make(file, isShared: given != null, replaces: isBroken);
            return File.ReadAllBytes(file) is { Length: >= Length } key ? key : throw new IOException("it is too short");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (given != null)
                throw new IOException($"The key {file}, which all who share it have to be able to read, can't be used: {error.Message}", error);
            Log.Warning($"The key for purchases can't be kept in {file}, and counts for this game alone: {error.Message}");
            return RandomNumberGenerator.GetBytes(Length);
        }
    }

    /// <summary>Whole at once, and only one of several that start together.</summary>
    static void Make(string file, bool isShared, bool replaces)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        string fresh = $"{file}.{Environment.ProcessId}";
        try
        {
            using (FileStream key = SafeFile.Create(fresh))
                key.Write(RandomNumberGenerator.GetBytes(Length));
            if (isShared && !OperatingSystem.IsWindows())
                File.SetUnixFileMode(fresh, ForAll);
            SafeFile.Move(fresh, file, replaces);
        }
        catch (IOException) when (!replaces && File.Exists(file))
        {
            // another was faster
        }
        finally
        {
            File.Delete(fresh);
        }
    }
}
