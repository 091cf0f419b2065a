using System.Numerics;
using Game.Framework.Engine;

namespace Game.PlayTypes;

/// <summary>A play type that lays things on the reels and takes them away again.</summary>
public abstract class ReelPlayType : PlayTypeBase
{
    /// <summary>Where the reels stand and how large they are, so that there is room for the feature.</summary>
    public Vector3 slotView_toPos = new(0, 30, -10), slotView_toScale = Vector3.One;

    /// <summary>Seconds for their way there.</summary>
    public float twDuration = 0.3f;

    /// <summary>The middle of a cell in the space of a layer.</summary>
    /// <param name="now">Where its symbol is now, not where it was when the reels started.</param>
    protected Vector3 Place(int slotIndex, Node layer, bool now = false) =>
        layer.ToLocal(slotView.GetGridPosByIndex_Global_Discard(slotIndex, !now));

    /// <summary>Puts something on a cell.</summary>
    protected Node? Put(Template? template, int slotIndex, Node layer, float z = 0, string name = "")
    {
        if (template?.Create(layer) is not { } made)
            return null;
        made.Name = name + slotIndex;
        made.Position = Place(slotIndex, layer) with { Z = z };
        return made;
    }

    /// <summary>Plays one of the machine's sounds beside those that play already.</summary>
    protected static AudioSourceItem? Sound(string clip) => NewSlotCtrl.PlaySound(clip, needStopPreClip: false);

    protected void SoundAfter(float seconds, string clip) => After(seconds, () => Sound(clip));

    protected static void Clear(List<Node> made) => FunctionUtil.DestroyLsObjs(made);
}
