/*
 * Puts lights, masks and symbol copies over whole columns, each made by Add in iconEftsLayer at
 * the column's x there. Lights and kept copies are recorded by column index, so asking again for
 * the same column doesn't make a second one, whereas each call for a mask adds one more. Reset
 * clears the lights alone; masks and kept copies stay until RemoveMasks and RemoveCloneCols are
 * called.
 */
using System.Numerics;

namespace Game.Framework.Reels;

/// <summary>Here: lights, masks and copies of whole columns.</summary>
public partial class EffectView
{
    readonly Dictionary<int, Node> m_lights = [];
    readonly List<Node> masks = [];

    /// <summary>Copies that are kept, by column.</summary>
    public readonly Dictionary<int, Node> cloneColMap = [];

    /// <summary>Lights up a column that spins longer.</summary>
    public void AddColSpeedUpLight(int colIndex, SlotColumn column)
    {
        if (m_lights.ContainsKey(colIndex))
            return;
        float x = Across(column) - 0.5f;
        // The template with frames wins when both are set. Only the plain light follows
        // y_position_colLight and the configured scale; the other one has a fixed height and size.
        Node? light = colSpeedUpLightFrameAmiPrefab != null
            ? Add(colSpeedUpLightFrameAmiPrefab, colIndex.ToString(), new(x, 19.4f, -100), new(1, 2.15f, 1))
            : Add(colSpeedUpLightPrefab, colIndex.ToString(), new(x, y_position_colLight, -100),
                colSpeedUpLightPrefab_UpdatePositionScale ? colSpeedUpLightPrefab_update_scale : new(0.98f));
        if (light is null)
            return;
        if (colSpeedUpLightFrameAmiPrefab != null && light.Find<IconAni>("IconAni") is { } frames)
        {
            frames.SetAnimation(colSpeedUpLightFrameRate, true);
            frames.PlayColSpeedUpFrameAnim();
        }
        m_lights.Add(colIndex, light);
        foreach (Node each in m_lights.Values)      // in step with each other
        {
            each.SetActive(false);
            each.SetActive(true);
        }
    }

    public void DeleteColLight(int colIndex)
    {
        if (m_lights.Remove(colIndex, out Node? light))
            light.Destroy();
    }

    public void ClearColSpeedUpLight()
    {
        foreach (Node light in m_lights.Values)
            light.Destroy();
        m_lights.Clear();
    }

    /// <summary>A column full of one symbol, to be moved about.</summary>
    public Node? CloneColResult(int colIndex, SlotColumn column, string changeIcon, bool getFromCache) =>
        Clone(colIndex, column, getFromCache, -23.99f, clone =>
        {
            foreach (string name in new[] { "Move/Clone1", "Move/Clone2", "Move/Clone3" })
                if (clone.Find<Sprite>(name) is { } sprite)
                    sprite.SpriteName = changeIcon;
        });

    /// <summary>A copy of what a column shows, or of that many other symbols.</summary>
    public Node? CloneColResult2(int colIndex, SlotColumn column, string? changeIcon, bool getFromCache) =>
        Clone(colIndex, column, getFromCache, 0, clone => column.CloneResultIconTo(clone, changeIcon));

    /// <summary>
    /// With kept true, a copy already in the map comes back as it is: fill doesn't run again, so
    /// another changeIcon has no effect until RemoveCloneCols. With kept false a new copy is made
    /// on each call and isn't recorded, so the caller has to destroy it.
    /// </summary>
    Node? Clone(int colIndex, SlotColumn column, bool kept, float z, Action<Node> fill)
    {
        if (kept && cloneColMap.TryGetValue(colIndex, out Node? known))
            return known;
        // Name and place come from the column but the map's key is colIndex, so both arguments
        // must mean the same column.
        if (Add(cloneObjsPrefab, "clone_col_" + column.myColIndex, new(Across(column), 0, z), Vector3.One) is not { } clone)
            return null;
        fill(clone);
        if (kept)
            cloneColMap[colIndex] = clone;
        return clone;
    }

    public void RemoveCloneCols()
    {
        foreach (Node clone in cloneColMap.Values)
            clone.Destroy();
        // Without this, the next request for a kept copy would be answered with a destroyed one.
        cloneColMap.Clear();
    }

    public void AddColMask(SlotColumn column)
    {
        if (Add(maskPrefab, "mask_" + column.myColIndex, new(Across(column), 21.7f, 0), Vector3.One) is not { } mask)
            return;
        if (mask.Get<Sprite>() is { } sprite)
            sprite.Size = new(190, 560);
        masks.Add(mask);
    }

    public void RemoveMasks() => FunctionUtil.DestroyLsObjs(masks);

    /// <summary>
    /// Place is relative to iconEftsLayer, which is why Across converts the column's world position
    /// first. Null means no template or nothing made, and callers then record nothing.
    /// </summary>
    Node? Add(Template? template, string name, Vector3 place, Vector3 scale)
    {
        if (template?.Create(iconEftsLayer) is not { } made)
            return null;
        made.Name = name;
        (made.Position, made.Scale) = (place, scale);
        return made;
    }

    /// <summary>Where a column stands in this layer.</summary>
    float Across(SlotColumn column) => iconEftsLayer.ToLocal(column.Node.WorldPosition).X;
}
