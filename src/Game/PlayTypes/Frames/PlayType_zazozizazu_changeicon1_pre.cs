using Game.Framework.Engine;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Frames;

/// <summary>Frames of three kinds, each of which turns into a wild of its own.</summary>
public class PlayType_zazozizazu_changeicon1_pre : FrameSweep
{
    /// <summary>The kind of each frame, as this spin has told it.</summary>
    readonly Dictionary<int, int> OldWildDic = [];

    protected override PlayType Told => PlayType.Type_200_FreeChangeKuang;

    public override void Layout()
    {
        if (Machine.new_Filed1 is { Length: > 0 } saved)
            AddFrames(new(saved, ',', "new_Filed1"));
        Machine.new_Filed1 = "";
    }

    public override void FirstColStopCall()
    {
        OldWildDic.Clear();
        base.FirstColStopCall();
    }

    protected override Fields NewFrames(Fields sections)
    {
        foreach (Fields entry in sections.Split(1).Each('-').Where(entry => entry.Has(1)))
            OldWildDic[entry.Int(0)] = entry.Int(1);
        return sections.Split(0);
    }

    protected override int? WildOf(int slot) => OldWildDic.GetValueOrDefault(slot, 1) switch
    {
        1 => NewSlotConst.IconType_11_Wild,
        2 => 21,
        3 => 22,
        _ => null,
    };

    protected override bool ShowKind(Node frame, Fields entry)
    {
        var looks = frame.Get<ZazoziZazu_kuang_pre>();
        looks?.ChangeKuang(entry.Has(1) ? entry.Int(1) : OldWildDic.GetValueOrDefault(entry.Int(0), 1));
        return looks != null;
    }
}
