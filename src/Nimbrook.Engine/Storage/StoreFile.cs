using System.Buffers.Binary;
using System.Numerics;
using System.Text;

namespace Nimbrook.Engine;

/// <summary>One transaction in a file: its running number, and what it sets; null deletes.</summary>
sealed record StoreEntry(long Number, Dictionary<string, byte[]?> Changes);

/// <summary>What could be read of a file.</summary>
/// <param name="GoodLength">How far it is good from its beginning on.</param>
/// <param name="LacksEnd">The damage is in its last entry: nothing that came later says the same.</param>
sealed record StoreContent(List<StoreEntry> Entries, int GoodLength, bool IsDamaged, bool LacksEnd);

/// <summary>
/// The format of snapshots and journals: 16 bytes with name, version and checksum, then entries, each with length and checksum.
/// A snapshot is a file with one entry that sets everything.
/// </summary>
static class StoreFile
{
    const int newestVersion = 1, headerLength = 16, frameLength = 8;
    static readonly byte[] name = "NIMBROOK"u8.ToArray();

    public static readonly StoreContent Nothing = new([], 0, IsDamaged: true, LacksEnd: true);

    public static byte[] Header(int version = newestVersion)
    {
        var header = new byte[headerLength];
        name.CopyTo(header, 0);
        BinaryPrimitives.WriteInt32LittleEndian(header.AsSpan(8), version);
        BinaryPrimitives.WriteUInt32LittleEndian(header.AsSpan(12), Checksum(header.AsSpan(0, 12)));
        return header;
    }

    /// <summary>The entry as a file has it. The stream is only a place to make it in, which is used again and again.</summary>
    public static ReadOnlySpan<byte> Bytes(StoreEntry entry, MemoryStream stream)
    {
        stream.SetLength(0);
        var writer = new BinaryWriter(stream);
        writer.Write(0L);                                   // room for length and checksum
        writer.Write(entry.Number);
        writer.Write(entry.Changes.Count);
        foreach (var (key, value) in entry.Changes)
        {
            writer.Write(key);
            writer.Write(value?.Length ?? 0);
            if (value != null) writer.Write(value);
        }

        var bytes = stream.GetBuffer().AsSpan(0, (int)stream.Length);
        BinaryPrimitives.WriteInt32LittleEndian(bytes, bytes.Length - frameLength);
        BinaryPrimitives.WriteUInt32LittleEndian(bytes[4..], Checksum(bytes[frameLength..]));
        return bytes;
    }

    /// <summary>All whole entries, also those behind a damage. A killed program leaves an entry cut short, never a wrong one.</summary>
    public static StoreContent Read(string path)
    {
        byte[] bytes = File.ReadAllBytes(path);
        bool hasHeader = bytes.Length >= headerLength && bytes.AsSpan(0, 8).SequenceEqual(name)
            && Checksum(bytes.AsSpan(0, 12)) == BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(12));
        if (hasHeader && BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(8)) > newestVersion) throw new StoreRefused("Start/TooOld");

        var entries = new List<StoreEntry>();
        int goodLength = hasHeader ? headerLength : 0, at = Math.Min(headerLength, bytes.Length);
        bool isDamaged = !hasHeader && bytes.Length > headerLength;
        while (true)
        {
            while (TryRead(bytes.AsSpan(at), out var entry, out int length))
            {
                entries.Add(entry!);
                at += length;
                if (!isDamaged) goodLength = at;
            }
            if (!TryFindNext(bytes, ref at, entries.Count > 0 ? entries[^1].Number : 0)) break;

            isDamaged = true;
        }

        bool lacksEnd = bytes.Length - at >= frameLength && BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(at)) <= bytes.Length - at - frameLength;
        return new(entries, goodLength, isDamaged || lacksEnd, lacksEnd);
    }

    /// <summary>Behind a damage nothing says where an entry begins, but its number follows the last one.</summary>
    static bool TryFindNext(ReadOnlySpan<byte> bytes, ref int at, long last)
    {
        for (int i = at + 1; i <= bytes.Length - frameLength - sizeof(long); i++)
            if (BinaryPrimitives.ReadInt64LittleEndian(bytes[(i + frameLength)..]) - last is > 0 and < int.MaxValue && TryRead(bytes[i..], out _, out _))
            {
                at = i;
                return true;
            }
        return false;
    }

    static bool TryRead(ReadOnlySpan<byte> bytes, out StoreEntry? entry, out int length)
    {
        entry = null;
        length = 0;
        if (bytes.Length < frameLength) return false;

        int payload = BinaryPrimitives.ReadInt32LittleEndian(bytes);
        if (payload < 12 || payload > bytes.Length - frameLength) return false;
        if (Checksum(bytes.Slice(frameLength, payload)) != BinaryPrimitives.ReadUInt32LittleEndian(bytes[4..])) return false;

        var reader = new BinaryReader(new MemoryStream(bytes.Slice(frameLength, payload).ToArray()), Encoding.UTF8);
        entry = new StoreEntry(reader.ReadInt64(), []);
        for (int left = reader.ReadInt32(); left > 0; left--)
        {
            string key = reader.ReadString();
            int size = reader.ReadInt32();
            entry.Changes[key] = size == 0 ? null : reader.ReadBytes(size);
        }
        length = frameLength + payload;
        return true;
    }

    static uint Checksum(ReadOnlySpan<byte> bytes)
    {
        uint sum = ~0u;
        for (; bytes.Length >= 8; bytes = bytes[8..]) sum = BitOperations.Crc32C(sum, BinaryPrimitives.ReadUInt64LittleEndian(bytes));
        foreach (byte last in bytes) sum = BitOperations.Crc32C(sum, last);
        return ~sum;
    }
}
