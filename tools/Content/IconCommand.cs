using System.IO.Compression;

namespace Content;

/// <summary>Takes the game's icon out of a package: as a picture, and as an ".ico" for Windows' programs.</summary>
static class IconCommand
{
    public static int Run(string package, string target)
    {
        using ZipArchive zip = ZipFile.OpenRead(package);
        ZipArchiveEntry entry = zip.GetEntry("texture/Icon.png")!;
        byte[] picture = new byte[entry.Length];
        using (Stream stream = entry.Open())
            stream.ReadExactly(picture);
        File.WriteAllBytes(target + ".png", picture);
        using var icon = new BinaryWriter(File.Create(target + ".ico"));
        const int HeadLength = 22, WidthInPng = 19;
        byte side = picture[WidthInPng];
        icon.Write([0, 0, 1, 0, 1, 0]);             // an icon with one picture
        icon.Write([side, side, 0, 0, 1, 0, 32, 0]);
        icon.Write(picture.Length);
        icon.Write(HeadLength);
        icon.Write(picture);
        return 0;
    }
}
