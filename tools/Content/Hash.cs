using System.Security.Cryptography;
using System.Text;

namespace Content;

public static class Hash
{
    public static string Of(params IEnumerable<string> parts) => Of(Encoding.UTF8.GetBytes(string.Join('\n', parts)));

    public static string Of(byte[] bytes) => Convert.ToHexStringLower(SHA256.HashData(bytes))[..32];

    public static string OfFile(string file) => Of(File.ReadAllBytes(file));

    /// <summary>Changes with the code of the assembly that holds this type.</summary>
    public static string OfCode(Type type) => type.Module.ModuleVersionId.ToString("N");
}
