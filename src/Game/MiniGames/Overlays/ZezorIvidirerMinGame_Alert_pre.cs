/*
 * Plays a sound when the popup starts and keeps hold of it, so that closing can cut it off before
 * the click.
 */
namespace Game.MiniGames.Overlays;

/// <summary>The rules of the treasure boxes.</summary>
public class ZezorIvidirerMinGame_Alert_pre : AlertBase
{
    AudioSourceItem? m_sound;

    protected override void OnStart()
    {
        base.OnStart();
        m_sound = Audio.PlaySound("MiniGameTipsClip");
    }

    public override void OnClickClose()
    {
        m_sound?.Stop();
        Audio.PlaySound("button_click");
        Close(EM_AlertRetVal.Cancel);
    }
}
