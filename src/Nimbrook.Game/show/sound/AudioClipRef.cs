namespace Nimbrook;

/// <summary>An effect that data names. It is looked up when it is first needed.</summary>
public sealed class AudioClipRef(string clipName)
{
    public Sound? AudioClip
    {
        get
        {
            if (field == null && clipName != "" && AudioManager.Exists) field = AudioManager.GetClipByVariableName(clipName);
            return field;
        }
    }
}
