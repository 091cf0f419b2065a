using Engine;
using Engine.Animation;
using Engine.Widgets;
using Game.Classic.PostSpin;
using Game.Core;
using Game.Framework.Engine;
using Game.Framework.Engine.Views;

namespace Tests.Rig;

/// <summary>What the player sees of the machine.</summary>
public sealed partial class MachineTable
{
    /// <summary>What a label says; empty when it doesn't show.</summary>
    public string Text(string label) => World.Find(label) is { Active: true } node && node.Get<Label>() is { } shown ? shown.Text : "";

    public long Coins => long.Parse(Text("Gold").Replace(",", ""));

    /// <summary>The coins on the screen when they have been counted.</summary>
    public long SettledCoins
    {
        get
        {
            for (long before = -1; before != Coins; Player.Wait(0.5f))
                before = Coins;
            return Coins;
        }
    }

    /// <summary>What WIN says of a spin and its respins; null when there is nothing, or the sum of free spins.</summary>
    public string? Win => World.Find("GameConsole") != null && Console is { LabelObj_FeatureComplete: not { Active: true }, WinNum: var win }
        && win.Node.Get<TweenAlpha>() is not { Progress: > 0 } && win.Text != "" ? win.Text : null;

    public bool Shows(EM_AlertStyle popup) => World.Find($"{popup}(Clone)") != null;

    public T One<T>() where T : class => World.Root.GetInChildren<T>(hiddenToo: true)!;

    /// <summary>Objects in sight whose names begin so.</summary>
    public List<Node> Shown(string name) => [.. InSight(World.Root).Where(node => node.Name.StartsWith(name))];

    /// <summary>The same on the reels of the configurable framework.</summary>
    public int Count(string name) => InSight(NewSlotCtrl.Instance!.slotParent!).Count(node => node.Name.StartsWith(name));

    /// <summary>The reels of the configurable framework.</summary>
    public NewSlotView Reels => (NewSlotView)NewSlotCtrl.Instance!.newSlotView;

    /// <summary>Counted reel by reel from the bottom up.</summary>
    public int SymbolAt(int cell) => Reels.GetIconByIndex(cell)!.GetIconIndex();

    /// <summary>Classic reels that a big wild is locked on.</summary>
    public IEnumerable<int> WildReels => World.Find<SlotsRewardMgr>("RewardPanel")!.BigWildObjDic.Keys;

    static IEnumerable<Node> InSight(Node node) => node.Children.Where(child => child.Active).SelectMany(child => InSight(child).Prepend(child));
}
