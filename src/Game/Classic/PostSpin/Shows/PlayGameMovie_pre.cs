using Game.Features;

namespace Game.Classic.PostSpin.Shows;

/// <summary>A symbol's frames as a short film over the whole machine; a touch ends it.</summary>
public class PlayGameMovie_pre : AlertBase
{
    public Sprite Screen = null!;
    public float Seconds = 3;

    /// <param name="Parameter">The machine's picture of the frames.</param>
    protected override void ShowAlert(string Parameter)
    {
        Screen.Atlas = MachineFrames.InitWildAnimRes(Parameter, Screen.Atlas);
        MachineArt.Play("BigSymbol");
        Invoke(nameof(OnClickClose), Seconds);
    }
}
