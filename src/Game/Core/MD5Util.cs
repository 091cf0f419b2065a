using System.Security.Cryptography;
using System.Text;

namespace Game.Core;

/// <summary>Digests as hexadecimal text: upper-case of texts, lower-case of files.</summary>
public static class MD5Util
{
    /// <summary>The middle half of the digest.</summary>
    public static string MD5Encrypt16(string str) => MD5Encrypt32(str)[8..24];

    public static string MD5Encrypt32(string str) => Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(str)));

    public static string CalculateMD5Hash(string input) => MD5Encrypt32(input);

    public static string MD5Encrypt64(string str) => MD5Encrypt32(str);

    /// <exception cref="IOException">The file can't be read.</exception>
    public static string MD5File(string file)
    {
        try
        {
            using FileStream stream = File.OpenRead(file);
            return Convert.ToHexStringLower(MD5.HashData(stream));
        }
        catch (Exception error)
        {
            throw new IOException("md5file() fail, error:" + error.Message, error);
        }
    }
}
