using System.Numerics;

namespace Game.Framework.Engine.Adapters;

/// <summary>Makes a template of the classic machines when it is needed.</summary>
public class OldGamePreObjLoader : ViewBase
{
    public Node? targetParent;

    /// <summary>Its place on the screen, not within the parent.</summary>
    public Vector3 targetPos;
    public Vector3 targetRotation;

    /// <summary>The template's name in "_OldGamePres".</summary>
    public string prefabName = "";

    /// <summary>Makes the instance when this object appears, and destroys it when this object goes.</summary>
    public bool autoLoadWhenParentActive, autoDestroyWhenParentActive;

    Node? _go;

    public Node? Load()
    {
        if (prefabName == "" || targetParent is null)
        {
            Log.Error($"{Node.Path}: what is to be loaded, and where?");
            return null;
        }
        _go = Files.LoadOldGamePre(prefabName)?.Create(targetParent);
        Place();
        return _go;
    }

    /// <summary>The parent moves when the window changes.</summary>
    protected override void OnLateFrame() => Place();

    void Place()
    {
        if (_go.OrNull() is { } made)
            (made.Position, made.Rotation) = (targetParent!.ToLocal(targetPos), targetRotation);
    }

    protected override void OnEnable()
    {
        if (autoLoadWhenParentActive && !_go.Exists())
            Load();
    }

    protected override void OnDisable()
    {
        if (autoDestroyWhenParentActive)
            _go.OrNull()?.Destroy();
    }
}
