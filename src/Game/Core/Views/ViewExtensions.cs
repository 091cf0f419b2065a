using Game.Lobby.Tiles;

namespace Game.Core.Views;

public static class ViewExtensions
{
    /// <summary>An object with several looks, a child for each: shows the one of this name.</summary>
    public static void ShowLook(this Node node, string look)
    {
        foreach (Node child in node.Children)
            child.SetActive(child.Name == look);
    }

    /// <summary>Gives a sprite another picture in the size that it has.</summary>
    public static void ShowPicture(this Sprite? sprite, Texture? picture)
    {
        if (!sprite.Exists() || picture is null)
            return;
        var size = sprite.Size;
        sprite.Whole = picture;
        sprite.Size = size;
    }

    /// <summary>Makes a named row of a list.</summary>
    public static T AddRow<T>(this Node list, Template row, string name) where T : class
    {
        Node made = row.Create(list);
        made.Name = name;
        return made.Get<T>()!;
    }

    /// <summary>The rows leave at once, so that new ones are laid out without them.</summary>
    public static void RemoveRows(this Node list)
    {
        foreach (Node row in list.Children.ToArray())
        {
            row.SetActive(false);
            row.Destroy();
        }
    }

    /// <summary>Takes the player into a machine. False when it leads nowhere, as he is in it or there is no such machine: a window makes way.</summary>
    public static bool PlayMachine(this ViewBase view, MissionDB.MissionInfo? machine)
    {
        if (machine is null)
        {
            Log.Error("没有找到对应关卡信息");
            return false;
        }
        if (Machine?.name == machine.name)
            return false;
        view.F_EnterMission(machine, 0.2f);
        return true;
    }
}
