using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.PostSpin.Shows;

/// <summary>Big symbols show over the three middle reels, one after another, while they still turn. The last one may stay for an effect.</summary>
public class MiddleBigIconMain_pre : ReelPiece
{
    const float EffectTime = 4;

    public Template IconAdnim = null!;

    Node m_Father = null!;
    Node? m_shown;
    int m_index;

    public void Init(Node father)
    {
        m_Father = father;
        PlayAnim();
    }

    /// <summary>The next one; each asks for this when its show is over.</summary>
    public void PlayAnim()
    {
        if (m_index >= Slots.V_MiddleBigIconList.Count)
        {
            m_Father.Send(nameof(SlotsRewardMgr.EndMiddleBigIcon));
            return;
        }
        m_shown?.Destroy();
        m_shown = Put(IconAdnim, "MiddleBigIconSon", new(0, 0, -1));
        m_shown.Get<MiddleBigIconSon_pre>()!.Init(Slots.V_MiddleBigIconList[m_index++]);
    }

    public void StartEff()
    {
        m_shown.OrNull()?.Get<MiddleBigIconSon_pre>()!.Beat(EffectTime);
        Invoke(nameof(DesTroyEff), EffectTime);
    }

    void DesTroyEff() => m_Father.Send(nameof(SlotsRewardMgr.EndMiddleBigIconEff));
}
