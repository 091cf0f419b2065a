using System.Xml;

namespace Game.Lobby.Profile;

/// <summary>A badge has reached a new level: shows it with its reward, which is counted in when the popup closes.</summary>
public class BadgeGet_pre : AlertBase
{
    /// <summary>The badges' names by their kind, from 1; the level follows in white.</summary>
    static readonly string[] s_names =
    [
        "High Leveler [FFFFFF](LV", "Tournaments Specialist [FFFFFF](LV", "Free Spin Ace [FFFFFF](LV", "High Fiver [FFFFFF](LV", "Super Win Expert[FFFFFF](LV",
    ];

    public Sprite IconSprite = null!;
    public Label BadgeName = null!, BonusLabel = null!, VipPointLabel = null!;

    /// <summary>Captions for a new badge and for a higher level of one.</summary>
    public Node? wenzi1, wenzi2;

    /// <summary>Leads to all badges, once their news are there.</summary>
    public Node? anniu2;

    protected override void ShowAlert(string Parameter)
    {
        Popups.F_SetAlertBackAlpha(0.8f);
        Post("getBadge", BadgeReshCallBack);
        if (Player.BadgesBonusList.Count == 0)
        {
            Close();
            return;
        }
        LevelDB.BadgesBonusInfo reward = Player.BadgesBonusList[0];
        IconSprite.SpriteName = $"Cj_{reward.type}";
        BonusLabel.Text = $"{reward.bonus:n0}";
        VipPointLabel.Text = $"+{reward.vp}";
        if (reward.type >= 1 && reward.type <= s_names.Length)
            BadgeName.Text = $"{s_names[reward.type - 1]}{reward.lvl})[-]";
        wenzi1?.SetActive(reward.lvl <= 1);
        wenzi2?.SetActive(reward.lvl > 1);
        CloseInAutoSpins();
    }

    public void BadgeReshCallBack(string reply, XmlDocument? document)
    {
        Player.GetBadge_CallBack(reply, document);
        if (this.Exists())
            anniu2?.SetActive(true);
    }

    public void OnClickVipShowInfo()
    {
        CancelInvoke(nameof(OnClickClose));     // automatic spins wait for the reader
        Popups.F_ShowAlert(EM_AlertStyle.VipShowInfo, "2", priority: true);
    }

    public override void OnClickClose()
    {
        if (Player.BadgesBonusList.Count > 0)
        {
            CountCoins(Player.BadgesBonusList[0].bonus);
            Player.BadgesBonusList.RemoveAt(0);
        }
        Close();
    }
}
