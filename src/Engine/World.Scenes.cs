namespace Engine;

/// <summary>A scene on its way: it replaces the running one on a later frame, once that is allowed.</summary>
public sealed class SceneLoad(string name, bool hold)
{
    public string Name { get; } = name;

    /// <summary>0 to 1; a scene that is held back stands at 0.9.</summary>
    public float Progress { get; internal set; }

    public bool AllowActivation { get; set; } = !hold;

    /// <summary>The shape of the screen from then on; null keeps it.</summary>
    public bool? Portrait { get; set; }

    public bool Done { get; internal set; }
}

public sealed partial class World
{
    readonly HashSet<Node> m_kept = [];
    SceneLoad? m_load;

    /// <summary>Makes the nodes of a scene by its name, not yet part of the world. It throws when there is no such scene.</summary>
    public Func<string, IReadOnlyList<Node>> SceneMaker { get; set; } = name => throw new FileNotFoundException($"No scene {name}");

    public string SceneName { get; private set; } = "";

    /// <summary>The new scene's components are created and switched on; none has started.</summary>
    public event Action? SceneLoaded;

    /// <summary>The node, with all below it, outlives scene loads.</summary>
    public void Keep(Node node)
    {
        while (node.Parent is { IsWorldRoot: false } parent)
            node = parent;
        m_kept.Add(node);
    }

    /// <param name="hold">Wait for <see cref="SceneLoad.AllowActivation"/>.</param>
    public SceneLoad LoadScene(string name, bool hold = false) => m_load = new SceneLoad(name, hold);

    void AdvanceSceneLoad()
    {
        if (m_load is not { } load)
            return;
        if (load.Progress < 0.9f)
        {
            load.Progress = 0.9f;
            return;
        }
        if (!load.AllowActivation)
            return;
        m_load = null;
        Replace(load);
    }

    void Replace(SceneLoad load)
    {
        IReadOnlyList<Node> nodes;
        Portrait = load.Portrait ?? Portrait;
        try
        {
            nodes = SceneMaker(load.Name);
        }
        catch (Exception error)
        {
            Log.Error($"Scene {load.Name} can't be loaded", error);
            nodes = [];
        }

        ClearScene();
        ClearScene();       // of what last calls have left behind

        SceneName = load.Name;
        Portrait = load.Portrait ?? Portrait;       // what has ended may have turned it back
        Root.Adopt(nodes);
        foreach (Action told in Delegate.EnumerateInvocationList(SceneLoaded))
            Guard(told, "Scene loaded");
        load.Progress = 1;
        load.Done = true;
        AdvanceRoutines(Wait.Kind.Load);
    }

    void ClearScene()
    {
        m_kept.RemoveWhere(static node => node.IsDestroyed);
        foreach (Node node in Root.Children.ToArray())
            if (!m_kept.Contains(node))
                node.Destroy();
        Expected.Clear();
        BuryDestroyed();
    }
}
