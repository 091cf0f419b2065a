using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;

namespace Game.PlayTypes.Lanterns;

/// <summary>Here: free spins bring more of themselves, and multiply the reel that pays.</summary>
public partial class PlayType_VirizOriviza_pre
{
    public Template icon_pre = null!, eft_freespinJackpotRateChange1 = null!, eft_freespinJackpotRateChange2 = null!;
    public float zDepth_lock = -90, y_offset = 28;

    readonly List<Node> _iconTimeLabelLs = [];

    void CheckFreespinTimeLabels(int colIndex)
    {
        foreach ((int row, (int slot, SlotIcon icon)) in slotView.Cells(colIndex).Index())
            if (Result?.Play<PlayType214Parse>()?.gridTimeDic.TryGetValue($"{colIndex}_{row}", out int spins) == true)
            {
                Node more = icon_pre.CreateAt(icon.Node.Parent!, new(icon.Node.X + 50, icon.Node.Y - y_offset, zDepth_lock), "lockIcon_" + slot);
                more.GetInChildren<Label>()!.Text = $"+{spins}";
                _iconTimeLabelLs.Add(more);
            }
    }

    void UpdateFreespinRateShow()
    {
        foreach (LanternColumn column in columns)
        {
            column.rateBadge.SetActive(FreeSpins.IsEnterFreespin || FreeSpins.IsInFreespin && !FreeSpins.IsOuterFreespin);
            column.rate.Text = "?";
        }
    }

    public override bool HasTurn(AfterSpin moment) =>
        moment == AfterSpin.FreeSpinRate && FreeSpins.IsInFreespin && _playType213Parse is { freespinRate: >= 2 };

    /// <summary>The badge of the reel that pays shows its factor.</summary>
    public override float TakeTurn(AfterSpin moment)
    {
        const float Seconds = 3.5f;
        PlayType213Parse board = _playType213Parse!;
        if (columns.ElementAtOrDefault(board.triggerColIndex) is not { } column)
            return 0;
        Template effect = World.Random.Next(2) == 1 ? eft_freespinJackpotRateChange2 : eft_freespinJackpotRateChange1;
        effect.CreateAt(Node, column.rateBadge.PlaceIn(Node, -200)).Destroy(Seconds);
        Sound("LanternSetment");
        column.rateBadge.SetActive(true);
        After(2.1f, () => column.rate.Text = $"x{board.freespinRate}");
        return Seconds;
    }
}
