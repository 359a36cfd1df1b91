using System.Security.Cryptography;
using System.Text;

namespace Nimbrook;

/// <summary>Enciphers texts one by one, as Base64. Whoever makes it brings key and initialisation vector. What is blank becomes an empty text.</summary>
public sealed class Crypter
{
    readonly Aes _aes = Aes.Create();
    readonly byte[] vector;

    /// <param name="key">In hexadecimal digits.</param>
    public Crypter(string key, byte[] iv)
    {
        _aes.Key = fromHexString(key);
        vector = iv;
    }

    public static byte[] fromHexString(string? hexString) => string.IsNullOrWhiteSpace(hexString) ? [] : Convert.FromHexString(hexString);

    public string encrypt(string? value) =>
        string.IsNullOrWhiteSpace(value) ? "" : Convert.ToBase64String(_aes.EncryptCbc(Encoding.UTF8.GetBytes(value), vector, PaddingMode.ISO10126));

    public string decrypt(string? value) =>
        string.IsNullOrWhiteSpace(value) ? "" : Encoding.UTF8.GetString(_aes.DecryptCbc(Convert.FromBase64String(value), vector, PaddingMode.ISO10126));
}
