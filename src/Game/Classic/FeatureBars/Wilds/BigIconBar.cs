using System.Numerics;

namespace Game.Classic.FeatureBars.Wilds;

/// <summary>Big wilds fly in from above while the reels are held. They fade into the symbols when those have stopped.</summary>
public abstract class BigIconBar : FeatureBar
{
    /// <summary>What shows while they come, by the machine's number.</summary>
    public List<Template> FlyEff = [];

    /// <summary>A big wild: it has its way, and below that its block and its fade.</summary>
    public Template BigIconX = null!;

    readonly List<Node> BigIconList = [];
    Node FlyObj = null!;

    /// <summary>Seconds until they set out, and how long the reels are held from then on.</summary>
    protected abstract (float canFlyTime, float Hold) Timing { get; }

    protected abstract int EffectNumber { get; }
    protected abstract float StartHeight { get; }

    /// <summary>One has set out; its way ends on its cells.</summary>
    protected virtual void OnLaunch(TweenPosition way, BlockSymbol block, string size) { }

    protected abstract void OnAllLaunched();

    protected virtual void OnLanded() { }

    protected override void Init()
    {
        FlyObj = Put(FlyEff.ElementAtOrDefault(EffectNumber) ?? FlyEff[0], new(0, 0, -200));
        FlyObj.SetActive(false);
        On(EM_GAMEEVENT.hasBigIconFly, () =>
        {
            Slots.StopSpinTime = Timing.canFlyTime + Timing.Hold;
            FlyObj.SetActive(true);
            After(Timing.canFlyTime, InitFlyObj);
        });
        On(EM_GAMEEVENT.BigIconFlyEnd, () =>
        {
            Slots.StopSpinTime = 0;
            FlyObj.SetActive(false);
        });
        On(EM_GAMEEVENT.SpinEnd, () => BigIconList.ForEach(symbol =>
        {
            symbol.GetInChildren<TweenAlpha>()!.PlayForward();
            OnLanded();
        }));
        On(EM_GAMEEVENT.StartSpin, () =>
        {
            Clear(BigIconList);
            Forget();
        });
    }

    protected override void Forget() => Slots.BigIconFlyPos.Clear();

    void InitFlyObj()
    {
        string size = "1*1";
        foreach (Fields group in Slots.BigIconFlyPos.SelectMany(entry => new Fields(entry, '|', "big symbols").Each('-')))
        {
            size = group[0] is "1*1" or "1*3" or "2*2" or "3*3" ? group[0] : size;
            Launch(size, group.Split(1).Int(0));
        }
        OnAllLaunched();
    }

    /// <param name="anchor">Its lowest left cell.</param>
    void Launch(string size, int anchor)
    {
        (int reels, int rows) = (size[0] - '0', size[2] - '0');
        Vector3 cell = CellPlace(anchor) - new Vector3(0, 0, 0.1f * BigIconList.Count);
        Node symbol = Put(BigIconX, cell with { X = World.Random.Next(-1000, 1000), Y = StartHeight }, ReelArea);
        symbol.Name = nameof(BigIconX);
        BigIconList.Add(symbol);

        BlockSymbol block = symbol.GetInChildren<BlockSymbol>()!;
        block.Show($"{(int)EM_SoltsIconInfo.icon_wild}", reels, rows);
        block.Node.Position = new((reels - 1) * Slots.V_RowPexL / 2f, (rows - 1) * Slots.V_RowPexW / 2f, 0);
        TweenPosition way = symbol.Get<TweenPosition>()!;
        (way.From, way.To) = (symbol.Position, cell);
        OnLaunch(way, block, size);
        way.PlayForward();
    }
}
