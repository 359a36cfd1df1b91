using System.Text.Encodings.Web;
using System.Text.Json;

namespace Nimbrook;

/// <summary>Which of some saves belong together, and saves as a text that people can read.</summary>
public static partial class QmSaveLoad
{
    public static bool HasCamp(IEnumerable<string> ids) => ids.Contains(Consts.LEVEL_HOME);

    static readonly JsonSerializerOptions readable = new() { WriteIndented = true, IndentSize = 4, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
}
