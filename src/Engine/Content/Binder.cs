using Engine.Widgets;

namespace Engine.Content;

/// <summary>Turns the attributes of a component into values, once the whole template is known.</summary>
sealed class Binder(NodePlan node, PartPlan part, Action<Fault> report)
{
    /// <summary>What content names by path, and where it is looked for when an instance is made.</summary>
    static readonly Dictionary<Type, Func<string, object?>> s_assets = new()
    {
        [typeof(Atlas)] = Assets.Atlas,
        [typeof(Texture)] = static path => Assets.Texture(path, optional: true),
        [typeof(Clip)] = static path => Assets.Clip(path, optional: true),
        [typeof(Font)] = Assets.Font,
        [typeof(Template)] = Assets.Template,
    };

    public void Bind()
    {
        foreach ((Member member, Given given) in part.Givens)
            try
            {
                part.Settings.Add(new(member, Value(member.Type, given.Text), given.Place));
            }
            catch (FormatException error)
            {
                report(new(given.Place, $"{part.Type.Name}.{member.Name}: {error.Message}"));
            }
    }

    Supply Value(Type type, string text)
    {
        if (s_assets.TryGetValue(type, out Func<string, object?>? find))
            return text.Length == 0 ? _ => null
                : find(text) != null ? _ => find(text)
                : throw new FormatException($"no {type.Name} {text}");
        if (type == typeof(Node) || type.IsSubclassOf(typeof(Component)))
            return text.Length == 0 ? _ => null : Reference(type, text);
        if (Values.ElementOf(type) is { } element)
        {
            Supply[] values = [.. text.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(one => Value(element, one))];
            return nodes => Values.List(type, [.. values.Select(value => value(nodes))]);
        }
        object? plain = Values.Read(type, text);
        return _ => plain;
    }

    /// <summary>The nearest node of that name or path: this one, then below it, then the same from each parent. Two that are as near leave it open.</summary>
    Supply Reference(Type type, string path)
    {
        if (path == ".")
            return Part(type, node) ?? throw new FormatException($"there is no {type.Name} here");
        bool found = false;
        for (NodePlan? from = node; from != null; from = from.Parent)
        {
            NodePlan? nearest = null;
            foreach (NodePlan candidate in from.Below().Prepend(from).TakeWhile(next => nearest is null || next.Depth == nearest.Depth))
                if (candidate.Ends(path))
                {
                    found = true;
                    if (Part(type, candidate) is null)
                        continue;
                    if (nearest != null)
                        throw new FormatException($"{path} may be the one in {nearest.Parent?.Name} or in {candidate.Parent?.Name}");
                    nearest = candidate;
                }
            if (nearest != null)
                return Part(type, nearest)!;
        }
        throw new FormatException(found ? $"{path} has no {type.Name}" : $"no node {path}");
    }

    /// <summary>The node itself, or the first such component on it or below.</summary>
    static Supply? Part(Type type, NodePlan plan)
    {
        if (type == typeof(Node))
            return nodes => nodes[plan.Number];
        foreach (NodePlan place in plan.Below().Prepend(plan))
            if (place.Parts.FindIndex(part => part.Type.IsAssignableTo(type)) is >= 0 and var index)
                return nodes => nodes[place.Number].Components[index];
        return null;
    }
}
