using System.Numerics;
using Game.Features;

namespace Game.Classic.FeatureBars.Wilds;

/// <summary>Two birds stand beside the reels. They dive crosswise onto two reels, which turn wild, and are back for the next spin.</summary>
public class TwoBirdWild_pre : FeatureBar
{
    const float Height = 375, DiveTime = 4.5f, LeaveTime = 6, Length = 8;

    static readonly float[] s_reels = [-360, -175, 0, 175, 360];
    static readonly Vector3[] s_perches = [new(-460, Height, 0), new(445, Height, 0)], s_away = [new(1000, 1000, 0), new(-1000, 1000, 0)];

    /// <summary>The left and the right bird, in flight and standing.</summary>
    public List<Node> BirdFlyBack = [];
    public List<Sprite> BirdStand = [];

    /// <summary>The sky, which darkens for their flight.</summary>
    public Node TwoBirdBack = null!;

    public Atlas? AnimAtlas;
    public Template WildEff = null!;

    /// <summary>The reel of each bird.</summary>
    List<int> m_reels = [];

    readonly Move?[] m_landings = new Move?[s_perches.Length];

    /// <summary>The bird that turns symbols wild in this spin.</summary>
    int? m_sent;

    bool isFrist = true;

    protected override void Init()
    {
        foreach ((int side, Sprite bird) in BirdStand.Index())
            if (MachineFrames.InitWildAnimRes($"EffAnim{side + 1}", AnimAtlas, optional: true) is { } frames)
                (bird.Atlas, bird.SpriteName) = (frames, "01");
        After(3.3f, () => Play("TwoBirdFlyFristAudio"));
        After(6, FlyOneEffEnd);
        On(EM_GAMEEVENT.hasTwoBirdWild, () => StartRoutine(Dive()));
        On(EM_GAMEEVENT.StartSpin, () =>
        {
            m_reels.ForEach(Rewards.DestoryLockBigWild);
            (m_reels, m_sent) = ([], null);
            if (!isFrist)
                FlyOneEffEnd();
        });
    }

    /// <summary>One of them leaves, to turn symbols wild.</summary>
    public void FlyOneEff()
    {
        m_sent = Rewards.RffNum;
        Leave(Rewards.RffNum);
    }

    /// <summary>It may not have landed yet.</summary>
    void Leave(int side)
    {
        m_landings[side]?.Stop();
        BirdFlyBack[side].SetActive(false);
        BirdStand[side].Node.SetActive(false);
    }

    /// <summary>Lets the birds that are away come back and land.</summary>
    void FlyOneEffEnd()
    {
        isFrist = false;
        foreach (int side in Enumerable.Range(0, BirdStand.Count).Where(IsAway))
        {
            m_landings[side] = TakeOff(side, s_away[1 - side]).MoveTo(s_perches[side], 1, end: () =>
            {
                BirdFlyBack[side].SetActive(false);
                BirdStand[side].Node.SetActive(true);
            });
        }
    }

    bool IsAway(int side) => !BirdStand[side].Node.ActiveSelf && m_landings[side] is not { Done: false } && m_reels.Count == 0 && side != m_sent;

    Node TakeOff(int side, Vector3 from)
    {
        Leave(side);
        BirdFlyBack[side].SetActive(true);
        (BirdFlyBack[side].Position, BirdFlyBack[side].Scale) = (from, Vector3.One);
        return BirdFlyBack[side];
    }

    IEnumerator<Wait> Dive()
    {
        m_reels = [.. Slots.V_FlyRankNum.Where(reel => reel is >= 0 and < ReelCount).OrderDescending().Take(BirdFlyBack.Count)];
        TwoBirdBack.SetActive(true);
        foreach ((int side, int reel) in m_reels.Index())
        {
            Node bird = TakeOff(side, s_perches[side]);
            bird.MoveAlong([new(0, 120 + 90 * side, 0), new(s_reels[reel], Height, 0)], 2, Ease.InOutSine);
            bird.ScaleTo(new(1.5f, 1.5f, 1), 1);
            Put(WildEff, ReelPlace(reel), ReelArea).Destroy(DiveTime);
            Play("TwoBirdFlyAudio");
        }
        yield return Wait.Seconds(DiveTime);
        m_reels.ForEach(Rewards.CreateLockBigWild);
        Slots.V_FlyRankNum.Clear();
        Play("TwoBirdWildEndAudio");
        yield return Wait.Seconds(LeaveTime - DiveTime);
        for (int side = 0; side < m_reels.Count; side++)
            BirdFlyBack[side].MoveTo(s_away[side], 1.2f, Ease.InQuad);
        yield return Wait.Seconds(Length - LeaveTime);
        TwoBirdBack.SetActive(false);
        Chain.TwoBirdWildOK();
    }
}
