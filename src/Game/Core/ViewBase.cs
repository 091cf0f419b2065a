using System.Numerics;

namespace Game.Core;

/// <summary>Base of every component of the game: the way to the root and to the event bus.</summary>
public abstract class ViewBase : Component
{
    static ControlManager? m_mControlMgr;

    public float veticalScale = -1;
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
}
