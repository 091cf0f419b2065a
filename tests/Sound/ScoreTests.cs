using Sound;
using Sound.Check;
using Sound.Mix;
using Sound.Score;

namespace Tests.Sound;

public sealed class ScoreTests : IDisposable
{
    readonly string m_file = Path.GetTempFileName();

    public void Dispose() => File.Delete(m_file);

    [Fact]
    public void Names_and_series_give_a_sound_each()
    {
        var takes = Read("""
            key Eb pentatonic
            sound Stop
            series 0 2
            length 0.5
            step 0.1
            marimba 1 3
            sound Fly Land like Stop
            series 1 -1
            length 0.25
            """).SelectMany(piece => piece.Takes).ToArray();

        Assert.Equal(["Stop", "Stop2", "Fly", "Land"], takes.Select(take => take.Name));
        Assert.Equal([0.5, 0.5, 0.25, 0.25], takes.Select(take => take.Piece.Seconds));
        Assert.Equal([[63, 67], [67, 72], [65, 70], [60, 65]],
            takes.Select(take => Performer.Notes(take.Piece, take.Piece.Parts["marimba"]).Select(note => (int)Math.Round(note.Pitch)).ToArray()));
    }

    [Fact]
    public void Sounds_are_as_long_as_written_and_without_fault()
    {
        File.WriteAllText(m_file, """
            music Round
            tempo 150
            chords C | G
            bass   1 _ 5 _
            hat    xoxo
            sound Hit
            length 0.333
            loudness -18
            step 0.1
            taiko  X . X
            """);

        var takes = Take.Read(m_file).Select(take => (take.Piece, Sound: take.Play())).ToArray();

        Assert.Equal([3.2, 0.333], takes.Select(take => Math.Round(take.Sound.Seconds, 4)));
        Assert.None(takes.SelectMany(take => Faults.Of(take.Sound, take.Piece.Loudness)));
    }

    [Fact]
    public void A_loop_that_breaks_off_and_a_sound_that_clips_are_faults()
    {
        Recording sound = Play("music Round\ntempo 150\nchords C\npad chords\n");
        sound.Left.AsSpan(0, sound.Length / 2).Fill(0.5f);
        Assert.Contains(Faults.Of(sound, -16), fault => fault.Contains("its end meets its start"));

        sound = Play("sound Hit\nlength 0.5\nstep 0.1\ntaiko X\n");
        sound.Scale(20);
        Assert.Contains("clips", Faults.Of(sound, -16));
    }

    Recording Play(string score)
    {
        File.WriteAllText(m_file, score);
        return Assert.Single(Take.Read(m_file)).Play();
    }

    List<Piece> Read(string score)
    {
        File.WriteAllText(m_file, score);
        return ScoreReader.Read(m_file);
    }
}
