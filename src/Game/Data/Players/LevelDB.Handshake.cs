using System.Xml;

namespace Game.Data.Players;

public partial class LevelDB
{
    /// <summary>Multipliers of the daily bonus by VIP band, in the server's order.</summary>
    public OrderedDictionary<string, string> m_VipWheel = [];

    public OrderedDictionary<string, string> V_VipWheel => m_VipWheel;

    /// <summary>The server wants the player to write to the house, and he hasn't answered that yet.</summary>
    public bool IsAccountFlagged;

    /// <summary>Who the player is and what he has, from the server's greeting. The login waits for its event.</summary>
    public void UserInfo_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        IsAccountFlagged = root["account"].Int("flag") == 1;
        if (IsAccountFlagged)
            Show(EM_AlertStyle.GameSysErr, ((int)EM_ErrType.accountErr).ToString());
        Reply player = root["player"];
        if (!player.Exists)
            return;

        m_userId = player.Text("id", m_userId);
        TakeBalance(player.Long("gold", m_NowPoint));
        UnseenPrize.Begin();
        m_IfRate = player.Text("isRate", m_IfRate);
        m_level = player.Int("lv", m_level);
        m_exp = player.Decimal("cutexp", m_exp);
        m_allExp = player.Decimal("exp", m_allExp);
        m_isNew = player.Text("isnew") == "1";
        V_WelcomeBonueAllMoney = player.Long("wb", V_WelcomeBonueAllMoney);
        V_WelcomeBonueDay = player.Int("wbd", V_WelcomeBonueDay);
        m_needExp = player.Decimal("expup", m_needExp);
        m_NowNeedExp = player.Decimal("cutexpup", m_NowNeedExp);
        m_IsFirstFBLogin = player.Int("isfb") == 1;
        m_fbGetBonus = player.Long("fbBonus", 5000);
        m_fbShowBonus = player.Text("fblogincoin", "5000");
        m_VipWheel.Clear();
        foreach (Fields band in player.Split("megaVip", ';').Each(':'))
            m_VipWheel[band[0]] = band[1];
        if (player.Split("bet", ',').Longs() is { Count: > 0 } bets)
            (m_Multiple2, m_MultipleOld2) = (bets, [.. bets]);
        Send(EM_GAMEEVENT.playerInfoOk);
    }
}
