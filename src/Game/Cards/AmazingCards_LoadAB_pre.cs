namespace Game.Cards;

/// <summary>Loads the card album's pictures.</summary>
public partial class AmazingCards_LoadAB_pre : ViewBase
{
    public static AmazingCards_LoadAB_pre? Instance;

    /// <summary>Counts the album's pictures as they become ready.</summary>
    public int ABLoaderFinish;

    /// <summary>The season's package asked for last.</summary>
    public string PackName = "";

    /// <summary>Card packs in replies count only while this is true: before it they couldn't be shown.</summary>
    public bool IsResoureceReadyOk => ABLoaderFinish > 1;

    protected override void OnCreate() => Instance = this;

    public void LoadAb_CallBack(string packName)
    {
        PackName = packName;
        m_ControlMgr.m_ResHelper.F_LoadResPack_AmazingCards(packName, $"amazingcards/{packName}.ab", ReadLoadFrished, true);
    }

    /// <param name="abName">Empty once the package is open, else the name of one that can't be read: it is fetched again.</param>
    public void ReadLoadFrished(string abName)
    {
        if (abName == "")
        {
            m_ControlMgr.m_EventMgr.SendEvent(EM_GAMEEVENT.AmazingCardRefresh);
            return;
        }
        ABLoaderFinish = 0;
        m_ControlMgr.m_ResHelper.F_DeleteFile(abName);
    }

    public void DisposeRes() => m_ControlMgr.m_ResHelper.DisposeAmazingCards();
}
