namespace Game.Framework.Engine.Adapters;

/// <summary>Stretches the lobby's background on screens that are higher than 16:9.</summary>
public class ScenceAdapter_H : ScreenAdapter
{
    const float Wide = 16 / 9f, Square = 4 / 3f;

    public Node hightLimitBg = null!;

    protected override void Adapt() =>
        hightLimitBg.Scale = new(1, 1 + 0.4f * MathF.Max(0, Wide - FunctionUtil.Screen_W_H_Ratio()) / (Wide - Square), 1);
}
