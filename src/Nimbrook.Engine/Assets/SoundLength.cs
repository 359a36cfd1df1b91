using System.Buffers.Binary;

namespace Nimbrook.Engine;

/// <summary>How long a recording lasts, read without decoding it.</summary>
static class SoundLength
{
    public static float Of(string file)
    {
        if (file.EndsWith(".ogg", StringComparison.Ordinal))
        {
            using var reader = new NVorbis.VorbisReader(file);
            return (float)reader.TotalTime.TotalSeconds;
        }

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
}
