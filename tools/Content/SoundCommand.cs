using Sound;
using Sound.Check;
using Sound.Files;
using Sound.Mix;
using Sound.Score;

namespace Content;

/// <summary>Plays one score into WAV files and says what can be said of them without ears.</summary>
static class SoundCommand
{
    public static int Run(string score, string output, bool pictures)
    {
        try
        {
            Directory.CreateDirectory(output);
            foreach (Take take in Take.Read(score))
            {
                Recording sound = take.Play();
                string file = Path.Combine(output, take.Name);
                WaveFile.Write(file + ".wav", sound);
                if (pictures)
                    Spectrogram.Draw(sound, file + ".png");
                Console.WriteLine($"{take.Name,-24}{Report.Of(sound)}");
                foreach (string remark in Faults.Of(sound, take.Piece.Loudness).Select(fault => $"  {fault}").Concat(Critic.Of(take.Piece)))
                    Console.WriteLine(remark);
            }
            return 0;
        }
        catch (ScoreException error)
        {
            Console.Error.WriteLine(new BrokenSourceException(score, error.Line, error.Message).Message);
            return 1;
        }
    }
}
