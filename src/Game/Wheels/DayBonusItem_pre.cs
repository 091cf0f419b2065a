namespace Game.Wheels;

/// <summary>A tile of a calendar of five days: collected, to be collected now, or still to come.</summary>
public class DayBonusItem_pre : ViewBase
{
    const int Days = 5;

    public int DayNum = 1;

    /// <summary>Sprites of the ground; the first tile has its own.</summary>
    public string DefaultBg = "", CanCollectBg = "", DefaultBgFirst = "", CanCollectBgFirst = "";

    public Sprite Bg = null!;
    public Node Collected = null!;
    public Label DayNumStr = null!, BonusStr = null!, CoinsStr = null!;

    protected override void OnStart()
    {
        int today = Math.Min(Player.V_PlayerDayPayBonus.day + 1, Days);
        bool isCollected = DayNum < today;
        Bg.SpriteName = DayNum == today ? DayNum == 1 ? CanCollectBgFirst : CanCollectBg : DayNum == 1 ? DefaultBgFirst : DefaultBg;
        Bg.Color = isCollected ? new(128 / 255f, 128 / 255f, 128 / 255f) : Color.White;
        Collected.SetActive(isCollected);
        BonusStr.Enabled = CoinsStr.Enabled = !isCollected;
        DayNumStr.Text = Text(10043, DayNum);
        CoinsStr.Text = Text(10044);
    }
}
