namespace Game.Core;

/// <summary>Instances of one template that are used again and again: whoever takes one gives it back.</summary>
public class GameObjPool(string name, Template gameObjPrefab, Node? gameObjParent)
{
    readonly List<Node> _gameObjs = [];

    public string poolName => name;

    public Node? Parent => gameObjParent;

    public Node GetGameObj(bool fromPool = false) => gameObjPrefab.Create();

    public Sprite? GetSprite(bool fromPool = false) => GetGameObj(fromPool).Get<Sprite>();

    /// <summary>An instance that ends with the pool.</summary>
    public Node GetObjFromPool()
    {
        Node made = GetGameObj();
        _gameObjs.Add(made);
        return made;
    }

    public Sprite? GetSpriteFromPool() => GetObjFromPool().Get<Sprite>();

    public void BackToPool(Node? eft) => eft?.Destroy();

    public void BackToPool(Sprite? eftObjSprite) => eftObjSprite?.Node.Destroy();

    public void PoolDestroy()
    {
        _gameObjs.ForEach(made => made.Destroy());
        _gameObjs.Clear();
    }
}
