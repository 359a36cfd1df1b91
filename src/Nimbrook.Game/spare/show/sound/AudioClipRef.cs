namespace Nimbrook;

/// <summary>An effect that data names, or several recordings of one: those have "Bundle" in their name.</summary>
public sealed class AudioClipBundleRef(string clipName)
{
    readonly bool isBundle = clipName.Contains("Bundle");
    readonly AudioClipRef single = new(clipName);

    public Sound? AudioClip => isBundle ? null : single.AudioClip;
    public Sound[]? AudioBundleClip => field ??= isBundle && AudioManager.Exists ? AudioManager.GetBundleByVariableName(clipName) : null;
}
