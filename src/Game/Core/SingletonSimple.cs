namespace Game.Core;

/// <summary>A component that exists once in a scene and is made on first use; the next scene starts with a fresh one.</summary>
public abstract class SingletonSimple<T> : ViewBase where T : SingletonSimple<T>, new()
{
    static T? _instance;

    public static T Instance => _instance.Exists() ? _instance : _instance = SingletonSimple.Create<T>();
}

static class SingletonSimple
{
    public static T Create<T>() where T : Component, new()
    {
        var node = new Node(typeof(T).Name);
        node.SetParent(null);
        return node.Add<T>();
    }
}
