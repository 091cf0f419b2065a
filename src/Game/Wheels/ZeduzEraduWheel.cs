using Game.Features;
using Game.Framework.Engine;

namespace Game.Wheels;

/// <summary>One of the money wheels: laid out by its popup, turned by the player's tap.</summary>
public abstract class ZeduzEraduWheel : Component
{
    public FortuneWheel TurntableObj = null!;
    public TouchArea TurntableBtn = null!;
    [Names(Named.Clip)] public string clickSound = "";

    Action? closeCallBack, _clickCallBack;
    int index;

    /// <summary>What the wheel stops on.</summary>
    public (int Kind, int Value) Result { get; private set; }

    protected WheelSegment Stop => TurntableObj[index];

    /// <summary>The sound that tells of the result; empty for none.</summary>
    protected abstract string ResultSound { get; }

    protected abstract void Lay(WheelSegment segment, int number, int kind, int value);

    /// <param name="done">Called when the result has been told.</param>
    public void F_ShowAlert((int Kind, int Value)[] segments, int stop, Action done, Action tapped)
    {
        NewSlotCtrl.CleanSounds();
        TurntableObj.Light();
        TurntableObj.TurntableObj.Rotation = default;
        for (int i = 0; i < segments.Length; i++)
            Lay(TurntableObj[i], i, segments[i].Kind, segments[i].Value);
        (index, Result, closeCallBack, _clickCallBack) = (stop, segments[stop], done, tapped);
        TurntableBtn.Enabled = true;
        this.TapInAutoSpins(nameof(OnClickTurntable));
        MachineArt.Play("wheelApearClip");
    }

    public void OnClickTurntable()
    {
        if (!TurntableBtn.Enabled)
            return;
        TurntableBtn.Enabled = false;
        MachineArt.Play(clickSound);
        TurntableObj.Turn(index, () => Invoke(nameof(SpinEnd), 2.5f));
        _clickCallBack?.Invoke();
    }

    void SpinEnd() => Invoke(nameof(Finish), ResultSound == "" ? 0 : MachineArt.Play(ResultSound)?.Clip?.Seconds ?? 0);

    void Finish() => closeCallBack?.Invoke();
}
