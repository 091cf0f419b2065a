using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels.Results;
using Tests.Rig;

namespace Tests.Framework;

/// <summary>What the server tells the play types of a machine.</summary>
public class PlayDataTests : IDisposable
{
    readonly GameRig m_rig = new();

    public PlayDataTests()
    {
        NewSlotModel.Instance.curSlotPanleCfg = "3_3_3_3_3";
        NewSlotModel.Instance.UpdateColIndexMap();
    }

    /// <summary>One of them at least is understood by every record.</summary>
    static readonly string[] s_samples = ["", "1", "1-1", "1,2,3", "1,2,3,4", "1_1_1"];

    public void Dispose() => m_rig.Dispose();

    static T Read<T>(string data) where T : PlayTypeParseBase =>
        Assert.IsType<T>(PlayTypeParseBase.ParseData(int.Parse(typeof(T).Name["PlayType".Length..^"Parse".Length]), data));

    [Fact]
    public void Every_record_knows_its_number()
    {
        IEnumerable<Type> kinds = typeof(PlayTypeParseBase).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(PlayTypeParseBase)) && !type.IsAbstract);
        Assert.All(kinds, kind =>
        {
            int number = int.Parse(kind.Name["PlayType".Length..^"Parse".Length]);
            PlayTypeParseBase? record = s_samples.Select(data => TryRead(number, data)).FirstOrDefault(r => r != null);
            Assert.Equal((kind, (PlayType)number), (record?.GetType(), record?.playType));
        });
        Assert.Null(PlayTypeParseBase.ParseData(999, "x"));

        static PlayTypeParseBase? TryRead(int number, string data)
        {
            try
            {
                return PlayTypeParseBase.ParseData(number, data);
            }
            catch (FormatException)
            {
                return null;
            }
        }
    }

    [Theory]
    [InlineData(140, "100,200,300__")] // an empty number
    [InlineData(147, "")]
    [InlineData(155, "")]
    [InlineData(159, "____2x2~15~1")] // a block beyond the reels
    [InlineData(159, "____2x2~6~1~3~x")]
    [InlineData(176, "3_a,b,c")] // a section is missing
    [InlineData(180, "___12~0~5,12~0~6")] // a cell with two prizes
    [InlineData(198, "1,2,3,4_a_1_b_5")]
    [InlineData(214, "15-3")] // no such cell
    public void Half_a_record_is_none(int type, string data) =>
        Assert.ThrowsAny<Exception>(() => PlayTypeParseBase.ParseData(type, data));

    [Theory]
    [InlineData(140, "100,200,300_5~2,,7~3_1_3", 1, 3)]
    [InlineData(153, "", -1, 3)]
    [InlineData(157, "__3-10", 7, 10)] // counts those used
    [InlineData(159, "__3-10", 3, 10)] // counts those left
    [InlineData(179, "_1_2,4", 1, 1)]
    [InlineData(180, "", -1, 3)]
    [InlineData(182, "_2", 2, 2)]
    [InlineData(202, "___3", 3, 3)]
    [InlineData(211, "_1", 1, 1)]
    public void Respins_are_counted(int type, string data, int left, int total) =>
        Assert.Equal((left, total), PlayTypeParseBase.ParseData(type, data)!.Respins);

    [Theory]
    [InlineData(140, "1,2,3__0_0___50", true)]
    [InlineData(156, "__4_5000", true)]
    [InlineData(172, "-2_50000", true)]
    [InlineData(172, "4", false)]
    [InlineData(174, "_8~3_2-1000", false)] // the scatter names no jackpot
    [InlineData(174, "_8~3~-2_2-1000", true)]
    [InlineData(180, "____1-9", false)]
    [InlineData(180, "____1-9-", false)]
    [InlineData(202, "_____1-9-500", true)]
    [InlineData(192, "___-5~900", true)]
    [InlineData(213, "________0", false)]
    public void A_jackpot_is_noticed(int type, string data, bool won) =>
        Assert.Equal(won, PlayTypeParseBase.ParseData(type, data)!.WonJackpot);

    [Fact]
    public void Locked_prizes_are_written_on_their_symbols()
    {
        var respin = Read<PlayType180Parse>("___12~0~5000,13~1~-4~2");
        Assert.Equal(("5000", -1, "5K"), (respin.GetLockRewordValue(12), respin.GetLbColorIndex(12), respin.GetIconLableStr(12)));
        Assert.Equal(("-4", 2, "Grand"), (respin.GetLockRewordValue(13), respin.GetLbColorIndex(13), respin.GetIconLableStr(13)));
        Assert.Null(respin.GetIconLableStr(1));

        var normal = Read<PlayType180Parse>("___12~0~5000____3~0~700");
        Assert.Equal((0, 700), (normal.GetIconLableValue(12), normal.GetIconLableValue(3)));

        var kings = Read<PlayType202Parse>("_12___12~0~5000,13~0~600__4~0~-1");
        Assert.Equal((0, 600, "-1", -1),
            (kings.GetIconLableValue(12), kings.GetIconLableValue(13), kings.GetQueenLockRewordValue(4), kings.GetQueenLbColorIndex(4)));
    }

    [Fact]
    public void Wheels_are_handed_out_one_after_another()
    {
        var wheels = Read<PlayType192Parse>("_10,20,3~0|2~-1,50_2|0");
        Assert.Equal(3, wheels.ReadWheelData(out bool upgrade, out int stop, out int jackpot, out bool jackpotWheel)!.Length);
        Assert.Equal((false, 2, 0, false), (upgrade, stop, jackpot, jackpotWheel));
        Assert.Equal(2, wheels.ReadWheelData(out upgrade, out stop, out jackpot, out jackpotWheel)!.Length);
        Assert.Equal((true, 0, -1, false), (upgrade, stop, jackpot, jackpotWheel));
        Assert.Null(wheels.ReadWheelData(out _, out _, out _, out _));
        Assert.False(Read<PlayType192Parse>("1,2,3,4,5").NeedPlayWheel);
    }

    [Fact]
    public void Lists_keep_their_own_forms()
    {
        var roses = Read<PlayType140Parse>("100,200,300_5~2,,7~3_1_3_5~0~9");
        Assert.Equal((2, -100, 9, true), (roses.GetRosePreBet(5), roses.GetRosePreBet(6), roses.GetRoseEndBet(5), roses.IsRespin));

        var flights = Read<PlayType157Parse>("___5~100~12,6~200~13");
        Assert.Equal([new(12, 5), new(13, 6)], flights.flyFromTo!);
        Assert.Equal("6~200~13", flights.GetPreLockReword(6));

        Assert.Equal([new(7, 3), new(9, 2)], Read<PlayType181Parse>("7-1-3,,9-0-2").slotIndexAnimMap);
        Assert.Equal([1, 2, 3], Assert.Single(Read<PlayType183Parse>("2|1,2,3-3|-4").ratePosMap).Value);
        Assert.Equal([0, 1], Read<PlayType211Parse>("______0,1,5").colWildMap![0]);
        Assert.Equal(3, Read<PlayType214Parse>("7-3").gridTimeDic["2_1"]);
        Assert.Equal([new(3, 500)], Read<PlayType215Parse>("____3~500,x~1,3~700").rewordMap!);

        var fish = Read<PlayType203Parse>("1.5_1,2,3,4_7-3,4_5-2|x,,6-3_p1_p2");
        Assert.Equal((1.5f, 7, "x", " ", "p1_p2"),
            (fish.betValue, fish.collectCount, fish.fallDownSlotIndexsDic[5], fish.fallDownSlotIndexsDic[6], fish.miniGameData));

        var bingo = Read<PlayType177Parse>("__4~100,5~1~250,6____1,2,3_1___500");
        Assert.Equal([[4, 100], [5, 1, 250]], bingo.bonusInfos!);
        Assert.Equal((2, 1), (bingo.GetRewordType(), bingo.rewordColunmInfo!.rewordIndex));

        var chilies = Read<PlayType175Parse>("1,2,3,4_100_10~5~0~200_10");
        Assert.Equal(("5~0~200", "5", "10"), (chilies.ChiliDir["10"], chilies.ChangeWildPos[0], chilies.BonusChiliIndex[0]));

        Assert.Equal(["c", "d"], Read<PlayType198Parse>("1,2,3,4_a,b_2_c~d").WildPos);
        Assert.Equal("1,2|3,1|2|40", Read<PlayType152Parse>("1_1_1_1,2_3,1_2_40").ToRecordData());
    }

    [Fact]
    public void A_column_without_a_bonus_of_its_own_pays_in_bets()
    {
        NewSlotModel.Instance.totalBet = 300;
        var saved = new PlayType213Parse();
        saved.ParsePLData("1,2,3___1,2___4", 0);
        Assert.Equal(["300", "600"], saved.colBounsLs!);
        Assert.Equal([4], saved.markPosLs!);
    }
}
