using System.Reflection;
using System.Xml.Linq;

namespace Engine.Content;

/// <summary>
/// Reads a template, with all that it uses, into a plan from which instances are made quickly. What is wrong is reported
/// with its file and line and left out.
/// </summary>
/// <param name="portrait">The plan is for an upright screen.</param>
sealed class TemplateCompiler(Func<string, TemplateSource?> library, bool portrait, Action<Fault> report)
{
    public Template Compile(TemplateSource source)
    {
        var scope = new Scope(source, [], null, portrait);
        NodePlan root = source.Root.Name.LocalName == "scene" ? Scene(scope) : Root(scope, [], null) ?? new NodePlan(source.Name, source.At(source.Root), null);
        List<NodePlan> all = [root, .. root.Below()];
        for (int i = 0; i < all.Count; i++)
            all[i].Number = i;
        foreach (NodePlan node in all)
            foreach (PartPlan part in node.Parts)
                new Binder(node, part, report).Bind();
        return new Template(root, all.Count);
    }

    NodePlan Scene(Scope scope)
    {
        var top = new NodePlan(scope.Source.Name, scope.Source.At(scope.Source.Root), null);
        AddAll(scope.Source.Root.Elements(), scope, top);
        return top;
    }

    /// <summary>The top node of a template, as its user wants it.</summary>
    NodePlan? Root(Scope scope, List<Given> wishes, NodePlan? parent)
    {
        ReadParameters(scope, wishes);
        NodePlan? root = AddNode(scope.Source.Root, scope, parent, wishes);
        if (root != null && scope is { SlotSeen: false, User: not null })
            AddAll(scope.Inserted, scope.User, root);
        return root;
    }

    /// <summary>Wishes that the template declares are its parameters; the others are left for its top node.</summary>
    void ReadParameters(Scope scope, List<Given> wishes)
    {
        Dictionary<string, Given> asked = wishes.ToDictionary(wish => wish.Name);
        foreach (XElement block in scope.Source.Root.Elements("parameters").Where(block => IsWanted(block, scope)))
            foreach (XAttribute parameter in scope.Attributes(block))
            {
                bool given = asked.TryGetValue(Scope.NameOf(parameter), out Given wish);
                scope.Set(given ? wish : Fill(parameter, scope));
                wishes.Remove(wish);
            }
    }

    void AddAll(IEnumerable<XElement> elements, Scope scope, NodePlan parent)
    {
        foreach (XElement element in elements)
            if (IsWanted(element, scope))
                Add(element, scope, parent);
    }

    void Add(XElement element, Scope scope, NodePlan parent)
    {
        switch (element.Name.LocalName)
        {
            case "parameters":
                break;
            case "slot":
                scope.SlotSeen = true;
                if (scope.User != null)
                    AddAll(scope.Inserted, scope.User, parent);
                break;
            case "set":
                Change(element, scope, parent);
                break;
            default:
                if (ComponentType(element, scope) is { } type)
                    AddPart(type, element, scope, parent, Attributes(element, scope));
                else
                    AddNode(element, scope, parent, []);
                break;
        }
    }

    NodePlan? AddNode(XElement element, Scope scope, NodePlan? parent, List<Given> wishes)
    {
        string kind = element.Name.LocalName;
        List<Given> givens = Attributes(element, scope);
        bool isTop = element == scope.Source.Root;
        if (kind == "use")
        {
            if (isTop)
                givens.Insert(0, new("name", scope.Source.Name, scope.Source.At(element)));
            return Use(element, scope, parent, [.. givens.Concat(wishes).GroupBy(given => given.Name).Select(same => same.Last())]);
        }
        Type? widget = ComponentTypes.Widget(kind);
        if (widget is null && kind != "object")
        {
            report(new(scope.Source.At(element), $"unknown element <{kind}>"));
            return null;
        }
        var node = new NodePlan(isTop ? scope.Source.Name : widget?.Name ?? "Node", scope.Source.At(element), parent);
        parent?.Children.Add(node);
        if (widget != null)
            AddPart(widget, element, scope, node, []);
        foreach (Given given in givens)
            Apply(node, given);
        AddAll(element.Elements(), scope, node);
        foreach (Given wish in wishes)
            Apply(node, wish);
        return node;
    }

    NodePlan? Use(XElement element, Scope scope, NodePlan? parent, List<Given> wishes)
    {
        Given path = wishes.Find(wish => wish.Name == "template");
        wishes.Remove(path);
        if (path.Text is null || library(path.Text) is not { } source)
        {
            report(new(scope.Source.At(element), $"unknown template {path.Text}"));
            return null;
        }
        if (scope.IsWithin(source))
        {
            report(new(scope.Source.At(element), $"{path.Text} uses itself"));
            return null;
        }

        // what changes the template itself mustn't end in its slot
        ILookup<bool, XElement> children = element.Elements().ToLookup(child =>
            child.Name.LocalName == "set" || ComponentType(child, scope) != null);
        NodePlan? node = Root(new Scope(source, [.. children[false]], scope, portrait), wishes, parent);
        if (node != null)
            AddAll(children[true], scope, node);
        return node;
    }

