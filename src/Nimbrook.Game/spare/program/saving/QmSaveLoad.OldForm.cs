/*
 * Turns binary records into bytes and back, and unpacks gzipped text. GetDataType finds the record
 * type for a file name through the OldFile attributes of this assembly; Deserialize then makes an
 * empty record of that type and lets it fill itself from the bytes. Damage that IsDamage
 * recognises is logged and gives null, while other exceptions reach the caller.
 */
using System.IO.Compression;
using System.Reflection;
using System.Text;

namespace Nimbrook;

/// <summary>Saves in the older, binary form, and their way into the present one.</summary>
public static partial class QmSaveLoad
{
    /// <summary>
    /// Built by reflection on first use and then kept. Two types with the same OldFile name would
    /// make ToDictionary throw.
    /// </summary>
    static Dictionary<string, Type> OldFiles => field ??= typeof(QmSaveLoad).Assembly.GetTypes()
        .Select(static type => (Type: type, File: type.GetCustomAttribute<OldFileAttribute>()))
        .Where(static one => one.File != null)
        .ToDictionary(static one => one.File!.Name, static one => one.Type);

    /// <summary>All other files are those of levels.</summary>
    public static Type GetDataType(string name) =>
        OldFiles.GetValueOrDefault(name) ?? (name.EndsWith(Stats, StringComparison.Ordinal) ? typeof(SaveData_LevelStats) : typeof(SaveData_Level));

    public static byte[] Serialize(IBinarySerialization obj)
    {
        using var stream = new MemoryStream();
        using var writer = new QmBinaryWriter(new BinaryWriter(stream));
        obj.Write(writer);
        writer.Save();
        return stream.ToArray();
    }

    /// <summary>Null, with an error that names the record, when it cannot be read.</summary>
    public static IBinarySerialization? Deserialize(byte[] bytes, Type type)
    {
        // The type needs a public constructor without parameters. This stands outside the try, so
        // a missing one throws instead of giving null.
        if (Activator.CreateInstance(type) is not IBinarySerialization record)
        {
            Log.Error($"[MIGRATE] {type.Name} has no older form");
            return null;
        }

        try
        {
            using var reader = new QmBinaryReader(bytes);
            record.Read(reader);
            return record;
        }
        catch (Exception error) when (QmBinaryReader.IsDamage(error))
        {
            Log.Error(error, $"[MIGRATE] Failed to deserialize: {type.Name}");
            return null;
        }
    }

    public static T? Deserialize<T>(byte[] data) where T : class, IBinarySerialization => (T?)Deserialize(data, typeof(T));

    /// <summary>
    /// Bytes that are not valid gzip data make GZipStream throw InvalidDataException, which is
    /// logged and becomes null.
    /// </summary>
    public static string? Decompress(byte[] gzip)
    {
        try
        {
            using var text = new StreamReader(new GZipStream(new MemoryStream(gzip), CompressionMode.Decompress), Encoding.UTF8);
            return text.ReadToEnd();
        }
        catch (InvalidDataException error)
        {
            Log.Error(error);
            return null;
        }
    }
}
