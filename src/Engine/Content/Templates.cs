namespace Engine.Content;

/// <summary>Makes objects and scenes from templates.</summary>
public static class Templates
{
    /// <summary>Makes an instance of a template, named "Name(Clone)"; null, with a line in the log, when there is no such template.</summary>
    /// <param name="parent">Null puts it at the top of the scene.</param>
    public static Node? Create(string path, Node? parent = null)
    {
        if (Assets.Template(path) is { } template)
            return template.Create(parent);
        Log.Error($"There is no template {path}");
        return null;
    }

    /// <summary>For <see cref="World.SceneMaker"/>.</summary>
    public static IReadOnlyList<Node> MakeScene(string name) =>
        Assets.Scene(name)?.CreateScene() ?? throw new FileNotFoundException($"There is no scene {name}");
}
