using System.Text.Json;

namespace Nimbrook;

/// <summary>What the operator sends about films at one moment of the game.</summary>
/// <param name="level">The player's highest level from which on they come.</param>
/// <param name="times">A day.</param>
/// <param name="time">In seconds.</param>
public sealed record FilmSettings(bool show = false, int level = -1, int times = -1, float time = -1, int reducegems = 0)
{
    /// <summary>A text without a member takes the value above for it, and no text at all the usual ones.</summary>
    public static T Read<T>(string name, T usual) where T : class
    {
        string text = RemoteCfgC.Instance.TryGetConfigString(name);
        try { return text == "" ? usual : JsonSerializer.Deserialize<T>(text) ?? usual; }
        catch (JsonException problem)
        {
            Log.Error(problem, $"The remote setting {name} cannot be read.");
            return usual;
        }
    }
}
