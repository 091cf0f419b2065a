using Game.Framework.Reels;

namespace Game.PlayTypes;

/// <summary>Effects on the symbols of one spin.</summary>
public sealed class LandingEffects
{
    readonly List<Node> m_effects = [];

    /// <summary>Lays one on a symbol, beside which it stays when the symbol is hidden.</summary>
    public Node Add(Template effect, SlotIcon icon, float z, float scale = 1)
    {
        Node made = effect.Create(icon.Node.Parent);
        (made.Position, made.Scale) = (icon.Node.Position with { Z = z }, new(scale, scale, 1));
        m_effects.Add(made);
        return made;
    }

    /// <summary>All begin anew, in step with each other.</summary>
    public void Replay() => m_effects.ForEach(effect => effect.OrNull()?.Replay());

    public void Clear() => FunctionUtil.DestroyLsObjs(m_effects);
}
