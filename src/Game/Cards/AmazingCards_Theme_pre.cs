namespace Game.Cards;

/// <summary>A theme of the album, with how much of it has been collected.</summary>
public class AmazingCards_Theme_pre : ViewBase
{
    public Sprite iconSprite = null!;
    public Label title = null!, CollectNum = null!;
    public Node superTips = null!, newTips = null!, Done = null!;

    Component? father;
    int theme;

    public void InitCard(Component? father, ThemeEntry entry)
    {
        (this.father, theme) = (father, entry.Theme);
        AmazingCards_LoadAB_pre art = AmazingCards_LoadAB_pre.Instance!;
        art.Show(iconSprite, $"T_{entry.Season}_{entry.Theme}");
        title.Text = art.NameOf(entry.Season, entry.Theme);
        CollectNum.Text = $"{entry.Collected}/{entry.Total}";
        Done.SetActive(entry is { Collected: ThemeEntry.Cards, Total: ThemeEntry.Cards });
        superTips.SetActive(entry.HasSuper);
        newTips.SetActive(entry.HasNew);
    }

    public void onClickTheme()
    {
        if (father is not AmazingCards_Main_pre album)
            return;
        album.OnClickTheme(theme, true);
        newTips.SetActive(false);
    }
}
