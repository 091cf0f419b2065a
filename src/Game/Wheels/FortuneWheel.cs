using Game.Features;

namespace Game.Wheels;

/// <summary>Every wheel of fortune: it builds its segments, turns to the one the server has chosen, and shows that it has won.</summary>
public class FortuneWheel : Component
{
    const float FlapKick = 26, FlapReturn = 170;

    /// <summary>To the next lamp: they repeat every 45 degrees, and what turns so far at once isn't shown on its way.</summary>
    const float LampAngle = 105;

    public int pecieCount = 12;

    [Names(Named.Template)] public string face = "Wheels/Along";
    public List<WheelTone> tones = [];
    [Names(Named.Clip)] public string WheelSound = "", EndWheelSound = "";

    /// <summary>Seconds for which the sound of the turn leaves room for that of the tap.</summary>
    public float soundDelay;

    public Node TurntableObj = null!, flap = null!, lamps = null!, StopEft = null!;

    List<WheelSegment>? m_segments;
    AudioSourceItem? m_wheelSound;
    WheelTurn? m_turn;
    Action? m_over;
    int m_stop, m_passing;
    float m_lampSteps;

    public IReadOnlyList<WheelSegment> Segments => m_segments ??= Build();
    public WheelSegment this[int segment] => Segments[Wrap(segment)];

    /// <summary>Degrees of one segment.</summary>
    public float m_fRotateOffsetNow => 360f / pecieCount;

    public bool IsTurning => m_over != null;

    /// <summary>The segment under the pointer.</summary>
    public int Pointed => Wrap((int)MathF.Round(TurntableObj.Rotation.Z / m_fRotateOffsetNow));

    int Wrap(int segment) => (segment % pecieCount + pecieCount) % pecieCount;

    protected override void OnStart() => m_segments ??= Build();

    protected override void OnDestroy() => m_wheelSound?.Stop();

    List<WheelSegment> Build()
    {
        List<WheelSegment> segments = [];
        for (int i = 0; i < pecieCount; i++)
        {
            WheelSegment segment = Templates.Create(face, TurntableObj)!.Get<WheelSegment>()!;
            segment.Cut(i, pecieCount);
            segment.Paint(tones[i % tones.Count]);
            segments.Add(segment);
        }
        foreach (WheelSegment segment in segments)      // over the grounds on both of their sides
            segment.spoke.SetParent(TurntableObj, keepPlace: true);
        return segments;
    }

    /// <summary>Lays a picture over the grounds of the segments, below what stands on them.</summary>
    public void Cover(Sprite picture)
    {
        picture.Node.SetParent(TurntableObj);
        (picture.Node.Position, picture.Size) = (new(0, 0, -1), new(2 * WheelSegment.Radius));
        foreach (WheelSegment segment in Segments)
            segment.Value.Node.Z = segment.Icon.Node.Z = -2;
    }

    /// <summary>Writes a text on each segment, as far as there are both.</summary>
    public void Show(IEnumerable<string> texts, string picture = "")
    {
        foreach ((WheelSegment segment, string text) in Segments.Zip(texts))
            segment.Show(text, picture);
    }

    /// <summary>Turns from the rest position to a segment; -1 is the last one. Nothing happens while it turns already.</summary>
    /// <param name="over">Called when it stands.</param>
    public void Turn(int index, Action over, WheelTurn? turn = null)
    {
        if (IsTurning)
            return;
        (m_turn, m_over, m_stop) = (turn ?? new EasedTurn(), over, index);
        m_turn.Start(m_fRotateOffsetNow, index);
        Light();
        if (soundDelay > 0)
            Invoke(nameof(PlayWheelSound), soundDelay);
        else
            PlayWheelSound();
    }

    void PlayWheelSound() => m_wheelSound = MachineArt.Play(WheelSound, loop: true);

    /// <summary>Lets these segments shine and shades the others; without any all are plain again.</summary>
    public void Light(params IReadOnlyList<int> winners)
    {
        for (int i = 0; i < Segments.Count; i++)
            Segments[i].Mark(winners.Count == 0 ? null : winners.Any(winner => Wrap(winner) == i));
        StopEft.SetActive(winners.Count > 0);
    }

    protected override void OnFrame()
    {
        if (m_turn != null)
        {
            bool turns = m_turn.Step(World.Delta);
            TurntableObj.Rotation = new(0, 0, m_turn.m_fCurAngle);
            if (!turns)
                Stop(m_over!);
        }
        m_lampSteps += World.Delta * (IsTurning || StopEft.ActiveSelf ? 12 : 4);
        lamps.Rotation = new(0, 0, -LampAngle * (int)m_lampSteps);
        flap.Rotation = new(0, 0, Pointed != m_passing ? FlapKick : Math.Max(0, flap.Rotation.Z - FlapReturn * World.Delta));
        m_passing = Pointed;
    }

    void Stop(Action over)
    {
        (m_turn, m_over) = (null, null);
        m_wheelSound?.Stop();
        m_wheelSound = null;
        MachineArt.Play(EndWheelSound);
        Light(m_stop);
        over();
    }
}
