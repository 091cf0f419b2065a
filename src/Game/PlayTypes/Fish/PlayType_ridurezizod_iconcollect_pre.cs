using Game.Framework.Engine.PlayData;

namespace Game.PlayTypes.Fish;

/// <inheritdoc/>
public class PlayType_ridurezizod_iconcollect_pre : FishCollect
{
    protected override PlayTypeFishParse? FindRecord() => Result?.Play<PlayType147Parse>();

    protected override (float interval, float rest) FallTimes => (1.3f, 0.5f);

    protected override string? Land(int cell) => WildOf(Result?.wildMul81?.bet ?? 1).ToString();
}
