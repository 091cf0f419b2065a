using Art.Kit;
using Art.Scenery;
using Art.Sheets;
using Art.Subjects;

namespace Art.Sources;

/// <summary>An atlas described in XML: whole sets of the interface kit, and subjects at a size.</summary>
static class AtlasFile
{
    static readonly Dictionary<string, Func<IEnumerable<Sprite>>> s_sets = typeof(ISpriteSet).Assembly.GetTypes()
        .Where(type => type.IsClass && type.IsAssignableTo(typeof(ISpriteSet)))
        .ToDictionary(type => type.Name, type =>
            type.GetProperty(nameof(ISpriteSet.Sprites))!.GetMethod!.CreateDelegate<Func<IEnumerable<Sprite>>>());

    public static IEnumerable<Sprite> Read(Source atlas) => atlas.Children.SelectMany(child => child.Try(() => child.Name switch
    {
        "set" => Set(child.Need("name")),
        "subjects" => (child.Text("names") is null ? Catalogue.Names : child.List("names"))
            .Select(name => Subject(name, name, child.Number("size", 120))).ToList(),
        "subject" => [Subject(child.Need("name"), child.Text("as") ?? child.Need("name"), child.Number("size", 120))],
        "picture" => [Picture(child)],
        _ => throw new UnknownName("element", child.Name, ["set", "subjects", "subject", "picture"]),
    }));

    static IEnumerable<Sprite> Set(string name) =>
        s_sets.TryGetValue(name, out Func<IEnumerable<Sprite>>? set) ? set() : throw new UnknownName("set", name, s_sets.Keys);

    /// <summary>Drawn from the elements that it holds.</summary>
    static Sprite Picture(Source picture)
    {
        picture.Allow("name", "width", "height", "zoom");
        return new(picture.Need("name"), Document.Write(picture.Number("width", Air.Wide), picture.Number("height", Air.Tall), Sketch.Draw(picture)))
        {
            Zoom = picture.Number("zoom", 1),
        };
    }

    static Sprite Subject(string subject, string name, double size) =>
        new(name, 240, 240, Catalogue.Draw(subject)) { Zoom = size / 240 };
}
