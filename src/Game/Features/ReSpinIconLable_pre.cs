namespace Game.Features;

/// <summary>What a respin symbol is worth, written on it.</summary>
public partial class ReSpinIconLable_pre : ViewBase
{
    public Label Lable = null!;

    /// <summary>It holds a jackpot.</summary>
    public bool JackpotIcon;

    /// <summary>What it holds flies off to be paid.</summary>
    public void PlayBonusAnim(Node? target) { }

    /// <param name="type">"0" for coins, "1" for a jackpot.</param>
    /// <param name="value">The coins, or the jackpot's number from the smallest up.</param>
    public void SetIconLable(string type, string value) => Lable.Text = type == "1"
        ? value switch { "0" => "MINOR", "1" => "MAJOR", _ => "GRAND" }
        : "$" + FunctionUtil.MomeyConvert2(long.TryParse(value, out long coins) ? coins : 0);
}
