/*
 * Compiles the templates and scenes under a source folder against the built packages and collects
 * faults, noting along the way what they use of the code. Run makes a world and walks the folders
 * through Within, which keeps a package in Assets while its own files and the nested folders are
 * checked. Each file is compiled upright and sideways, and the parts made from it are then tested
 * with the real components. All steps add to one fault list, which Run sorts at the end.
 */
using System.Reflection;
using System.Text;
using System.Xml;
using System.Xml.Linq;
using Engine.Widgets;

namespace Engine.Content;

/// <summary>Reads every template and scene and reports what doesn't exist: components, fields, objects, methods, pictures, sounds, texts.</summary>
public sealed class ContentCheck
{
    readonly string m_sources, m_packages;
    readonly List<Fault> m_faults = [];
    /// <summary>
    /// By file path. A file with broken XML is kept as null, so it is reported once and not parsed
    /// again for the other orientation or another template that uses it.
    /// </summary>
    readonly Dictionary<string, TemplateSource?> m_read = [];
    readonly ContentUses m_uses;

    ContentCheck(string sources, string packages, ContentUses uses) => (m_sources, m_packages, m_uses) = (sources, packages, uses);

    /// <param name="sources">The folder with what people write.</param>
    /// <param name="packages">The folder with what the content build made of it.</param>
    /// <param name="uses">Takes down what the content uses of the code.</param>
    public static IReadOnlyList<Fault> Run(string sources, string packages, ContentUses? uses = null)
    {
        var check = new ContentCheck(sources, packages, uses ?? new());
        var world = new World();
        Assets.Serve(world);
        // Machines and modules are checked inside the call for base, so base is still there to
        // fall back on. Each one is taken out before the next comes in, so none can lean on a
        // neighbour.
        check.Within("base", "base.ab", () =>
        {
            foreach (string machine in check.Folders("machines"))
                check.Within($"machines/{machine}", $"ms3/{machine.ToLowerInvariant()}.ab", () => { });
            foreach (string module in check.Folders("modules"))
                check.Within($"modules/{module}", $"modules/{module}.ab", () => { });
        });
        // Both orientations often find the same fault, as do templates that share a piece; equal
        // ones count once.
        return [.. check.m_faults.Distinct().OrderBy(fault => fault.Place.File, StringComparer.Ordinal).ThenBy(fault => fault.Place.Line)];
    }

    IEnumerable<string> Folders(string kind)
    {
        string folder = Path.Combine(m_sources, kind);
        // A missing folder means no names. Sorting keeps the order of the checks independent of
        // the file system.
        return Directory.Exists(folder) ? Directory.GetDirectories(folder).Select(path => Path.GetFileName(path)).Order() : [];
    }

    /// <summary>Checks one package folder, and others with what it holds at hand.</summary>
    void Within(string folder, string file, Action others)
    {
        if (Package.Open(Path.Combine(m_packages, file)) is not { } package)
        {
            Report(new(Path.Combine(m_sources, folder), 0), $"{file} isn't built");
            return;
        }
        Assets.Add(package);
        foreach (string kind in (string[])["templates", "scenes"])
        {
            string place = Path.Combine(m_sources, folder, kind);
            if (Directory.Exists(place))        // what a Mac hides there is no template
                foreach (string template in Directory.GetFiles(place, "*.xml", new EnumerationOptions { RecurseSubdirectories = true }))
                    Check(template, folder);
        }
        // Cutting at the quotes leaves the quoted words whole: {"kind":"Crane"} gives kind and
        // Crane, besides scraps of punctuation that do no harm in a set of names.
        foreach (string text in package.Names("text"))
            m_uses.Names.UnionWith(package.Text(text)!.Split('"'));        // a machine's settings name classes, too
        // This has to come before the package is taken out, as the nested folders look things up
        // in it.
        others();
        Assets.Remove(package);
        package.Close(keep: false);
    }

    void Check(string file, string folder)
    {
        if (Read(file) is { } source)
            foreach (bool portrait in (bool[])[false, true])
                Check(source, folder, portrait);
    }

    void Check(TemplateSource source, string folder, bool portrait)
    {
        World.Current.Portrait = portrait;
        // A template used by another is looked for in this folder's sources, then in those of
        // base, and only then in the packages, so that the check sees what is written now.
        var compiler = new TemplateCompiler(path => Read(Path.Combine(m_sources, folder, "templates", path + ".xml"))
            ?? Read(Path.Combine(m_sources, "base", "templates", path + ".xml")) ?? Assets.TemplateSource(path), portrait, m_faults.Add);
        (PartPlan Part, Component Component)[] parts = [.. compiler.Compile(source).MakeParts()];
        // a piece made of nothing but widgets is part of something that hears them
        bool hears = parts.Any(one => one.Part.Type.Assembly != typeof(Component).Assembly);
        foreach ((PartPlan part, Component component) in parts)
        {
            NoteUses(part, component);
            // An empty text names nothing and passes. Methods are looked for only if some part
            // comes from outside the engine's assembly; the other kinds of name are checked in any
            // case.
            foreach ((Member member, Given given) in part.Givens)
                if (given.Text.Length > 0 && member.Info.GetCustomAttribute<NamesAttribute>() is { What: var what }
                    && (hears || what != Named.Method) && !Exists(what, given.Text, component))
                    Report(given.Place, what == Named.Method
                        ? $"no component of {component.Node.Name} or above has a method {given.Text}"
                        : $"no {what.ToString().ToLowerInvariant()} {given.Text}");
            if (component is Label { Font: { } font } label)
                foreach (Rune sign in label.Text.EnumerateRunes().Where(sign => sign.Value != '\n' && font.Find(sign.Value) is null))
                    Report(part.Place, $"style {label.Style} has no {sign}");
            if (component is IReadsXml reader && part.Element != null)
                foreach (string fault in reader.FindFaults())
                    Report(part.Place, $"{part.Type.Name}: {fault}");
        }
    }

