using System.Numerics;
using Game.Features;

namespace Game.Classic.FeatureBars.Shows;

/// <summary>The symbols of a special win leave their cells one by one. Nobody waits for it, and it closes by itself.</summary>
public class PandaAnim_pre : BonusPopup
{
    /// <summary>Each symbol, and its way.</summary>
    public List<Sprite> PandaIcon = [];
    public List<TweenPosition> PandaTween = [];

    /// <summary>Seconds after which each sets out, then the popup closes.</summary>
    public List<float> m_DelayEffTime = [];

    protected override void OnStart()
    {
        base.OnStart();
        Dim(0.2f);
        StartRoutine(Collect(Slots.V_SpeWinNum > 0 ? new Fields(Slots.F_GetSpeWinIconPosByIndex(0), '_', "special").Ints() : []));
    }

    IEnumerator<Wait> Collect(List<int> cells)
    {
        Node? reels = World.FindTag("SlotsAndReward");
        AudioSourceItem? sound = null;
        float now = 0;
        foreach ((int i, int cell) in cells.Take(PandaTween.Count).Index())
        {
            yield return Wait.Seconds(m_DelayEffTime[i] - now);
            now = m_DelayEffTime[i];
            Vector3 place = DB.m_RewardConfig.F_GetPosByIconIndex(cell);
            PandaIcon[i].SpriteName = Slots.F_GetIconByIndex(cell);
            PandaTween[i].From = Node.ToLocal(reels?.ToWorld(place) ?? place) with { Z = -1 };
            PandaTween[i].Node.SetActive(true);
            sound?.Stop();
            sound = Play("PandaShakeClip");
        }
        yield return Wait.Seconds(m_DelayEffTime[^1] - now);
        OnClickClose();
    }

    public override void OnClickClose() => Close(EM_AlertRetVal.OK);
}
