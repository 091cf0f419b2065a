namespace Game.Core.Effects;

/// <summary>Loops the first pictures of an atlas on a sprite.</summary>
[Unused("for templates; none needs it now")]
public class Anim_300x300_pre : ViewBase
{
    /// <summary>The last picture, counted from 0.</summary>
    public int m_PlayMaxPic = 14;

    /// <summary>Pictures a second.</summary>
    public float m_playSpeed = 10;

    public Sprite AnimSprite = null!;
    public Atlas AddGoldAtlas = null!;

    bool m_IsStartPlay;
    int m_picture;
    float m_time;

    protected override void OnStart() => AnimSprite.Atlas = AddGoldAtlas;

    public void F_StartPlay()
    {
        if (m_IsStartPlay)
            return;
        m_IsStartPlay = true;
        AnimSprite.Enabled = true;
        m_time = 0;
        Show(0);
    }

    public void StopPlay()
    {
        m_IsStartPlay = false;
        AnimSprite.Enabled = false;
    }

    protected override void OnFrame()
    {
        if (!m_IsStartPlay || (m_time += World.Delta) < 1 / m_playSpeed)
            return;
        m_time -= 1 / m_playSpeed;
        Show(m_picture < m_PlayMaxPic ? m_picture + 1 : 1);     // the first one only leads in
    }

    void Show(int picture)
    {
        m_picture = picture;
        if (picture < AddGoldAtlas.Sprites.Count)
            AnimSprite.SpriteName = AddGoldAtlas.Sprites[picture].Name;
    }
}
