using System.Security.Cryptography;
using System.Text;

namespace Art;

/// <summary>One unit of drawing: an atlas, a texture or a text style.</summary>
public abstract class Job
{
    /// <summary>Raise it when the same description is to be drawn, packed or written differently.</summary>
    const int Revision = 4;

    string? m_key;

    /// <summary>Names the job within its package, like <c>atlas/Kit</c>.</summary>
    public abstract string Id { get; }

    /// <summary>Changes whenever the result would: keep the entries of a job whose key is known.</summary>
    public string Key => m_key ??= Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{Revision}\n{Id}\n{Description}")));

    /// <summary>What its author has to mend when drawing fails at no known place.</summary>
    internal string? File { get; set; }

    /// <summary>Everything that decides what the job draws.</summary>
    protected internal abstract string Description { get; }

    /// <summary>Draws. May take seconds.</summary>
    /// <exception cref="ArtFault">Something can't be drawn; the message names its file.</exception>
    public IReadOnlyList<Entry> Draw()
    {
        try
        {
            return Make();
        }
        catch (Exception error)
        {
            IReadOnlyList<Exception> all = (error as AggregateException)?.Flatten().InnerExceptions ?? [error];
            throw ArtFault.Of(all.OfType<ArtFault>().FirstOrDefault() ?? all[0], File ?? Id);
        }
    }

    protected abstract IReadOnlyList<Entry> Make();
}
