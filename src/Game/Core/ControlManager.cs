using Game.Net;
using Game.Resources;

namespace Game.Core;

/// <summary>The component on the root through which every manager is reached; other classes use the names in <see cref="Hub"/>.</summary>
public partial class ControlManager : ViewBase
{
    public EM_PlatformType PlatformType = EM_PlatformType.Google;
    public EventManager m_EventMgr = null!;
    public DBManager m_DBMgr = null!;
    public AtlasManager m_AtlasMgr = null!;

    /// <summary>The popup manager of the running scene; each scene brings its own.</summary>
    public AlertManager m_AlertMgr = null!;

    public GameSoundManager m_SoundMgr = null!;
    public PhoneHelper m_PhoneHelper = null!;
    public WebHelper m_WebHelper = null!;
    public FBHelper m_FbHelper = null!;
    public ResHelper m_ResHelper = null!;
    public GoogleServerHelper m_GoogleServerHelper = null!;
    public AmazonHelper m_AmazonHelper = null!;

    [Unused("phones only")]
    public Template? AmazonGameCircleManager;

    /// <summary>Open the login scene once the root has started. The developer panel clears it and opens the scene itself.</summary>
    public bool IfChange;

    public static ControlManager Instance { get; private set; } = null!;

    public bool IsInFreespin => m_DBMgr.m_slotsDB is { V_SpinInFreeSpin: true };

    protected override void OnCreate() => Instance = this;

    protected override void OnStart()
    {
        if (IfChange)
            m_DBMgr.F_ChangeScence("UserLogin");
    }

    public void GetAmazonGameCircle() => AmazonGameCircleManager?.Create();
}
