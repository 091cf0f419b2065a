using System.Numerics;
using Game.Features;

namespace Game.Wheels;

/// <summary>Snowflakes fly from the reels into a pillar of ice, which now and then wakes the wheel of jackpots on its top.</summary>
public class IceTurntableBar_pre : MachineBar
{
    const float PillarX = 530, ArrivalTime = 0.2f;

    public TweenScale JackpotTS = null!;

    /// <summary>Lights the small wheel.</summary>
    public TweenAlpha IceTurntable = null!;

    public Template CollectSpriteIcon = null!, CollectBoom = null!;

    public void InitScr() => Hear(EM_GAMEEVENT.EndFreeSpin, EM_GAMEEVENT.StartSpin, EM_GAMEEVENT.CollectSprite);

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.CollectSprite)
            InitWildSpritePoint();
        else if (EventId == EM_GAMEEVENT.StartSpin ? InFreeSpins : Parameter1 == "1")
        {
            JackpotTS.Play(EventId == EM_GAMEEVENT.StartSpin);
            IceTurntable.Play(EventId == EM_GAMEEVENT.StartSpin);
        }
        else if (EventId == EM_GAMEEVENT.StartSpin && Machine.IceTurntableData == "")
            IceTurntable.PlayReverse();
    }

    void InitWildSpritePoint()
    {
        foreach (Vector3 from in new Fields(Machine.IceTurntableFlyPos, ',', "cells").Ints().Select(PlaceOf))
        {
            CollectSpriteIcon.Create(Node).Get<CollectSpriteIcon_pre>()!.F_Init(from.X, from.Y, PillarX, from.Y, 0);
            Node burst = CollectBoom.Create(Node);
            burst.Position = new(PillarX, from.Y, -22);
            burst.Destroy(2);
        }
        MachineArt.Play("AudioIceTurntableFly");
    }

    /// <summary>Flakes that arrive together count as one.</summary>
    public void EndWalletPoint()
    {
        if (IsInvoking(nameof(CreatCollect)))
            return;
        MachineArt.Play("AudioIceTurntableBoom");
        Invoke(nameof(CreatCollect), ArrivalTime);
    }

    void CreatCollect()
    {
        if (Machine.IceTurntableData != "")
            IceTurntable.PlayForward();
        Send(EM_GAMEEVENT.DiamondPointEnd);
    }
}
