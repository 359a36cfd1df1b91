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
        byte[] state = EncryptInitalize(key), result = new byte[data.Length];
        byte i = 0, j = 0;
        for (int at = 0; at < data.Length; at++)
        {
            j += state[++i];
            (state[i], state[j]) = (state[j], state[i]);
            result[at] = (byte)(data[at] ^ state[(byte)(state[i] + state[j])]);
        }
        return result;
    }

    static byte[] EncryptInitalize(byte[] key)
    {
        byte[] state = [.. Enumerable.Range(0, 256).Select(number => (byte)number)];
        byte j = 0;
        for (int i = 0; i < state.Length; i++)
        {
            j += (byte)(key[i % key.Length] + state[i]);
            (state[i], state[j]) = (state[j], state[i]);
        }
        return state;
    }
}
