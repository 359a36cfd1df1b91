/*
 * Changes the pitch of all voices together, or destroys a single one.
 */
namespace Nimbrook;

partial class NamedSounds
{
    public void SetPitches(float pitch)
    {
        // Each pitch starts from the entry, so repeated calls do not pile up.
        for (int id = 0; id < names.Count; id++)
            if (Of(id) is { } voice) voice.Pitch = EntryOf(names[id]).pitch * pitch;
    }

    /// <summary>For good: it is not played again.</summary>
    public void Destroy(int id)
    {
        if (Of(id) is not { } voice) return;

        voice.Node.Destroy();
        // Emptying the slot instead of removing it keeps the other ids valid.
        voices[id] = null;
    }
}
