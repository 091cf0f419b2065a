using Engine;
using Engine.Content;
using Game.Core;
using Tests.Rig;

namespace Tests.Core;

public class SoundTests
{
    static Clip Clip => Assets.Clip("openCurtain")!;

    [Fact]
    public void One_clip_has_one_player_and_ends_with_its_scene()
    {
        using var rig = new GameRig();
        GameSoundManager sounds = rig.Root.m_SoundMgr;

        AudioSourceItem first = sounds.F_PlayNewAudioClip(Clip, IsLoop: true)!;
        rig.Player.Wait(0.1f);
        Assert.Same(first, sounds.PlaySound("openCurtain", isLoop: true));
        Assert.True(sounds.F_IsPlayingSoundEff(Clip));

        rig.GoTo("Popups");
        Assert.False(sounds.F_IsPlayingSoundEff(Clip) || first.IsPlaying);
    }

    [Fact]
    public void Spin_loops_are_stopped_together()
    {
        using var rig = new GameRig();
        GameSoundManager sounds = rig.Root.m_SoundMgr;
        AudioSourceItem loop = sounds.PlaySound("spinbg1", isLoop: true)!;
        AudioSourceItem other = sounds.PlaySound("openCurtain", isLoop: true, needStopPreClip: false)!;

        sounds.CleanSounds();

        Assert.Equal((false, true), (loop.IsPlaying, other.IsPlaying));
    }

    [Fact]
    public void Nothing_plays_while_effects_are_off()
    {
        using var rig = new GameRig();
        rig.DB.m_SettingDB.V_Effect = 0;
        Assert.Null(rig.Root.m_SoundMgr.PlaySound("openCurtain"));
    }

    [Fact]
    public void Music_changes_in_the_next_frame()
    {
        using var rig = new GameRig();
        Assert.True(rig.Root.m_SoundMgr.F_PlayNewBGMusic(EM_BGMusic.gameBG));
        rig.World.Step();
        Assert.False(rig.Root.m_SoundMgr.F_PlayNewBGMusic(EM_BGMusic.gameBG));
    }
}
