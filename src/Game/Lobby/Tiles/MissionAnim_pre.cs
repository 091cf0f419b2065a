namespace Game.Lobby.Tiles;

/// <summary>A decoration of a tile that plays its frames and is gone again.</summary>
[Unused("for another layout of the lobby")]
public class MissionAnim_pre : ViewBase
{
    /// <summary>Knows where the frames lie in a picture.</summary>
    public Atlas AnimAtlas = null!;

    public Sprite AnimSprite = null!;

    /// <summary>Frames in a pass, frames a second, and passes.</summary>
    public int m_PlayMaxPic = 18, m_playSpeed = 10, m_AllMaxPic = 1;

    public int m_countMax;
    public bool m_IsStartPlay;

    readonly AnimHandle m_AddAnim = new();

    public void F_InitAtlasFromStream(string name) => Init(name, Files.F_LoadImgFromStreamFile);

    public void F_InitAtlasFromRes(string name) => Init(name, path => Assets.Texture(path));

    void Init(string name, Func<string, Texture?> load)
    {
        Atlas? frames = Atlases.F_IsResInResDic(name) ?? Atlases.F_ChangeAnimFromTexture2d(load(name), name, AnimAtlas, "line");
        AnimSprite.Atlas = frames;
        AnimSprite.SpriteName = "01";
        AnimSprite.MakePixelPerfect();
        m_AddAnim.F_AddAnimAtlas(frames);
        m_AddAnim.F_SetPlayAnimObj(AnimSprite);
        m_AddAnim.AnimPlaySpeed = m_playSpeed;
    }

    public void F_StartPlay()
    {
        if (m_IsStartPlay)
            return;
        m_AddAnim.F_StartPlayAnim(true, true, Node, nameof(PlayingCallBack));
        AnimSprite.Enabled = m_IsStartPlay = true;
    }

    protected override void OnFrame()
    {
        if (m_IsStartPlay)
            m_AddAnim.F_Update();
    }

    public void PlayingCallBack()
    {
        if (m_AddAnim.AnimPlayIndex < m_PlayMaxPic)
            return;
        m_AddAnim.AnimPlayIndex = 0;
        if (++m_countMax >= m_AllMaxPic)
            StopPlay();
    }

    public void StopPlay()
    {
        m_countMax = 0;
        m_IsStartPlay = AnimSprite.Enabled = false;
        m_AddAnim.F_StopPlayAnim();
    }
}
