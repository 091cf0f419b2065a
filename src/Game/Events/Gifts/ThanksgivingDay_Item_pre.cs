/*
 * Shows one gift on the board and reports a click with the number it was given. The board calls
 * SetInfo right after creating it, PlayClickEft once a pick is spent and PlayEmptyEft if the gift
 * held nothing. Both effects hide the gift and don't destroy it, so the board can still show it
 * again.
 */
using System.Numerics;

namespace Game.Events.Gifts;

/// <summary>A gift that waits to be picked.</summary>
public class ThanksgivingDay_Item_pre : Component
{
    /// <summary>By kind: the picture, and where it takes a click.</summary>
    static readonly (string Sprite, Vector2 Centre, Vector2 Size)[] s_kinds =
    [
        ("lihe", new(0, 2.8f), new(120.6f, 117.9f)),
        ("shu", new(2.2f, 0.27f), new(136, 173.88f)),
        ("wazi", new(0, 2.8f), new(120.6f, 122.2f)),
        ("ziqiu", new(-2.55f, -3.52f), new(120.6f, 114.57f)),
        ("hongqiu", new(0, -0.8f), new(104.7f, 112.6f)),
    ];

    public TouchArea boxCollider = null!;
    public Sprite item = null!;

    /// <summary>Effects: it opens, and it is empty.</summary>
    public Template prefab_click = null!, prefab_piao = null!;

    Action<int>? _clickCallBack;
    int _index;

    public void SetInfo(ThanksgivingDay_Item_Type kind, int index, Action<int> clicked)
    {
        (_index, _clickCallBack) = (index, clicked);
        (item.SpriteName, boxCollider.Offset, boxCollider.Size) = s_kinds[(int)kind];
        // Must follow the new sprite name, since the size is taken from the picture.
        item.MakePixelPerfect();
    }

    public void OnItemClick() => _clickCallBack?.Invoke(_index);

    public void PlayClickEft() => Leave(prefab_click, 0.85f);

    public void PlayEmptyEft() => Leave(prefab_piao, 1.85f);

    /// <summary>
    /// The effect is made under the gift's parent, because as a child of the gift it would vanish
    /// when the gift is hidden.
    /// </summary>
    void Leave(Template effect, float seconds)
    {
        effect.Create(Node.Parent).Destroy(seconds);
        Node.SetActive(false);
    }
}
