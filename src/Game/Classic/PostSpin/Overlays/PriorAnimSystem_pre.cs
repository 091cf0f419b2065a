using Game.Features;

namespace Game.Classic.PostSpin.Overlays;

/// <summary>Brings symbols to life while their own sound plays, before anything else that the spin has brought.</summary>
public class PriorAnimSystem_pre : ReelPiece, EventHandler
{
    public Template IconAnimObj = null!;

    /// <summary>How the frames lie in the machine's pictures.</summary>
    public Atlas? iconAtlas;

    readonly List<Node> AnimList = [];
    List<int> posList = [];

    protected override void OnStart() => RegisterEventHandle(EM_GAMEEVENT.PlayPrior, this);

    /// <param name="Parameter1">The symbol and its cells, joined by "_".</param>
    /// <param name="Parameter2">Seconds.</param>
    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        posList = new Fields(Parameter1 ?? "", '_', "prior symbols").Split(1).Ints();
        posList.ForEach(Place);
        float seconds = float.Parse(Parameter2 ?? "0");
        Invoke(nameof(HideIcon), 0.1f);
        Invoke(nameof(StopAnim), seconds - 0.5f);
        Invoke(nameof(delAllAnimList), seconds + 0.5f);
    }

    /// <summary>Bars may have made the reels smaller, so the copy takes their place and size.</summary>
    void Place(int cell)
    {
        Node reels = World.FindTag("SlotsAndReward") ?? Node;
        Node copy = Put(IconAnimObj, "Prior_" + cell, Node.ToLocal(reels.ToWorld(PlaceOf(cell))) with { Z = 0 });
        copy.Scale = reels.Scale;
        AnimList.Add(copy);
        int symbol = Slots.F_GetIconIntByIndex(cell);
        Sprite sprite = copy.Get<Sprite>()!;
        Atlas? frames = MachineFrames.InitWildAnimRes(MachineFrames.NameOf(symbol), iconAtlas, optional: true);
        (sprite.Atlas, sprite.SpriteName) = frames is null ? (sprite.Atlas, $"{symbol}") : (frames, "01");
        sprite.MakePixelPerfect();
        copy.Get<FrameAnimation>()!.Enabled = frames != null;
        copy.Get<TweenAlpha>()!.Enabled = frames is null;
    }

    public void HideIcon() => posList.ForEach(cell => Send(EM_GAMEEVENT.StartPlayIconAnim, $"{cell}"));

    public void StopAnim()
    {
        Send(EM_GAMEEVENT.EndPlayIconAnim);
        AnimList.ForEach(copy => copy.Get<FrameAnimation>()!.Loop = false);
    }

    public void delAllAnimList()
    {
        AnimList.ForEach(copy => copy.Destroy());
        AnimList.Clear();
    }
}
