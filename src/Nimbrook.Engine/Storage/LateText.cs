namespace Nimbrook.Engine;

/// <summary>A text that is made by the writer, or by whoever reads it first.</summary>
sealed class LateText(string key, Func<string> render, object? before)
{
    readonly Lock gate = new();
    Func<string>? render = render;
    object? before = before;
    string? text;

    public bool Failed { get; private set; }

    /// <summary>When it cannot be made, the text that the key had before.</summary>
    public string? Text
    {
        get
        {
            lock (gate)
            {
                if (render == null) return text;

                try { text = render(); }
                catch (Exception error)
                {
                    Log.Error(error, $"\"{key}\" could not be saved, the earlier save stays.");
                    Failed = true;
                    text = TextOf(before);
                }
                render = null;
                before = null;
                return text;
            }
        }
    }

    public static string? TextOf(object? value) => value is LateText late ? late.Text : value as string;
}
