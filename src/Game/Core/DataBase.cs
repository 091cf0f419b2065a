namespace Game.Core;

/// <summary>Base of the data objects that live as long as the game runs.</summary>
public abstract class DataBase
{
    public bool m_IsDataReal;
    public ControlManager m_ControlMgr = ViewBase.m_ControlMgr;

    public bool V_IsRealData { get => m_IsDataReal; set => m_IsDataReal = value; }

    public abstract void F_InitData();

    public abstract void F_ReSetData();

    public virtual void F_GetGameDataFromServer() { }

    public abstract void CheckAllDataReal();

    public void F_RefreshInfo()
    {
        F_ReSetData();
        F_GetGameDataFromServer();
    }
}
