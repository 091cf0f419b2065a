using System.Globalization;

namespace Game.Lobby.Profile;

/// <summary>The page of badges.</summary>
public partial class VipShowInfo_pre
{
    /// <summary>Name and goal of each kind, from 1.</summary>
    static readonly (string Name, string Title)[] s_badges =
    [
        ("Level Up", "Level up to {0}"),
        ("Win Tournaments", "Win Prizes in {0} Tournaments"),
        ("Win Free Spins", "Win {0} Free Spins"),
        ("Win 5 Of A Kinds", "Win {0} 5 Of A Kinds"),
        ("Win Big Wins", "Win {0} Big Wins"),
    ];

    /// <summary>One for each badge, with "Icon", "Name", "Title", "Lv", "ExpBar", "Label" and "Bonus".</summary>
    public Node[] BadgeBody = [];

    void SetBadge()
    {
        foreach ((Node panel, LevelDB.BadgesInfo badge) in BadgeBody.Zip(Player.BadgesInfoList))
            Show(panel, badge);
    }

    static void Show(Node panel, LevelDB.BadgesInfo badge)
    {
        Sprite? icon = panel.Find<Sprite>("Icon");
        if (badge.type >= 1 && badge.type <= s_badges.Length)
        {
            icon?.SpriteName = $"Cj_{badge.type}";
            (string name, string title) = s_badges[badge.type - 1];
            Write("Name", name);
            Write("Title", string.Format(CultureInfo.InvariantCulture, title, badge.nextPoint));
        }
        bool done = badge is { lvl: > 0, nextPoint: 0 };
        Write("Lv", badge.lvl > 0 ? $"LV {badge.lvl}" : "LV 0");
        Write("Label", done ? "" : $"({badge.point}/{badge.nextPoint})");
        Write("Bonus", done ? "" : $"{badge.bonus:n0}");
        if (done)
            Write("Title", "Completed!");
        if (panel.Find<Slider>("ExpBar") is { } bar)
            bar.Value = badge.nextPoint == 0 ? 1 : badge.point / (float)badge.nextPoint;
        if (badge.lvl == 0 && icon != null)
            icon.Color = new(0.5f, 0.5f, 0.5f);

        void Write(string label, string text)
        {
            if (panel.Find<Label>(label) is { } found)
                found.Text = text;
        }
    }
}
