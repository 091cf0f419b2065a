using System.Xml;

namespace Art;

/// <summary>A source file that can't be drawn. The message is for its author and starts with file and line.</summary>
public sealed class ArtFault(string file, int line, string what) : Exception(line > 0 ? $"{file}({line}): error: {what}" : $"{file}: error: {what}")
{
    public ArtFault(string file, XmlException fault) : this(file, fault.LineNumber, fault.Message)
    {
    }

    /// <summary>What has gone wrong while something of a file was drawn. What doesn't explain itself says where in the studio that was.</summary>
    internal static ArtFault Of(Exception error, string file, int line = 0) => error as ArtFault ?? new(file, line,
        error is UnknownName or NoColour ? error.Message : $"{error.GetType().Name}: {error.Message} {Place(error)}");

    static string? Place(Exception error) => error.StackTrace?.Split('\n').FirstOrDefault(call => call.Contains(".cs:"))?.Trim();
}
