namespace Game.Data.Players;

/// <summary>The player's account and progress. The server owns them; this mirror keeps the counters moving between replies.</summary>
public partial class LevelDB : ReplyDB
{
    public string m_userId = "0", m_userName = "", m_userHeadPic = "", m_fbId = "";
    public bool m_isFBLogin, m_IsFirstFBLogin, m_isNew;
    public long m_fbGetBonus = 5000;
    public string m_fbShowBonus = "";
    public string m_IfRate = "0";
    public bool m_IfFirstPayScence;
    public int m_bagNum;
    public long V_WelcomeBonueAllMoney;
    public int V_WelcomeBonueDay;
    public bool m_ActivityOne = true;

    public string V_UserId { get => m_userId; set => m_userId = value; }

    /// <summary>Tells the player from all others who play on this device: every server begins with the same numbers.</summary>
    public string Identity => Phone.CheckVerAdd is { Length: > 0 } server && server != Text(70018) ? $"{V_UserId}@{new Uri(server).Authority}" : V_UserId;

    public string V_UserNickName { get => m_userName; set => m_userName = value; }
    public string V_FBHeadImgAddress { get => m_userHeadPic; set => m_userHeadPic = value; }
    public string V_FBAccount { get => m_fbId; set => m_fbId = value; }
    public bool V_IsFbLogin { get => m_isFBLogin; set => m_isFBLogin = value; }
    public long V_fbGetBonus => m_fbGetBonus;
    public string V_fbShowBonus => m_fbShowBonus;

    /// <summary>What a login with Facebook brings: coins the first time, later what friends send.</summary>
    public string FacebookGift => FunctionUtil.Grouped(V_fbShowBonus) is not ("" or "0") and var coins ? coins : "Gifts";

    public string V_IfRate { get => m_IfRate; set => m_IfRate = value; }
    public bool V_isNew { get => m_isNew; set => m_isNew = value; }
    public bool V_IfFirstPayScence { get => m_IfFirstPayScence; set => m_IfFirstPayScence = value; }

    /// <summary>Gifts waiting in the inbox.</summary>
    public int V_BagNum { get => m_bagNum; set => m_bagNum = value; }

    /// <summary>First pass through the lobby's promotions, which have their own odds then.</summary>
    public bool V_ActivityOne { get => m_ActivityOne; set => m_ActivityOne = value; }

    /// <summary>The account's first Facebook login: true once, then false.</summary>
    public bool V_IsFBFirstLogin
    {
        get
        {
            bool first = m_IsFirstFBLogin;
            m_IsFirstFBLogin = false;
            return first;
        }
    }

    public override void F_ReSetData() => m_IsGetFriendSort = false;
}
