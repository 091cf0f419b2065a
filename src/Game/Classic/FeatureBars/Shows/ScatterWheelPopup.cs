using Game.Features;
using Game.Wheels;

namespace Game.Classic.FeatureBars.Shows;

/// <summary>A wheel that scattered symbols open. It only shows the result, which the chain pays; tokens for the collect bar fly out of it first.</summary>
public abstract class ScatterWheelPopup : BonusPopup
{
    const float NarrowScreen = 1.65f;
    const int CollectSegment = 4, LastTypeWithBar = 2;

    /// <summary>What comes before the wheel, by the machine's type.</summary>
    public List<Node> EffList = [];

    /// <summary>Holds them; on screens that aren't wide it stands lower.</summary>
    public Node EffObj = null!;

    /// <summary>All of the wheel, and its button.</summary>
    public Node TurntableObj = null!, StartObj = null!;

    /// <summary>Slides it in, and backwards out; it ends with TurnTableMove.</summary>
    public TweenPosition TurnTableTween = null!;

    public FortuneWheel TurntablePre = null!;

    /// <summary>Its face, the face of its button and the pointer, for machines that have pictures of their own.</summary>
    public Sprite TurnTableMain = null!, TurnTableMainSpin = null!, TurnTableMainSRaw = null!;

    /// <summary>Seconds of the intro, and from the stop to the close.</summary>
    public float m_EffTimeSound0 = 4.5f, m_EffTimeSound1 = 2;

    protected static int Result => Slots.V_TurntableScattarResult;
    protected static int Value(int index) => Slots.V_TurntableScattarList.ElementAtOrDefault(index);
    protected static int m_EffInde => int.TryParse(Slots.V_TurntableType, out int type) ? type : 0;

    /// <summary>The result is tokens for the collect bar.</summary>
    protected virtual bool Collects => m_EffInde <= LastTypeWithBar && Result == CollectSegment;

    protected abstract void ShowSegments();

    protected abstract void Turn(Action over);

    protected override void OnStart()
    {
        base.OnStart();
        Hear(EM_GAMEEVENT.DiamondPoint);
        EffList.ElementAtOrDefault(m_EffInde)?.SetActive(true);
        if (MachineArt.ShowInPopup(TurnTableMain, "Turntable"))
            TurntablePre.Cover(TurnTableMain);
        MachineArt.ShowInPopup(TurnTableMainSpin, "TurntableSpin");
        MachineArt.ShowInPopup(TurnTableMainSRaw, "TurntableRow");
        PlayMusic("TurntableSound", loop: false);
        Invoke(nameof(OnClickEnd), m_EffTimeSound0);
    }

    protected override void OnFrame() => EffObj.Y = World.ScreenSize.X / World.ScreenSize.Y <= NarrowScreen ? -40 : 0;

    /// <summary>Ends the intro.</summary>
    public void OnClickEnd()
    {
        if (!Once())
            return;
        StopMusic();
        EffList.ElementAtOrDefault(m_EffInde)?.Destroy();
        TurntableObj.SetActive(true);
        StartObj.SetActive(false);
        ShowSegments();
    }

    public void TurnTableMove()
    {
        if (!Once())
        {
            Close(EM_AlertRetVal.Cancel);
            return;
        }
        StartObj.SetActive(true);
        this.TapInAutoSpins(nameof(OnClickSpin));
    }

    public void OnClickSpin()
    {
        if (!Once())
            return;
        StartObj.SetActive(false);
        Turn(() => Invoke(nameof(OnClickClose), m_EffTimeSound1));
    }

    public override void OnClickClose()
    {
        if (!Collects || Slots.V_DiamondBarName == "")
        {
            TurnTableTween.PlayReverse();
            return;
        }
        Slots.AddToIconBar(Value(CollectSegment));
        Dim(0.1f);
        Send(EM_GAMEEVENT.DiamondPoint, "0");
    }

    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (Parameter1 == "1")
            TurnTableTween.PlayReverse();
    }
}
