using Game.Features;

namespace Game.Classic.Reels;

/// <summary>The copy of a reel, which slides over to its neighbour and gives it its own symbol.</summary>
public class Slots_Clone : Listening
{
    public TweenPosition ClonePosition = null!;
    public TweenScale CloneScale = null!;

    /// <summary>How the frames of symbol 8 and of the others lie, for both sizes of pictures.</summary>
    public Atlas? CloneAtlas8, CloneAtlas8_256, CloneAtlas9, CloneAtlas9_256;

    /// <summary>The sprites of the symbols that are seen on the way.</summary>
    public List<Sprite> CloneImgs = [];

    readonly List<AnimHandle> m_anims = [];

    /// <summary>The reel that gets the symbol.</summary>
    int m_changeID;
    int m_changeValue;
    Clip? m_Audio;
    bool m_PlayAnim;

    protected override void OnCreate()
    {
        Hear(EM_GAMEEVENT.EndClone);
        m_Audio = Files.F_GetAudioClipInResPack(Machine.name, Slots.V_Clone);
    }

    /// <param name="moveX">How far to the side.</param>
    /// <param name="changeID">The reel that gets the symbol.</param>
    public void F_Init(float moveX, string iconID, int changeID)
    {
        Node moving = ClonePosition.Node;
        (ClonePosition.From, ClonePosition.To) = (new(moving.X, moving.Y, -50), new(moveX, moving.Y, -50));
        (m_changeID, m_changeValue) = (changeID, int.Parse(iconID));
        F_InitAnim();
        for (int cell = 0; cell < 3; cell++)
            Slots.F_SetIconIntByIndex(m_changeID * 3 + cell, m_changeValue);
        Send(EM_GAMEEVENT.StartClone);
    }

    void F_InitAnim()
    {
        bool large = Slots.V_New256 != "";
        Atlas? frames = m_changeValue switch
        {
            8 => MachineFrames.InitWildAnimRes("icon_8_Anim", large ? CloneAtlas8_256 : CloneAtlas8),
            9 => MachineFrames.InitWildAnimRes("icon_9_Anim", large ? CloneAtlas9_256 : CloneAtlas9),
            _ => null,
        };
        foreach (Sprite image in CloneImgs)
        {
            var animator = new AnimHandle { AnimPlaySpeed = 15 };
            animator.Load(image, frames);
            m_anims.Add(animator);
        }
    }

    protected override void OnStart()
    {
        if (m_Audio != null)
            Audio.F_PlayNewAudioClip(m_Audio);
        ClonePosition.Enabled = CloneScale.Enabled = m_PlayAnim = true;
        CloneImgs.ForEach(image => image.Enabled = true);
        m_anims.ForEach(animator => animator.F_StartPlayAnim(true, true));
    }

    protected override void OnFrame()
    {
        if (m_PlayAnim)
            m_anims.ForEach(static animator => animator.F_Update());
    }

    /// <summary>The copy has arrived.</summary>
    public void OnCloneEnd()
    {
        Log.Info("ChangeIconAndEnd");
        Send(EM_GAMEEVENT.IconStopChangeClone, m_changeValue.ToString());
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => Node.Destroy();
}
