using Engine;
using Raylib_cs;

namespace Desktop.Audio;

/// <summary>Plays a short sound, which is decoded once for all that play it.</summary>
sealed class EffectVoice(Clip clip, Sound alias) : Voice(clip, alias.Stream, loop: false)
{
    protected override bool IsSounding() => Raylib.IsSoundPlaying(alias);

    public override void Dispose()
    {
        base.Dispose();
        Raylib.UnloadSoundAlias(alias);
    }
}
