using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>Tells what a service outside (the store, Facebook, the ads) has signed from what anybody could have made up.</summary>
/// <param name="key">The one that the service signs with.</param>
public sealed class Signatures(byte[] key)
{
    public bool Fits(string text, string signature) => CryptographicOperations.FixedTimeEquals(
        Encoding.UTF8.GetBytes(Convert.ToHexStringLower(HMACSHA256.HashData(key, Encoding.UTF8.GetBytes(text)))), Encoding.UTF8.GetBytes(signature));

    /// <summary>A text without the signature behind it; null when that isn't the service's own for this use.</summary>
    public string? Open(string use, string signedText)
    {
        int end = signedText.LastIndexOf('.');
        return end > 0 && Fits($"{use}:{signedText[..end]}", signedText[(end + 1)..]) ? signedText[..end] : null;
    }
}
