/*
 * Enciphers and deciphers with RC4, a stream cipher that XORs data with bytes derived from the
 * key, so a second pass with the same key restores the data. The string methods take text and key
 * as UTF-16 bytes and carry the result as Base64; the array methods return a new array. All of
 * them end in Cipher, which ExcelTextDatabase also calls directly on its own buffer.
 */
using System.Text;

namespace Nimbrook;

/// <summary>The cipher of the data sheets. Enciphering and deciphering are the same.</summary>
static class UEncryptionUtil
{
    /// <summary>A setting that packing and game share.</summary>
    public static string passworld_key = "";

    public static string Encrypt(string text) => Convert.ToBase64String(Encrypt(Encoding.Unicode.GetBytes(passworld_key), Encoding.Unicode.GetBytes(text)));
    public static string Decrypt(string text) => Encoding.Unicode.GetString(Decrypt(Encoding.Unicode.GetBytes(passworld_key), Convert.FromBase64String(text)));

    public static byte[] Encrypt(byte[] key, byte[] data) => EncryptOutput(key, data);
    public static byte[] Decrypt(byte[] key, byte[] data) => EncryptOutput(key, data);

    static byte[] EncryptOutput(byte[] key, byte[] data)
    {
        byte[] result = [.. data];
        Cipher(key, result);
        return result;
    }

    /// <summary>In its place.</summary>
    public static void Cipher(byte[] key, Span<byte> data)
    {
        // The state is built anew from the key at each call, so data enciphered in one call must
        // be deciphered in one call too, not in pieces.
        byte[] state = EncryptInitalize(key);
        byte i = 0, j = 0;
        foreach (ref byte one in data)
        {
            // Both indexes are bytes and wrap from 255 to 0, which keeps them inside the 256
            // entries.
            byte first = state[++i], second = state[j += first];
            (state[i], state[j]) = (second, first);
            one ^= state[(byte)(first + second)];
        }
    }

    static byte[] EncryptInitalize(byte[] key)
    {
        byte[] state = [.. Enumerable.Range(0, 256).Select(number => (byte)number)];
        byte j = 0;
        for (int i = 0; i < state.Length; i++)
        {
            // The key repeats when it is shorter than the state. It needs at least one byte, since
            // its length is the divisor.
            j += (byte)(key[i % key.Length] + state[i]);
            (state[i], state[j]) = (state[j], state[i]);
        }
        return state;
    }
}
