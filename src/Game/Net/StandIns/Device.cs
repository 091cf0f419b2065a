namespace Game.Net.StandIns;

/// <summary>Who this installation is: 32 digits. The guest's account hangs on them.</summary>
public static class Device
{
    const string Key = "DeviceId", FileName = "device";

    public static string Id => World.Current.Settings.Text(Key);

    /// <summary>
    /// Finds the device again, whatever has happened to the settings: the folder notes it in a file of its own, which goes first. The first
    /// start makes it.
    /// </summary>
    /// <param name="choose">Gets what is noted, which may be another computer's, and tells the right one if there is any.</param>
    public static void Recall(World world, Func<string[], string?> choose)
    {
        string file = Path.Combine(world.DataFolder, FileName);
        string? noted = Noted(world.DataFolder);
        string id = choose([.. new[] { noted ?? "", world.Settings.Text(Key) }.Where(IsId).Distinct()]) ?? Guid.NewGuid().ToString("N");
        world.Settings.Set(Key, id);
        if (id == noted && SafeFile.IsPrivate(file))        // it lets its reader play in the player's name
            return;
        try
        {
            if (id != noted && IsId(noted))
                SafeFile.Replace(file + ".before", noted!);     // accounts on other servers may hang on it
            using StreamWriter writer = new(SafeFile.Create(file));
            writer.Write(id);       // should it get lost, the settings have it: the start needn't wait for the disk
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The device can't be noted in {file}, and will be at the next start: {error.Message}");
        }
    }

    /// <summary>What stands in the folder's note, if there is one.</summary>
    public static string? Noted(string folder)
    {
        string file = Path.Combine(folder, FileName);
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }

    public static bool IsId(string? text) => text is { Length: 32 } && text.All(char.IsAsciiHexDigitLower);
}
