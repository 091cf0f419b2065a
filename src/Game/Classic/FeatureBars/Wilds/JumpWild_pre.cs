using System.Numerics;

namespace Game.Classic.FeatureBars.Wilds;

/// <summary>Holds the reels while a figure hops over them and leaves wilds. On some machines a wheel multiplies each free spin.</summary>
public class JumpWild_pre : FeatureBar
{
    const float Hold = 10;

    static readonly Vector3 s_onBeam = new(0, 286, -20);

    public Template JumpEffArr = null!;

    /// <summary>It has a child that turns, and one for each multiplier.</summary>
    public Template JumpFreespinMultEff = null!;

    Node? FresspinMultObj, jiabeimultObj;

    protected override void Init()
    {
        On(EM_GAMEEVENT.hasJumpWild, () =>
        {
            Slots.StopSpinTime = Hold;
            foreach ((int start, string targets) in Slots.JumpWildIconPos)
                PutOnCell(JumpEffArr, start).Get<JumpEffArr_pre>()!.SetPos(this, start, new Fields(targets, ',', "jumps"));
        });
        if (Slots.V_JumpWildFreeSpinMult != 1)
            return;
        On(EM_GAMEEVENT.CanSpin, CheckWheel);
        On(EM_GAMEEVENT.StartSpin, TurnWheel);
        On(EM_GAMEEVENT.slotsResultOk, StopWheel);
    }

    protected override void Forget() => Slots.JumpWildIconPos.Clear();

    /// <summary>A jumper has finished.</summary>
    public void CheckMoveEnd()
    {
        if (Slots.JumpWildIconPos.Count > 0)
            return;
        Chain.JumpWildOK();
        Send(EM_GAMEEVENT.jumpWildEnd);
    }

    Node Wheel => FresspinMultObj ??= Put(JumpFreespinMultEff, s_onBeam);

    void CheckWheel()
    {
        if (InFreeSpins)
        {
            _ = Wheel;
            return;
        }
        FresspinMultObj?.Destroy();
        FresspinMultObj = jiabeimultObj = null;
    }

    void TurnWheel()
    {
        if (!InFreeSpins || FresspinMultObj is null)
            return;
        Play("AudioMultZhuandong");
        Wheel.Find("jiabeizhuandong")!.SetActive(true);
        jiabeimultObj?.SetActive(false);
    }

    void StopWheel()
    {
        if (Machine.JumpFreespinMult == 0)
            return;
        jiabeimultObj = Wheel.Find($"jiabei{Machine.JumpFreespinMult}");
        jiabeimultObj?.SetActive(true);
        Wheel.Find("jiabeizhuandong")!.SetActive(false);
        Machine.JumpFreespinMult = 0;
    }
}
