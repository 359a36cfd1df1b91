/*
 * Enciphers bytes as 32-bit words, with the length of the data in the last word. Mix changes each
 * word by its two neighbours, the ends being neighbours too, and Unmix takes the same steps
 * backwards. Decrypt then judges by the length word whether the result can be right. The words are
 * changed in place, but the caller's arrays are not.
 */
using System.Buffers.Binary;

namespace Brevin.Utils;

/// <summary>The cipher of the cached files. It mixes a whole file, so that one with a piece missing or changed is found out.</summary>
static class Xxtea
{
    const uint Delta = 0x9E3779B9;
    const int WordSize = sizeof(uint), KeyWords = 4;

    public static byte[] Encrypt(byte[] data, byte[] key)
    {
        // 5 bytes take 2 words and the length a third, so 12 bytes come out. Mixing needs a
        // neighbour, hence at least 2 words even for no data.
        var words = new uint[Math.Max(2, (data.Length + WordSize - 1) / WordSize + 1)];    // the last one holds the length
        byte[] result = new byte[words.Length * WordSize];
        data.CopyTo(result, 0);
        Read(result, words);
        words[^1] = (uint)data.Length;
        Mix(words, Words(key));
        return Bytes(words);
    }

    /// <summary>Null when this is not the whole of what was enciphered.</summary>
    public static byte[]? Decrypt(byte[] data, byte[] key)
    {
        if (data.Length < 2 * WordSize || data.Length % WordSize != 0) return null;

        var words = new uint[data.Length / WordSize];
        Read(data, words);
        Unmix(words, Words(key));
        uint length = words[^1], room = (uint)(words.Length - 1) * WordSize;
        // The length must end within the last data word: 5 bytes of 8 leave 3, fewer than a word.
        // Empty data leaves all 4 bytes of its one data word, which the case of 2 words lets pass.
        return length <= room && (room - length < WordSize || words.Length == 2) ? Bytes(words)[..(int)length] : null;
    }

    static void Mix(uint[] words, uint[] key)
    {
        uint sum = 0, before = words[^1];
        for (int rounds = Rounds(words); rounds > 0; rounds--)
        {
            sum += Delta;
            for (int i = 0; i < words.Length; i++) before = words[i] += Change(before, words[(i + 1) % words.Length], sum, key, i);
        }
    }

    static void Unmix(uint[] words, uint[] key)
    {
        uint after = words[0];
        // Starts at the sum with which Mix ended, wrapped to 32 bits, and is back at 0 after as
        // many rounds.
        for (uint sum = (uint)Rounds(words) * Delta; sum != 0; sum -= Delta)
            for (int i = words.Length - 1; i >= 0; i--) after = words[i] -= Change(words[(i + words.Length - 1) % words.Length], after, sum, key, i);
    }

    /// <summary>
    /// Short data gets more rounds: 2 words 32, 53 words or more 6.
    /// </summary>
    static int Rounds(uint[] words) => 6 + 52 / words.Length;

    static uint Change(uint before, uint after, uint sum, uint[] key, int i) =>
        ((before >> 5 ^ after << 2) + (after >> 3 ^ before << 4)) ^ ((sum ^ after) + (key[(i & 3) ^ (int)(sum >> 2 & 3)] ^ before));

    static uint[] Words(byte[] key)
    {
        var words = new uint[KeyWords];
        // Cuts or pads with zeros to 16 bytes, in a new array.
        Array.Resize(ref key, KeyWords * WordSize);
        Read(key, words);
        return words;
    }

    static void Read(byte[] bytes, uint[] words)
    {
        for (int i = 0; i < words.Length; i++) words[i] = BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(i * WordSize));
    }

    static byte[] Bytes(uint[] words)
    {
        byte[] bytes = new byte[words.Length * WordSize];
        for (int i = 0; i < words.Length; i++) BinaryPrimitives.WriteUInt32LittleEndian(bytes.AsSpan(i * WordSize), words[i]);
        return bytes;
    }
}
