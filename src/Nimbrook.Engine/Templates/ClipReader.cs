/*
 * Builds a Clip from its head line and the lines below it. Read takes the length and options, then
 * Add turns each line below into either a timed call or a track, whose words Key reads one by one.
 * Mistakes are reported at the line where they stand and the rest is kept; only a missing or
 * unusable length gives up the whole clip.
 */
using System.Globalization;
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>
/// Reads <c>clip NAME seconds [loop] [on=Trigger] [then=NAME]</c> and its tracks: <c>Body/Flame scale 0:1,1 0.4:0.9,1.15</c> or
/// <c>call 0.4 Crackle</c>.
/// </summary>
static class ClipReader
{
    public static Clip? Read(TemplateLine line, Spot spot)
    {
        if (line.Values.Count == 0 || !TryNumber(line.Values[0], out float seconds) || seconds <= 0)
        {
            spot.Report("a clip needs its length in seconds");
            return null;
        }

        foreach (string word in line.Values.Skip(1))
            if (word != "loop") spot.Report($"a clip cannot be \"{word}\"", word);
        var clip = new Clip(line.Name, seconds, line.Values.Contains("loop")) { StartsOn = line.Settings.GetValueOrDefault("on", ""), Then = line.Settings.GetValueOrDefault("then", "") };
        // The spot moves to the line below, so that the column of a mistake is searched for in the
        // right text.
        foreach (var below in line.Below) Add(clip, below, spot with { Line = below });
        return clip;
    }

    static void Add(Clip clip, TemplateLine line, Spot spot)
    {
        // In "call 0.4 Crackle" the time stands where a track has its property, and exactly one
        // method must follow. The name is therefore taken: a track cannot address a node called
        // "call".
        if (line.Name == "call")
        {
            if (TryNumber(line.Type, out float at) && line.Values is [var method]) clip.Calls.Add((at, method));
            else spot.Report("call needs a time and a method");
            return;
        }
        if (!Enum.TryParse<ClipProperty>(line.Type, ignoreCase: true, out var property))
        {
            spot.Report($"a clip cannot change \"{line.Type}\"", line.Type);
            return;
        }

        var keys = new List<ClipKey>();
        foreach (string word in line.Values)
            if (Key(word, property) is { } key) keys.Add(key);
            else spot.Report($"{word} is no time with a value", word);
        if (keys.Count > 0) clip.Tracks.Add(new(line.Name, property, [.. keys]));
        else spot.Report("a track needs times with values");
    }

    /// <summary>
    /// Splits at the first colon: "0.4:0.9,1.15" is time 0.4 with the value "0.9,1.15". Null means
    /// that the word cannot be read.
    /// </summary>
    static ClipKey? Key(string word, ClipProperty property)
    {
        int colon = word.IndexOf(':');
        if (colon < 0 || !TryNumber(word[..colon], out float at)) return null;

        string value = word[(colon + 1)..];
        // The name is kept as it is written and not looked up here, so a wrong one is not reported
        // by this reader.
        if (property == ClipProperty.Picture) return new(at, default, value);
        if (property == ClipProperty.On) return value is "on" or "off" ? new(at, new Vector4(value == "on" ? 1 : 0)) : null;
        if (property == ClipProperty.Color) return TemplateValues.Colour(value) is { } c ? new(at, new(c.R, c.G, c.B, c.A)) : null;
        if (!TemplateValues.TryNumbers(value, out var n)) return null;
        // One number scales both directions and leaves depth at 1: "0.4:0.9" gives 0.9, 0.9, 1.
        // For other properties the numbers that are left out are 0. More than three are refused.
        return n.Length switch
        {
            1 => new(at, property == ClipProperty.Scale ? new(n[0], n[0], 1, 0) : new(n[0], 0, 0, 0)),
            2 => new(at, new(n[0], n[1], property == ClipProperty.Scale ? 1 : 0, 0)),
            3 => new(at, new(n[0], n[1], n[2], 0)),
            _ => null,
        };
    }

    static bool TryNumber(string text, out float number) => float.TryParse(text, CultureInfo.InvariantCulture, out number);
}
