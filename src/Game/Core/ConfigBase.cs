namespace Game.Core;

/// <summary>Base of the built-in tables.</summary>
public abstract class ConfigBase
{
    public readonly ControlManager m_ControlMgr = ViewBase.m_ControlMgr;

    public abstract void F_LoadConfig();
}