    /// <summary>
    /// Fills m_uses. A method name with receivers is noted with their classes; a text that finds
    /// none, or isn't a method name, goes to Names, where it may still stand for something in the
    /// code.
    /// </summary>
    void NoteUses(PartPlan part, Component component)
    {
        m_uses.Components.Add(part.Type);
        // Only attributes of nested elements: those of the part's own element come with Givens
        // below.
        foreach (XAttribute attribute in part.Element?.Descendants().Attributes() ?? [])
            m_uses.Names.Add(attribute.Value);
        foreach ((Member member, Given given) in part.Givens.Where(pair => pair.Value.Text.Length > 0))
        {
            m_uses.Members.Add(member.Info);
            if (member.Type != typeof(string))
            {
                // The member already holds its bound value here, so this compares the name asked
                // for with the object it led to.
                if (IsAccident(given.Text, component, member.Get(component)))
                    Report(given.Place, $"{part.Type.Name}.{member.Name}: {given.Text} is the template itself, which is named after its file");
                continue;
            }
            Component[] receivers = member.Info.GetCustomAttribute<NamesAttribute>() is { What: Named.Method }
                ? [.. Calls.Receivers(component, TargetOf(component), given.Text)] : [];
            foreach (Component receiver in receivers)
                m_uses.Calls.Add((receiver.GetType(), given.Text));
            if (receivers.Length == 0)
                m_uses.Names.Add(given.Text);
        }
    }

    /// <summary>Whether a name was meant for something inside and found the top object first.</summary>
    static bool IsAccident(string name, Component component, object? found)
    {
        // Plain values such as numbers have no node and can't be an accident.
        if ((found as Node ?? (found as Component)?.Node) is not { } node)
            return false;
        // The found component may sit below the node that was named, so climb to the nearest node
        // with that name. In a template crane whose root is crane, a name that led to the root is
        // an accident if another crane lies below, or if the asking component sits on the root
        // itself.
        while (node.Name != name && node.Parent != null)
            node = node.Parent;
        return node.Parent is null && node.Name == name && (component.Node == node || HasBelow(node, name));

        static bool HasBelow(Node node, string name) => node.Children.Any(child => child.Name == name || HasBelow(child, name));
    }

    TemplateSource? Read(string file)
    {
        // A known file returns its stored result, even null. A missing one returns null without
        // being stored or reported, which lets the caller try the next place.
        if (m_read.TryGetValue(file, out TemplateSource? source) || !File.Exists(file))
            return source;
        // Relative to the parent of the source folder, so that places in faults begin with that
        // folder's name.
        string name = Path.GetRelativePath(Path.Combine(m_sources, ".."), file);
        try
        {
            using FileStream stream = File.OpenRead(file);
            source = TemplateSource.Read(name, stream);
        }
        catch (XmlException error)
        {
            Report(new(name, error.LineNumber), error.Message);
        }
        return m_read[file] = source;
    }

    /// <summary>
    /// Asks for clips and textures as optional, since a miss becomes a fault and needn't be logged
    /// as well. Sprites are looked up in the component's own Atlas: with none set there is nothing
    /// to compare and the name passes; with one, "a, b" needs both a and b.
    /// </summary>
    static bool Exists(Named what, string name, Component component) => what switch
    {
        Named.Method => Calls.HasReceiver(component, TargetOf(component), name),
        Named.Sprite => Member.Find(component.GetType(), "Atlas")?.Get(component) is not Atlas atlas
            || name.Split(',', StringSplitOptions.TrimEntries).All(sprite => atlas.Find(sprite) != null),
        Named.Style => Assets.Font(name) != null,
        Named.Clip => Assets.Clip(name, optional: true) != null,
        Named.Texture => Assets.Texture(name, optional: true) != null,
        Named.Atlas => Assets.Atlas(name) != null,
        Named.Text => Assets.Text(name) != null,
        Named.Template => Assets.Template(name) != null,
        Named.Scene => Assets.Scene(name) != null,
        _ => throw new ArgumentOutOfRangeException(nameof(what)),
    };

    /// <summary>
    /// Null when there is no such member, or when it holds no node.
    /// </summary>
    static Node? TargetOf(Component component) => Member.Find(component.GetType(), "Target")?.Get(component) as Node;

    void Report(Place place, string text) => m_faults.Add(new(place, text));
}
