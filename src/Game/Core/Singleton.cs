namespace Game.Core;

/// <summary>A component that exists once, is made on first use and outlives scene loads.</summary>
public abstract class Singleton<T> : ViewBase where T : Singleton<T>, new()
{
    static T? _instance;

    public static T Instance
    {
        get
        {
            if (!_instance.Exists())
            {
                _instance = SingletonSimple.Create<T>();
                Engine.World.Current.Keep(_instance.Node);
            }
            return _instance;
        }
    }
}