    /// <summary>&lt;set node="Ribbon/Text" style="Gold" /&gt; changes something within a used template.</summary>
    void Change(XElement element, Scope scope, NodePlan within)
    {
        List<Given> givens = Attributes(element, scope);
        Given path = givens.Find(given => given.Name == "node");
        NodePlan? node = path.Text is null ? within : within.Below().FirstOrDefault(below => below.Ends(path.Text));
        if (node is null)
            report(new(scope.Source.At(element), $"no node {path.Text} in {within.Name}"));
        else
            foreach (Given given in givens.Where(given => given != path))
                Apply(node, given);
    }

    void AddPart(Type type, XElement element, Scope scope, NodePlan node, List<Given> givens)
    {
        bool readsItself = type.IsAssignableTo(typeof(IReadsXml));
        var part = new PartPlan(type, scope.Source.At(element)) { Element = readsItself ? Readable(type, element, scope) : null };
        node.Parts.Add(part);
        foreach (Given given in givens)
            if (!part.Take(given))
                report(new(given.Place, $"{type.Name} has no field {given.Name}"));
        if (!readsItself && ComponentTypes.Widget(element.Name.LocalName) is null)
            foreach (XElement child in element.Elements())
                report(new(scope.Source.At(child), $"<{child.Name}> can't stand in a component"));
    }

    void Apply(NodePlan node, Given given)
    {
        try
        {
            string text = given.Text;
            switch (given.Name)
            {
                case "name":
                    node.Name = text;
                    break;
                case "tag":
                    node.Tag = text;
                    break;
                case "at":
                    node.Position = Values.Vector3(text, node.Position.Z);
                    break;
                case "z":
                    node.Position = node.Position with { Z = Values.Number(text) };
                    break;
                case "scale":
                    node.Scale = Values.Numbers(text) is [var all] ? new(all, all, 1) : Values.Vector3(text, 1);
                    break;
                case "turn":
                    node.Rotation = Values.Numbers(text) is [var turn] ? new(0, 0, turn) : Values.Vector3(text, 0);
                    break;
                case "edge":
                    node.Edge = (Edges)Values.Read(typeof(Edges), text)!;
                    break;
                case "active":
                    node.Active = (bool)Values.Read(typeof(bool), text)!;
                    break;
                case "alpha":
                    node.Alpha = Values.Number(text);
                    break;
                default:
                    if (!node.Parts.Exists(part => part.Take(given)))
                        report(new(given.Place, $"{node.Name} has no attribute {given.Name}"));
                    break;
            }
        }
        catch (FormatException error)
        {
            report(new(given.Place, $"{given.Name}: {error.Message}"));
        }
    }

    List<Given> Attributes(XElement element, Scope scope) => [.. scope.Attributes(element).Select(attribute => Fill(attribute, scope))];

    Given Fill(XAttribute attribute, Scope scope)
    {
        try
        {
            return scope.Fill(attribute);
        }
        catch (FormatException error)
        {
            report(new(scope.Source.At(attribute), $"{attribute.Name}: {error.Message}"));
            return new(Scope.NameOf(attribute), "", scope.Source.At(attribute));
        }
    }

    /// <summary>The element for a component that reads it by itself, or null when it can't.</summary>
    XElement? Readable(Type type, XElement element, Scope scope)
    {
        XElement filled = Filled(element, scope);
        try
        {
            ((IReadsXml)Activator.CreateInstance(type)!).Read(filled);
            return filled;
        }
        catch (Exception error)
        {
            report(new(scope.Source.At(element), $"{type.Name}: {error.Message}"));
            return null;
        }
    }

    XElement Filled(XElement element, Scope scope)
    {
        var copy = new XElement(element);
        foreach ((XElement from, XElement to) in element.DescendantsAndSelf().Zip(copy.DescendantsAndSelf()))
        {
            to.RemoveAttributes();
            foreach (XAttribute attribute in scope.Attributes(from))
                to.SetAttributeValue(Scope.NameOf(attribute), Fill(attribute, scope).Text);
        }
        return copy;
    }

    bool IsWanted(XElement element, Scope scope)
    {
        if (element.Attribute("if") is not { } condition)
            return true;
        try
        {
            return scope.Holds(condition.Value);
        }
        catch (FormatException error)
        {
            report(new(scope.Source.At(condition), $"if: {error.Message}"));
            return true;
        }
    }

    Type? ComponentType(XElement element, Scope scope)
    {
        try
        {
            return ComponentTypes.Find(element.Name.LocalName);
        }
        catch (AmbiguousMatchException error)
        {
            report(new(scope.Source.At(element), error.Message));
            return null;
        }
    }
}
