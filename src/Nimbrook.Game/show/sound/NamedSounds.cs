namespace Nimbrook;

/// <summary>How a named sound is played. Those without an entry are played as they were recorded.</summary>
public sealed class AudioSet
{
    public string name = "";
    public float volume = 1, pitch = 1;
    public bool loop;
}

/// <summary>Sounds that were asked for by name. Each is a number from then on, and has a voice of its own.</summary>
sealed partial class NamedSounds(Node holder, string folder, List<AudioSet> entries)
{
    readonly List<string> names = [];
    readonly List<Voice?> voices = [];                  // null once it has been removed

    /// <summary>-1 when nobody has recorded it.</summary>
    public int IdOf(string name)
    {
        int known = names.IndexOf(name);
        if (known >= 0 || name == "" || Assets.Get<Sound>(folder + name) is not { } clip) return known;

        var voice = new Node(name, holder).Add<Voice>();
        var entry = EntryOf(name);
        (voice.Sound, voice.Volume, voice.Pitch, voice.Loop) = (clip, entry.volume, entry.pitch, entry.loop);
        names.Add(name);
        voices.Add(voice);
        return names.Count - 1;
    }

    public Voice? Of(int id) => id >= 0 && id < voices.Count ? voices[id].Alive() : null;

    public void SetVolumes(float volume)
    {
        for (int id = 0; id < names.Count; id++)
            if (Of(id) is { } voice) voice.Volume = EntryOf(names[id]).volume * volume;
    }

    AudioSet EntryOf(string name) => entries.Find(entry => entry.name == name) ?? new();
}
