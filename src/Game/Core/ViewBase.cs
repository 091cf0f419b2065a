using System.Numerics;

namespace Game.Core;

/// <summary>Base of every component of the game: the way to the root and to the event bus.</summary>
public abstract class ViewBase : Component
{
    /// <summary>Sums of frame steps miss a time written in decimals by less than this.</summary>
    const float StepTolerance = 1e-4f;

    static ControlManager? m_mControlMgr;

    /// <summary>Scale of a popup in portrait scenes; -1 keeps it as it is.</summary>
    public float veticalScale = -1;

    // where a purchase offer shows its boosters: v in portrait, h in landscape scenes
    public Vector3 propMc_vRootLocalPosition, propMc_hRootLocalPosition;
    public Vector3 propMc_vRootScale = Vector3.One, propMc_hRootScale = Vector3.One;
    public Vector3 propMc_hTipsRootScale = Vector3.One, propMc_vTipsRootScale = Vector3.One;
    public float propMc_zDepth;

    /// <summary>The root's switchboard. Scene components only run while it exists.</summary>
    public static ControlManager m_ControlMgr
    {
        get
        {
            if (!m_mControlMgr.Exists())
                m_mControlMgr = Engine.World.Current.FindTag("ControlManager")?.Get<ControlManager>();
            return m_mControlMgr!;
        }
    }

    public static void safeUseDB()
    {
        if (m_ControlMgr is null)
            Log.Warning("无法找到对象");
    }

    /// <summary>True also when the handler was registered already.</summary>
    public static bool RegisterEventHandle(EM_GAMEEVENT EventId, EventHandler? EventObj)
    {
        if (EventObj is null || !BusExists)
            return false;
        m_ControlMgr.m_EventMgr.RegisterEvent(EventId, EventObj);
        return true;
    }

    /// <summary>Takes the handler off every event.</summary>
    public static bool UnregisterObjEvent(EventHandler? EventObj)
    {
        if (EventObj is null || !BusExists)
            return false;
        return m_ControlMgr.m_EventMgr.UnregisterObjForAllEvent(EventObj);
    }

    /// <summary>True once, when more than so many seconds have passed since the switch was set.</summary>
    protected static bool HasPassed(ref bool running, ref float time, float seconds) =>
        HasReached(ref running, ref time, seconds + 2 * StepTolerance);

    /// <summary>True once, when so many seconds have passed since the switch was set.</summary>
    protected static bool HasReached(ref bool running, ref float time, float seconds)
    {
        if (!running || (time += Engine.World.Delta) < seconds - StepTolerance)
            return false;
        running = false;
        time = 0;
        return true;
    }

    static bool BusExists => m_ControlMgr.Exists() && m_ControlMgr.m_EventMgr.Exists();
}
