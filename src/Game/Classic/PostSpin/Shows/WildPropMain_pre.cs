namespace Game.Classic.PostSpin.Shows;

/// <summary>The wilds of the booster flash all over the reels before they settle. The reels' symbols tell when their flash is over.</summary>
public class WildPropMain_pre : FeatureShow, EventHandler
{
    const float m_WildDelayTime = 0.5f;

    /// <summary>The announcement, and the number of wilds in it.</summary>
    public Node WildBg = null!;
    public Label WildCount = null!;

    public float WildTime = 2;
    public Clip? m_Audio, m_AudioWait;

    int m_ReceiveNum;

    protected override IEnumerator<Wait> Steps()
    {
        RegisterEventHandle(EM_GAMEEVENT.PropWildAnim, this);
        WildCount.Text = $"+{Slots.V_UseWildResult.Count}";
        AudioSourceItem? sound = Audio.F_PlayNewAudioClip(m_Audio);
        yield return Skippable(WildTime);
        WildBg.SetActive(false);
        sound?.Stop();
        sound = Audio.F_PlayNewAudioClip(m_AudioWait);
        for (int left = World.Random.Next(15, 20); left > 0; left--)
        {
            List<int> cells = left > 1 ? DrawCells(Slots.V_UseWildResult.Count) : Slots.V_UseWildResult;
            m_ReceiveNum = 0;
            foreach (int cell in cells)
                Send(EM_GAMEEVENT.PropWildAnim, $"{left}", $"{cell}");
            yield return Wait.Until(() => m_ReceiveNum >= cells.Count);
        }
        yield return Wait.Seconds(m_WildDelayTime);
        sound?.Stop();
        Send(EM_GAMEEVENT.PropWildEndAnim);
        m_Father.Send(nameof(SlotsRewardMgr.EndWildProp));
    }

    /// <summary>Each at most once, and never the last one.</summary>
    List<int> DrawCells(int count)
    {
        int[] cells = [.. Enumerable.Range(0, Slots.V_AllIconCount - 1)];
        World.Random.Shuffle(cells);
        return [.. cells.Take(count)];
    }

    public void EndWildEff() => OnClickEnd();

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (Parameter1 == "0")
            m_ReceiveNum++;
    }
}
