namespace Nimbrook.Engine;

/// <summary>A text that is made by the writer, or by whoever reads it first. It is kept as the disk gets it.</summary>
sealed class LateText(string key, Func<byte[]>? make, object? before)
{
    readonly Lock gate = new();
    Func<byte[]>? make = make;
    object? before = before;
    byte[]? bytes;

    /// <summary>A text as it came from the disk.</summary>
    public LateText(byte[] bytes) : this("", null, null) => this.bytes = bytes;

    public bool Failed { get; private set; }

    public string? Text => Bytes is { } made ? (string)StoredValue.Decode(made) : null;

    /// <summary>When the text cannot be made, that of before. Null when there was none.</summary>
    public byte[]? Bytes
    {
        get
        {
            lock (gate)
            {
                if (make == null) return bytes;

                try { bytes = make(); }
                catch (Exception error)
                {
                    Log.Error(error, $"\"{key}\" could not be saved, the earlier save stays.");
                    Failed = true;
                    bytes = before switch { LateText late => late.Bytes, string text => StoredValue.Encode(text), _ => null };
                }
                make = null;
                before = null;
                return bytes;
            }
        }
    }

    public static string? TextOf(object? value) => value is LateText late ? late.Text : value as string;
}
