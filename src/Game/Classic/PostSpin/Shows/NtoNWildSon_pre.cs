/*
 * Shows one of three effects and times the pass: the parent is told to start its loop at once, and
 * after three seconds that the cells may change.
 */
using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.PostSpin.Shows;

/// <summary>What passes; the machine chooses one of three.</summary>
public class NtoNWildSon_pre : ReelPiece
{
    const float m_DelayTime = 3;

    public Node Eff = null!, Eff2 = null!, Eff3 = null!;

    protected override void OnStart()
    {
        (Slots.V_NtoNWild switch { "0" => Eff2, "1" => Eff3, _ => Eff }).SetActive(true);
        Node.Parent!.Send(nameof(NtoNWildMain_pre.PlayNtoNSound));
        Invoke(nameof(TellEnd), m_DelayTime);
    }

    void TellEnd() => Node.Parent!.Send(nameof(NtoNWildMain_pre.EndNtoNWild));
}
