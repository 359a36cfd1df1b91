using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Nimbrook.Engine;

/// <summary>A value as bytes: one for its kind, then the value. Large texts are compressed, for a camp is saved every few seconds.</summary>
static class StoredValue
{
    const byte wholeNumber = 1, floatNumber = 2, text = 3, packedText = 4;
    const int worthPacking = 1000;   // bytes

    public static byte[] Encode(object value)
    {
        if (value is string words) return Encode(words);

        var bytes = new byte[5];
        bytes[0] = value is int ? wholeNumber : floatNumber;
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(1), value is int whole ? whole : BitConverter.SingleToInt32Bits((float)value));
        return bytes;
    }

    public static object Decode(byte[] bytes)
    {
        var value = bytes.AsSpan(1);
        return bytes[0] switch
        {
            wholeNumber => BinaryPrimitives.ReadInt32LittleEndian(value),
            floatNumber => BinaryPrimitives.ReadSingleLittleEndian(value),
            text => Encoding.UTF8.GetString(value),
            packedText => Unpack(value),
            _ => throw new InvalidDataException("unknown kind of value"),
        };
    }

    static byte[] Encode(string words)
    {
        var plain = new byte[1 + Encoding.UTF8.GetByteCount(words)];
        plain[0] = text;
        Encoding.UTF8.GetBytes(words, plain.AsSpan(1));
        if (plain.Length < worthPacking) return plain;

        var packed = new byte[5 + BrotliEncoder.GetMaxCompressedLength(plain.Length)];
        packed[0] = packedText;
        BinaryPrimitives.WriteInt32LittleEndian(packed.AsSpan(1), plain.Length - 1);
        return BrotliEncoder.TryCompress(plain.AsSpan(1), packed.AsSpan(5), out int length, quality: 1, window: 20) ? packed[..(5 + length)] : plain;
    }

    static string Unpack(ReadOnlySpan<byte> packed)
    {
        var plain = new byte[BinaryPrimitives.ReadInt32LittleEndian(packed)];
        if (!BrotliDecoder.TryDecompress(packed[4..], plain, out int length) || length != plain.Length) throw new InvalidDataException("a text does not unpack");
        return Encoding.UTF8.GetString(plain);
    }
}
