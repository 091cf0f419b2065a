namespace Game.Framework.Engine.Adapters;

/// <summary>Stretches the lobby's background on screens that are higher than 16:9.</summary>
public class ScenceAdapter_H : Component
{
    const float Wide = 16 / 9f, Square = 4 / 3f;

    public Node hightLimitBg = null!;

    protected override void OnStart()
    {
        float ratio = FunctionUtil.Screen_W_H_Ratio();
        if (ratio < 1.777f)
            hightLimitBg.Scale = new(1, 1 + 0.4f * (Wide - ratio) / (Wide - Square), 1);
    }
}
