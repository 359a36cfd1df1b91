using System.Buffers;
using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Nimbrook.Engine;

/// <summary>A value as bytes: one for its kind, then the value. Large texts are compressed, for a camp is saved every few seconds.</summary>
static class StoredValue
{
    const byte wholeNumber = 1, floatNumber = 2, text = 3, packedText = 4;
    const int worthPacking = 1000, longestPacked = 1 << 26;   // bytes; the largest camps have a hundredth of that
    const string spoilt = "?";                               // in place of a text that does not unpack: no record looks like that

    public static byte[] Encode(object value) => value switch
    {
        LateText late => late.Bytes!,
        string words => EncodeText(Encoding.UTF8.GetBytes(words)),
        int whole => EncodeNumber(wholeNumber, whole),
        _ => EncodeNumber(floatNumber, BitConverter.SingleToInt32Bits((float)value)),
    };

    public static byte[] EncodeText(ReadOnlySpan<byte> utf8)
    {
        if (utf8.Length is < worthPacking or > longestPacked) return [text, .. utf8];

        byte[] packed = ArrayPool<byte>.Shared.Rent(5 + BrotliEncoder.GetMaxCompressedLength(utf8.Length));
        try
        {
            packed[0] = packedText;
            BinaryPrimitives.WriteInt32LittleEndian(packed.AsSpan(1), utf8.Length);
            return BrotliEncoder.TryCompress(utf8, packed.AsSpan(5), out int length, quality: 1, window: 20) ? packed[..(5 + length)] : [text, .. utf8];
        }
        finally { ArrayPool<byte>.Shared.Return(packed); }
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

    /// <summary>For the memory: large texts stay packed until somebody reads them.</summary>
    public static object Keep(byte[] bytes) => bytes[0] == packedText ? new LateText(bytes) : Decode(bytes);

    static byte[] EncodeNumber(byte kind, int bits)
    {
        var bytes = new byte[5];
        bytes[0] = kind;
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(1), bits);
        return bytes;
    }

    static string Unpack(ReadOnlySpan<byte> packed)
    {
        int length = BinaryPrimitives.ReadInt32LittleEndian(packed);
        if (length is < 0 or > longestPacked) return spoilt;

        byte[] plain = ArrayPool<byte>.Shared.Rent(length);
        try
        {
            return BrotliDecoder.TryDecompress(packed[4..], plain.AsSpan(0, length), out int written) && written == length ? Encoding.UTF8.GetString(plain, 0, length) : spoilt;
        }
        finally { ArrayPool<byte>.Shared.Return(plain); }
    }
}
