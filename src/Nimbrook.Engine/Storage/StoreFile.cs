using System.Buffers.Binary;
using System.Numerics;
using System.Text;

namespace Nimbrook.Engine;

/// <summary>One transaction in a file: its running number, and what it sets; null deletes.</summary>
sealed record StoreEntry(long Number, Dictionary<string, byte[]?> Changes);

/// <summary>
/// The format of snapshots and journals: 16 bytes with name, version and checksum, then entries, each with length and checksum.
/// A snapshot is a file with one entry that sets everything.
/// </summary>
static class StoreFile
{
    const int newestVersion = 1, headerLength = 16, frameLength = 8;
    static readonly byte[] name = "NIMBROOK"u8.ToArray();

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

    /// <summary>The entries up to the first that is cut short or wrong, and how far the file is good. A killed program leaves an entry cut short, never a wrong one.</summary>
    public static (List<StoreEntry> Entries, int GoodLength, bool IsDamaged) Read(string path)
    {
        byte[] bytes = File.ReadAllBytes(path);
        var entries = new List<StoreEntry>();
        if (bytes.Length < headerLength || !bytes.AsSpan(0, 8).SequenceEqual(name) || Checksum(bytes.AsSpan(0, 12)) != BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(12))) return (entries, 0, bytes.Length > headerLength);
        if (BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(8)) > newestVersion) throw new StoreRefused("Start/TooOld");

        int at = headerLength;
        while (TryRead(bytes.AsSpan(at), out var entry, out int length))
        {
            entries.Add(entry!);
            at += length;
        }
        return (entries, at, IsDamage(bytes.AsSpan(at)));
    }

    /// <summary>All of the entry is there, or another follows.</summary>
    static bool IsDamage(ReadOnlySpan<byte> rest)
    {
        if (rest.Length < frameLength) return false;
        if (BinaryPrimitives.ReadInt32LittleEndian(rest) <= rest.Length - frameLength) return true;

        for (int i = 1; i < rest.Length; i++)
            if (TryRead(rest[i..], out _, out _)) return true;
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
