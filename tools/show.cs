#:project Art/Art.csproj
// Shows how a machine or subjects look: dotnet run tools/show.cs OUT.png [content/machines/NAME | SUBJECT ...]
using Art;
using Art.Subjects;

if (args is [var file, .. var names])
    File.WriteAllBytes(file, names is [var folder] && folder.AsSpan().ContainsAny('/', '\\')
        ? Preview.Machine(folder)
        : Preview.Subjects(names.Length > 0 ? names : [.. Catalogue.Names]));
else
    Console.Error.WriteLine("usage: dotnet run tools/show.cs OUT.png [content/machines/NAME | SUBJECT ...]");
