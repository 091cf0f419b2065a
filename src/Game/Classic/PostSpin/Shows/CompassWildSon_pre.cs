using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.PostSpin.Shows;

/// <summary>The compass. Its needle gathers speed, loses it again, and comes to rest on the bearing that the server has named.</summary>
public class CompassWildSon_pre : FramePiece
{
    const float m_DelayTime = 1.5f;

    /// <summary>Degrees clockwise, for the directions -4 to 4.</summary>
    static readonly int[] s_bearings = [225, 270, 315, 180, 0, 0, 135, 90, 45];

    /// <summary>The dial with its needle, and the needle's pivot.</summary>
    public Node NorthPic = null!, NorthTra = null!;

    /// <summary>The light along the bearing, as far as the last symbol that it turns.</summary>
    public Node Eff = null!;

    /// <summary>When it is fastest and how sharply so, its whole turns in degrees, and their seconds.</summary>
    public float m_dCurveMid = 7, m_dCurveParam = 1, m_dRotateAngle = 3600, m_dwRotateTime = 15;

    protected override void OnStart() => Animate(16, 15, Slots.V_CompassWild);

    protected override void F_PlayAnimEnd()
    {
        NorthPic.SetActive(true);
        Node.Parent!.Send(nameof(CompassWildMain_pre.PlayCompassSound));
        float turn = m_dRotateAngle + s_bearings.ElementAtOrDefault(Slots.V_CompassWildDir + 4);
        Node.Vary(0, m_dwRotateTime, m_dwRotateTime, time => NorthTra.Rotation = new(0, 0, -turn * Curve(time) / Curve(m_dwRotateTime)), Ease.Linear, Rest);
    }

    float Curve(float time) => MathF.Atan((time - m_dCurveMid) / m_dCurveParam) + MathF.Atan(m_dCurveMid / m_dCurveParam);

    void Rest()
    {
        float reach = Slots.V_CompassWildEndPos.Select(cell => Eff.ToLocal(Node.Parent!.ToWorld(PlaceOf(cell))).Y).DefaultIfEmpty().Max();
        foreach (Widget light in Eff.GetAllInChildren<Widget>())
            light.Size = light.Size with { Y = reach };
        Eff.SetActive(true);
        Invoke(nameof(TellEnd), m_DelayTime);
    }

    void TellEnd() => Node.Parent!.Send(nameof(CompassWildMain_pre.EndCompassWild));
}
