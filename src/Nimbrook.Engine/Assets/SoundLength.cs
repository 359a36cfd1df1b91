using System.Buffers.Binary;

namespace Nimbrook.Engine;

/// <summary>How long a recording lasts, read without decoding it.</summary>
static class SoundLength
{
    public static float Of(string file)
    {
        if (file.EndsWith(".ogg", StringComparison.Ordinal)) return OfVorbis(file);

        using var stream = File.OpenRead(file);
        Span<byte> head = stackalloc byte[12], chunk = stackalloc byte[8], format = stackalloc byte[16];
        stream.ReadExactly(head);
        int bytesPerSecond = 0;
        while (stream.ReadAtLeast(chunk, 8, throwOnEndOfStream: false) == 8)
        {
            int length = BinaryPrimitives.ReadInt32LittleEndian(chunk[4..]);
            if (chunk[..4].SequenceEqual("data"u8)) return bytesPerSecond > 0 ? (float)length / bytesPerSecond : 0;

            long next = stream.Position + length + length % 2;
            if (chunk[..4].SequenceEqual("fmt "u8))
            {
                stream.ReadExactly(format);
                bytesPerSecond = BinaryPrimitives.ReadInt32LittleEndian(format[8..]);
            }
            stream.Position = next;
        }
        return 0;
    }

    /// <summary>Its first page says how many samples make a second, the last one how many there are. To read all between them takes as long as a picture.</summary>
    static float OfVorbis(string file)
    {
        const int RateAt = 40, CountAt = 6, LongestPage = 65307;
        using var source = File.OpenHandle(file);
        long length = RandomAccess.GetLength(source);
        if (length < RateAt + 4) return 0;

        byte[] bytes = new byte[Math.Min(length, LongestPage)];
        RandomAccess.Read(source, bytes.AsSpan(0, RateAt + 4), 0);
        int rate = BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(RateAt));
        RandomAccess.Read(source, bytes, length - bytes.Length);
        int last = bytes.AsSpan().LastIndexOf("OggS"u8);
        return last < 0 || rate < 1 ? 0 : (float)BinaryPrimitives.ReadInt64LittleEndian(bytes.AsSpan(last + CountAt)) / rate;
    }
}
