namespace Nimbrook;

partial class NamedSounds
{
    public void SetPitches(float pitch)
    {
        for (int id = 0; id < names.Count; id++)
            if (Of(id) is { } voice) voice.Pitch = EntryOf(names[id]).pitch * pitch;
    }
}
