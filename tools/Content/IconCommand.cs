using System.IO.Compression;

namespace Content;

/// <summary>Takes the game's icon out of a package, as a picture or, for Windows' programs, as an ".ico" around it.</summary>
static class IconCommand
{
    public static int Run(string package, string target)
    {
        using ZipArchive zip = ZipFile.OpenRead(package);
        using var picture = new MemoryStream();
        using (Stream entry = zip.GetEntry("texture/Icon.png")!.Open())
            entry.CopyTo(picture);
        using var file = new BinaryWriter(File.Create(target));
        if (Path.GetExtension(target) == ".ico")
            WriteHead(file, picture);
        file.Write(picture.ToArray());
        return 0;
    }

    static void WriteHead(BinaryWriter file, MemoryStream picture)
    {
        const int HeadLength = 22, WidthInPng = 19;
        byte side = picture.GetBuffer()[WidthInPng];
        file.Write([0, 0, 1, 0, 1, 0]);             // an icon with one picture
        file.Write([side, side, 0, 0, 1, 0, 32, 0]);
        file.Write((int)picture.Length);
        file.Write(HeadLength);
    }
}
