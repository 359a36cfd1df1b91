/*
 * Keeps the playing sounds in one list; Stop only marks them, and the next Feed closes and drops
 * them.
 */
namespace Nimbrook.Engine;

/// <summary>All sounds that play.</summary>
static class Voices
{
    static readonly List<PlayingSound> playing = [];

    public static PlayingSound Start(PlayingSound sound)
    {
        playing.Add(sound);
        return sound;
    }

    public static void Stop(Voice voice)
    {
        foreach (var sound in playing)
            if (ReferenceEquals(sound.From, voice)) sound.Stop();
    }

    /// <summary>Once a frame, after everything has moved.</summary>
    public static void Feed(IBackend backend)
    {
        // Moves those that go on to the front in order: of A, B, C with B over, C takes slot 1.
        int left = 0;
        for (int i = 0; i < playing.Count; i++)
            if (playing[i].Feed(backend, Time.RealDelta)) playing[left++] = playing[i];
        playing.RemoveRange(left, playing.Count - left);
    }
}
