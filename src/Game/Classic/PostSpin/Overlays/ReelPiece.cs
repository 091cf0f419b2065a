using System.Numerics;
using Game.Features;

namespace Game.Classic.PostSpin.Overlays;

/// <summary>Anything that lies over the reels of a classic machine. Sounds and pictures are the machine's own, or else the built-in ones.</summary>
public abstract class ReelPiece : ViewBase
{
    protected const int Wild = (int)EM_SoltsIconInfo.icon_wild;

    /// <summary>Two machines have a setting of their own for the size of their wilds' frames.</summary>
    protected static string ArtSet => Machine.name is "VarudodavoParty" or "VarudodavoParty2" ? Slots.V_ChangeWildConfig.VarudodavoSpc : Slots.V_New256;

    protected static Vector3 PlaceOf(int cell) => DB.m_RewardConfig.F_GetPosByIconIndex(cell);

    protected static AudioSourceItem? Play(string sound, bool loop = false) => MachineArt.Play(sound, loop);

    /// <summary>Shows one of several effects; a number outside the list shows none.</summary>
    protected static Node? Show(List<Node> effects, int index)
    {
        Node? effect = effects.ElementAtOrDefault(index);
        effect?.SetActive(true);
        return effect;
    }

    /// <summary>Shows a symbol that covers three reels: the machine's large picture of it, or else the one of the reels.</summary>
    protected static void ShowBigSymbol(Sprite sprite, string symbol)
    {
        if (!MachineArt.Show(sprite, symbol))
            sprite.SpriteName = symbol;
        sprite.Size = new(552);
    }

    protected Node Put(Template template, string name, Vector3 place)
    {
        Node piece = template.Create(Node);
        (piece.Name, piece.Position) = (name, place);
        return piece;
    }

    protected override void OnDestroy() => UnregisterObjEvent(this as EventHandler);
}
