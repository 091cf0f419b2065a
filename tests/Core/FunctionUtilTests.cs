/*
 * Pins down how amounts, times and labels are turned into text and colours, and how digits and
 * effects are put into a scene. The plain conversions are tables of input and expected text; the
 * tests that touch models, sprites or time build a game rig first, which is disposed at their end.
 */
using System.Numerics;
using Engine;
using Engine.Content;
using Game.Core;
using Game.Framework.Engine;
using Game.Framework.Reels;
using Tests.Rig;

namespace Tests.Core;

public class FunctionUtilTests
{
    /// <summary>
    /// The unit is chosen before rounding, so 999,999 stays in thousands and becomes 1,000.00K, not
    /// 1.00M. The second form drops zeros at the end and the separators before a unit: 1.50K turns
    /// into 1.5K. The amount below zero isn't shortened.
    /// </summary>
    [Theory]
    [InlineData(999, "999", "999")]
    [InlineData(1000, "1.00K", "1K")]
    [InlineData(1234, "1.23K", "1.23K")]
    [InlineData(1500, "1.50K", "1.5K")]
    [InlineData(999_999, "1,000.00K", "1000K")]
    [InlineData(5_000_000, "5.00M", "5M")]
    [InlineData(1_005_000, "1.01M", "1.01M")]
    [InlineData(12_345_678_901, "12.35B", "12.35B")]
    [InlineData(-5000, "-5,000", "-5,000")]
    public void Amounts_are_shortened(long amount, string always, string atMost)
    {
        Assert.Equal(always, FunctionUtil.MomeyConvert(amount));
        Assert.Equal(atMost, FunctionUtil.MomeyConvert2(amount));
    }

    /// <summary>
    /// The letters say which units may be used: with KM 2.5 billion is 2500M, and with M 999,999 is
    /// written out. 1,999 gives 1.9K, as digits are cut and not rounded.
    /// </summary>
    [Theory]
    [InlineData(1999, "KMB", "1.9K")]
    [InlineData(2000, "KMB", "2K")]
    [InlineData(12_999, "KMB", "12K")]
    [InlineData(12_500_000_000, "KMB", "12B")]
    [InlineData(2_500_000_000, "KM", "2500M")]
    [InlineData(2_500_000, "M", "2.5M")]
    [InlineData(999_999, "M", "999,999")]
    public void Whole_units_cut_the_rest_off(long amount, string units, string text) => Assert.Equal(text, FunctionUtil.ChangeKM(amount, units));

    [Theory]
    [InlineData("1.5M", 1_500_000)]
    [InlineData("20K", 20_000)]
    [InlineData("1,250", 1250)]
    [InlineData("soon", null)]
    public void Short_amounts_can_be_read(string text, int? amount) => Assert.Equal(amount, (int?)FunctionUtil.ReadAmount(text));

    [Fact]
    public void One_decimal_gives_none() =>
        Assert.Equal(("1M", "2M"), (FunctionUtil.MomeyConvert2(1_250_000, 1), FunctionUtil.MomeyConvert2(1_500_000, 1)));

    /// <summary>
    /// The value is divided by 100, except that 99 is left as it is.
    /// </summary>
    [Theory]
    [InlineData(250, "2.5")]
    [InlineData(300, "3")]
    [InlineData(12_345, "123.45")]
    [InlineData(99, "99")]
    public void Amounts_in_hundreds(float value, string text) => Assert.Equal(text, FunctionUtil.ConvertNumber(value));

    /// <summary>
    /// 90,061 seconds are 25 hours, 1 minute and 1 second; parts of a second are cut, so 59.9 gives
    /// 59.
    /// </summary>
    [Theory]
    [InlineData(59.9f, "00:00:59")]
    [InlineData(90_061, "25:01:01")]
    [InlineData(360_000, "100:00:00")]
    public void Times_count_all_hours(float seconds, string text) => Assert.Equal(text, FunctionUtil.FormatTime_Day_Or_HHMMSS(seconds));

    [Fact]
    public void Colours_of_amounts_tell_how_many_bets_they_are_worth()
    {
        using var rig = new GameRig();
        (NewSlotModel.Instance.totalBet, NewSlotModel.Instance.labelRateColorLimitMap) = (100, [10, 20]);

        // At a bet of 100, 1,500 is worth 15 bets and lies between the limits 10 and 20; a text
        // without an amount gets yellow. GetBetStr multiplies by the same bet: 10 × 100 = 1,000.
        Assert.Equal(Style.Label_Normal_Color_Purple, FunctionUtil.GetLabelColor("1,500", true));
        Assert.Equal(Style.Label_Normal_Color_Yellow, FunctionUtil.GetLabelColor("soon", true));
        Assert.Equal(Style.Label_Grand_Color_Red, FunctionUtil.GetLabelColor("Grand"));
        Assert.Equal("1K", FunctionUtil.GetBetStr(10, out long bet));
        Assert.Equal(1000, bet);
    }

    [Fact]
    public void Digits_stand_in_a_row_around_their_place()
    {
        using var rig = new GameRig();

        Node row = FunctionUtil.AddSpriteNumber2(1234, "Kit", "digit-", rig.World.Root, Vector3.One, charWidth: 100, numberFormat: "n0");

        // The format makes "1,234" of the number. These are five signs, the comma with a sprite of
        // its own, so the sign at index i stands at (i - 2) × 100.
        Assert.Equal("number1234", row.Name);
        Assert.Equal([-200, -100, 0, 100, 200], row.Children.Select(digit => digit.X));
        Assert.Equal("digit-,", row.Children[1].Get<Icon_Pre>()!.sp.SpriteName);
    }

    [Fact]
    public void An_effect_goes_by_itself()
    {
        using var rig = new GameRig();
        bool gone = false;
        Node effect = FunctionUtil.PlayEft(Assets.Template("Core/Spinner"), null, Vector3.Zero, Vector3.One, 0.5f,
            destroyCallBack: () => gone = true)!;

        // The two checks lie on either side of the 0.5 seconds that it lives: at 0.4 and at 0.6.
        rig.Player.Wait(0.4f);
        Assert.True(effect.Exists());
        rig.Player.Wait(0.2f);
        Assert.True(gone && !effect.Exists());
    }
}
