namespace Game.Classic.PostSpin.Overlays;

/// <summary>Shows the symbols that the buffalo turns wild, and then its title.</summary>
public class Changing13_pre : ReelPiece
{
    public Node AnimIcon = null!, Title = null!;
    public List<Sprite> IconArr = [];

    /// <summary>Has room for all of them.</summary>
    public Sprite Plate = null!;

    protected override void OnStart()
    {
        AnimIcon.SetActive(true);
        foreach ((Sprite sprite, string symbol) in IconArr.Zip(Machine.RagingBuffaloData?.ElementAtOrDefault(1)?.Split(',') ?? []))
        {
            sprite.SpriteName = symbol;
            sprite.Node.SetActive(true);
        }
        float spare = IconArr.Count(sprite => !sprite.Node.ActiveSelf) * (IconArr[0].Node.X - IconArr[1].Node.X);
        Plate.Width -= spare;
        Plate.Node.X += spare / 2;
        Title.X -= spare / 2;
        Invoke(nameof(OpenTitle), 2);
    }

    public void OpenTitle()
    {
        AnimIcon.SetActive(false);
        Title.SetActive(true);
        Invoke(nameof(CloseTitle), 2.5f);
    }

    public void CloseTitle() => Title.Get<TweenScale>()!.PlayReverse();

    /// <summary>The sweep may remove it before its title has closed.</summary>
    protected override void OnDestroy() => Machine.RagingBuffaloData = null;
}
