using Game.Framework.Engine;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Frames;

/// <summary>
/// Wilds that sweep over the reels, one reel after another: from the right in paid spins, and from the left over all the frames that
/// free spins have gathered, when the last one has stopped.
/// </summary>
public abstract class FrameSweep : ShowPlayType
{
    const int Frames = 2, Reels = 5;
    const float EffectSeconds = 2;

    /// <summary>The effects over all reels: that of a paid spin, and that of the last free one.</summary>
    public Template[] ActEffArr = [];

    /// <summary>The same two effects on a single cell, and the frame.</summary>
    public Template[] IconEffArr = [];

    /// <summary>Announces the last free spin.</summary>
    public Template BigEff2 = null!;

    /// <summary>1 from the last free spin until the frames are gone.</summary>
    public int outsideType;

    protected readonly Dictionary<int, Node> ChangeIconDic = [];

    protected abstract PlayType Told { get; }

    /// <summary>The frames that a spin adds.</summary>
    protected abstract Fields NewFrames(Fields sections);

    /// <summary>The symbol that a cell turns into, or null.</summary>
    protected virtual int? WildOf(int slot) => NewSlotConst.IconType_11_Wild;

    /// <summary>Shows a frame's kind; true when there is something to be seen.</summary>
    protected virtual bool ShowKind(Node frame, Fields entry) => false;

    public override float StartResetExtendCallBackStart()
    {
        if (outsideType == 1)
            CleanAllEff();
        return 0;
    }

    public override void FirstColStopCall()
    {
        if (Result?.GetPlayByType(Told)?.Sections is not { Count: >= 3 } sections)
            return;
        if (sections[2] == "true")
        {
            Result.ChangeWildIndex = [.. sections.Split(1).Each('-').Select(entry => entry[0]).Order(StringComparer.Ordinal)];
            outsideType = 1;
        }
        AddFrames(NewFrames(sections));
        if (Slots.V_FreeSpinNum != 0)
            return;
        NewSlotCtrl.PlaySound("finalspinAudio");
        BigEff2.CreateAt(Node, new(0, 0, -100), "BigEff2").Destroy(5);
    }

    protected void AddFrames(Fields entries) => StartRoutine(Sweep([.. entries.Each('-')], fromLeft: true, wait: 0, step: 0.3f, entry =>
    {
        if (!ChangeIconDic.TryGetValue(entry.Int(0), out Node? frame))
            ChangeIconDic[entry.Int(0)] = CreatWildObj(entry, IconEffArr[Frames]);
        else if (ShowKind(frame, entry))
            Sound("ChangeIconAudio");
    }), nameof(AddFrames));

    public override bool HasTurn(AfterSpin moment) => moment == AfterSpin.ChangedWilds && Result is { ChangeWildIndex.Count: > 0 };

    public override float TakeTurn(AfterSpin moment)
    {
        const float Wait = 0.5f, Step = 0.1f;
        (int type, SpinResultData result) = (outsideType, Result!);
        if (type == 1)
            CleanAllEff();
        StartRoutine(Sweep([.. result.ChangeWildIndex.Select(cell => new Fields(cell, '-', "isWildCh"))], type == 1, Wait, Step, entry =>
        {
            CreatWildObj(entry, IconEffArr[type]).Destroy(EffectSeconds);
            if (WildOf(entry.Int(0)) is { } wild)
                slotView.ChangeSlotIcon(entry.Int(0), wild);
        }));

        NewSlotCtrl.PlaySound("ChangeIconEffAudio");
        Node big = ActEffArr[type].CreateAt(Node, new(0, 0, -10), "BigEff");
        After(Wait + Step * Reels + 1, () =>
        {
            big.Destroy();
            result.ChangeWildIndex.Clear();
            GoOn(0.1f);
        });
        return 0;
    }

    static IEnumerator<Wait> Sweep(Fields[] entries, bool fromLeft, float wait, float step, Action<Fields> change)
    {
        for (int i = 0; i < Reels; i++)
        {
            yield return Wait.Seconds(i == 0 ? wait + step : step);
            foreach (Fields entry in entries)
                if (Model.FindIconColIndex(entry.Int(0))?.colIndex == (fromLeft ? i : Reels - 1 - i))
                    change(entry);
        }
    }

    Node CreatWildObj(Fields entry, Template effect)
    {
        Node made = effect.CreateAt(Node, slotView.CellPlace(entry.Int(0), Node, -20), "wildAnim_" + entry[0]);
        ShowKind(made, entry);
        Sound("ChangeIconAudio");
        return made;
    }

    /// <summary>The frames flash and go; those that were still to come never do.</summary>
    public void CleanAllEff()
    {
        outsideType = 0;
        StopRoutine(nameof(AddFrames));
        foreach (Node frame in ChangeIconDic.Values)
        {
            frame.Find("Eff")?.Replay();
            frame.Destroy(EffectSeconds);
        }
        ChangeIconDic.Clear();
    }
}
