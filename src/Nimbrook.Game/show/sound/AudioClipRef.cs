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

/// <summary>An effect that data names, or several recordings of one: those have "Bundle" in their name.</summary>
public sealed class AudioClipBundleRef(string clipName)
{
    readonly bool isBundle = clipName.Contains("Bundle");
    readonly AudioClipRef single = new(clipName);

    public Sound? AudioClip => isBundle ? null : single.AudioClip;
    public Sound[]? AudioBundleClip => field ??= isBundle && AudioManager.Exists ? AudioManager.GetBundleByVariableName(clipName) : null;
}
