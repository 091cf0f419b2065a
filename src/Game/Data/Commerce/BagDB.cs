namespace Game.Data.Commerce;

/// <summary>The gift inbox, the gifts at the start of the game, and gifts to friends.</summary>
public partial class BagDB : ReplyDB
{
    // A gift that a push message brings: none comes to a desktop.
    public int m_gcmBagId = -1;
    public string m_gcmBagText = "", m_gcmBagBtn = "";

    public int V_gcmBagId => m_gcmBagId;
    public string V_gcmBagTex => m_gcmBagText;
    public string V_m_gcmBagBtn => m_gcmBagBtn;
}
