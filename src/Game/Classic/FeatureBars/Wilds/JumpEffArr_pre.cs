using System.Numerics;
using Game.Features;

namespace Game.Classic.FeatureBars.Wilds;

/// <summary>The figure that hops from cell to cell. It and its wilds go with the next spin.</summary>
public class JumpEffArr_pre : MachineBar
{
    const int Hop = 0, Plain = 1, Spreading = 2;
    const float m_DelayTime = 1.5f, ShortDelay = 1, moveTime = 0.5f;

    /// <summary>Its looks, by the machine's number; each has a tween that takes it away.</summary>
    public List<Node> EffArr = [];

    /// <summary>What shows while it sits, and what turns towards the next cell.</summary>
    public Node JumpEff = null!, JumpAminObj = null!;

    public StateAnimation animator = null!;
    public Template WildAnim = null!, MoveWildAnim = null!;

    readonly List<Node> WildAnimList = [];
    AudioSourceItem? m_Source;

    Node Look => EffArr.ElementAtOrDefault(Slots.V_JumpWildNum) ?? EffArr[0];

    /// <param name="targets">Cell and kind of each.</param>
    public void SetPos(JumpWild_pre bar, int start, Fields targets)
    {
        Hear(EM_GAMEEVENT.jumpWildEnd, EM_GAMEEVENT.StartSpin);
        Look.SetActive(true);
        MachineArt.Play("JumpEffCreatAudio");
        Leave(WildAnim);
        StartRoutine(Travel(bar, start, targets));
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.jumpWildEnd)
        {
            foreach (FrameAnimation frames in WildAnimList.SelectMany(wild => wild.GetAllInChildren<FrameAnimation>()))
                frames.Play();
            return;
        }
        FunctionUtil.DestroyLsObjs(WildAnimList);
        Node.Destroy();
    }

    IEnumerator<Wait> Travel(JumpWild_pre bar, int start, Fields targets)
    {
        float rest = ShortDelay;
        foreach (Fields target in targets.Each('_'))
        {
            yield return Wait.Seconds(rest);
            Jump(DB.m_RewardConfig.F_GetPosByIconIndex(target.Int(0)) with { Z = Node.Z });
            yield return Wait.Seconds(moveTime);
            JumpAminObj.TurnTo(0, 0.2f);
            ShowFlight(false, "JumpEffEndAudio");
            yield return Wait.Seconds(1);
            CreatWild(target.Int(0), target.Int(1));
            rest = target.Int(1) == Hop ? ShortDelay : m_DelayTime;
        }
        yield return Wait.Seconds(m_DelayTime);
        Look.Get<TweenScale>()!.PlayForward();
        ShowFlight(true, "JumpEffAudio");
        yield return Wait.Seconds(1);
        Slots.JumpWildIconPos.Remove(start);
        bar.CheckMoveEnd();
    }

    void Jump(Vector3 place)
    {
        Vector3 way = place - Node.Position;
        JumpAminObj.Rotation = new(0, 0, -MathF.Atan2(way.X, way.Y) * 180 / MathF.PI);
        JumpAminObj.Scale = new(way.X > 0 ? 1 : -1, 1, 1);
        ShowFlight(true, "JumpEffAudio");
        Node.MoveTo(place, moveTime, Ease.InOutQuad);
    }

    void ShowFlight(bool flies, string sound)
    {
        JumpEff.SetActive(!flies);
        animator.SetFlag("canJump", flies);
        m_Source?.Stop();
        m_Source = MachineArt.Play(sound);
    }

    void CreatWild(int cell, int kind)
    {
        if (kind is >= Hop and <= Spreading)
            MachineArt.Play($"CreatIconAudio{kind + 1}");
        if (kind == Plain)
            Leave(WildAnim);
        if (kind != Spreading)
            return;
        const int Rows = 4, Reels = 5;
        Node wild = Leave(MoveWildAnim);
        bool[] isOffGrid = [cell % Rows == Rows - 1, cell % Rows == 0, cell < Rows, cell / Rows == Reels - 1];
        for (int arm = 0; arm < isOffGrid.Length; arm++)
            if (isOffGrid[arm])
                wild.Find($"JumpMoveWildAnim{arm + 1}")!.Destroy();
    }

    Node Leave(Template template)
    {
        Node wild = template.Create(Node.Parent);
        wild.Position = Node.Position with { Z = Node.Z + 2 };
        WildAnimList.Add(wild);
        return wild;
    }
}
