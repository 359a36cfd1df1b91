/*
 * Finds recordings under the bare name or else as name_1, name_2 and on to the first gap. Each
 * name is looked up once, even when nothing is found.
 */
namespace Nimbrook;

/// <summary>The recordings of one sound. All who play it take them in turn.</summary>
sealed class AudioBundle
{
    static readonly Dictionary<string, AudioBundle> s_bundles = [];

    readonly List<Sound> clips = [];
    int next;

    public static AudioBundle Of(string name)
    {
        if (s_bundles.TryGetValue(name, out var known)) return known;

        var bundle = s_bundles[name] = new();
        if (Assets.Get<Sound>(name) is { } single) bundle.clips.Add(single);
        else while (Assets.Get<Sound>($"{name}_{bundle.clips.Count + 1}") is { } clip) bundle.clips.Add(clip);
        return bundle;
    }

    public Sound? GetClip() => clips.Count == 0 ? null : clips[next++ % clips.Count];
    /// <summary>
    /// Levels count from 1: of three clips, level 4 gives the first again.
    /// </summary>
    public Sound? GetClip(int itemLevel) => clips.Count == 0 ? null : clips[(itemLevel - 1) % clips.Count];
}
