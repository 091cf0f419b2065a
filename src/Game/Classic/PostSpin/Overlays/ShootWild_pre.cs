using System.Numerics;
using Game.Features;

namespace Game.Classic.PostSpin.Overlays;

/// <summary>A shot that swells where it starts, flies to its cell and leaves a wild there.</summary>
public class ShootWild_pre : ReelPiece
{
    const float DelayBoomTime = 1;

    public Sprite ShootSprite = null!;
    public TweenPosition ShootPos = null!;
    public TweenScale ShootScale = null!;
    public TweenRotation ShootRot = null!;

    /// <summary>The shot hits after a fixed time, however long it flies.</summary>
    public bool m_ifDelayBoom;

    int m_Index;
    bool m_hasLanded;

    public void F_Init(int cell, Vector3 target)
    {
        SlotsMachineDB.ChangeWild settings = Slots.V_ChangeWildConfig;
        MachineArt.Show(ShootSprite, settings.shoot);
        var offset = new Fields(settings.shootOffset, ',', "shootOffset");
        Node.Position += new Vector3(offset.Float(0), offset.Float(1), 0);
        (m_Index, ShootPos.From, ShootPos.To) = (cell, Node.Position, target with { Z = Node.Z });
        ShootRot.Enabled = settings.shootBoom == "" && settings.shootThree == "";
        if (settings.shootThree != "")
            OnShootEnd();
        else
            ShootScale.PlayForward();
        if (m_ifDelayBoom)
            Invoke(nameof(OnShootEnd), DelayBoomTime);
    }

    public void OnScaleEnd() => ShootPos.PlayForward();

    public void OnShootEnd()
    {
        if (m_hasLanded)
            return;
        m_hasLanded = true;
        Node.Parent!.Send(nameof(SlotsRewardMgr.CleanShootWildObjAndCreatWild), m_Index);
    }
}
