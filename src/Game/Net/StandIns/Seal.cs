using System.Security.Cryptography;
using System.Text;

namespace Game.Net.StandIns;

/// <summary>Signs what a stand-in vouches for, as its real service would. The game server checks it with the same key.</summary>
public static class Seal
{
    public static byte[] Key { get; set; } = [];

    public static string Of(string text) => Convert.ToHexStringLower(HMACSHA256.HashData(Key, Encoding.UTF8.GetBytes(text)));

    /// <summary>The text with its signature behind it.</summary>
    /// <param name="use">It counts for nothing else.</param>
    public static string Put(string use, string text) => $"{text}.{Of($"{use}:{text}")}";
}
