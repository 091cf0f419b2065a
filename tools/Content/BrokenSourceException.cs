namespace Content;

/// <summary>Something that a person has to mend in a source file, said in the form that terminals, editors and builds turn into a link.</summary>
public sealed class BrokenSourceException(string report) : Exception(report.ReplaceLineEndings(" "))
{
    public BrokenSourceException(string file, int line, string what) : this($"{file}{(line > 0 ? $"({line})" : "")}: error: {what}")
    {
    }
}
