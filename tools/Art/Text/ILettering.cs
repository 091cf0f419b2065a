namespace Art.Text;

/// <summary>Where the characters of a text style come from. Their baseline is y = 0, their pen starts at x = 0.</summary>
interface ILettering
{
    /// <summary>Height of capitals, and how far lines reach above and below the baseline.</summary>
    (double Capitals, double Ascent, double Descent) Heights { get; }

    /// <summary>Null when there is no such character.</summary>
    (Outline Outline, double Advance)? Find(char character);

    /// <summary>What to add to the advance of the first.</summary>
    double Kern(char first, char second);
}
