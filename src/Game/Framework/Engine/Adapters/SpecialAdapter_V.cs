using System.Numerics;

namespace Game.Framework.Engine.Adapters;

/// <summary>Spreads the bars of a portrait machine to the ends of the screen.</summary>
public class SpecialAdapter_V : ScreenAdapter
{
    public float topBannerYOffset, bottomBannerYOffset, topAdapterYOffset, bottomAdapterYOffset, bottomScaleOffset;
    public float mainCameraScale = 0.8f, mainBgScale = 2;

    // the corners of the room for the reels
    public Node missionRangeAdapter_topLeft = null!, missionRangeAdapter_topRight = null!;
    public Node missionRangeAdapter_bottomLeft = null!, missionRangeAdapter_bottomRight = null!;

    public Node rightActivitys = null!, topBanner = null!, bottomBanner = null!, mainCamera = null!, gameBgObj = null!;

    /// <summary>Where everything stood at first, so that moving it again doesn't add up.</summary>
    readonly Dictionary<Node, Vector3> m_places = [];
    Vector3 m_bottomScale;

    protected override void OnCreate()
    {
        foreach (Node node in (Node[])[missionRangeAdapter_topLeft, missionRangeAdapter_topRight, missionRangeAdapter_bottomLeft,
            missionRangeAdapter_bottomRight, rightActivitys, topBanner, bottomBanner])
            m_places[node] = node.Position;
        m_bottomScale = bottomBanner.Scale;
        Adapt();
    }

    protected override void Adapt()
    {
        if (FunctionUtil.IsNormalResolution())
        {
            mainCamera.Scale = new(mainCameraScale);
            gameBgObj.Scale = new(mainBgScale);
            Move(topBannerYOffset, topBanner, rightActivitys);
            Move(bottomBannerYOffset, bottomBanner);
            Move(topAdapterYOffset, missionRangeAdapter_topLeft, missionRangeAdapter_topRight);
            Move(bottomAdapterYOffset, missionRangeAdapter_bottomLeft, missionRangeAdapter_bottomRight);
            bottomBanner.Scale = new(m_bottomScale.X + bottomScaleOffset, m_bottomScale.Y + bottomScaleOffset, 1);
        }
        else if (FunctionUtil.IsIphoneXResolution_V())
            bottomBanner.Position = new(6, 40, m_places[bottomBanner].Z);
    }

    void Move(float up, params ReadOnlySpan<Node> nodes)
    {
        foreach (Node node in nodes)
            node.Position = m_places[node] + new Vector3(0, up, 0);
    }
}
