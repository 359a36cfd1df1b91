namespace Nimbrook;

/// <summary>Which of several recordings is played: the next, any, or the one of the item's level.</summary>
public enum BundlePlayTypeID { Sequential, Random, BasedOnItemLevel }

/// <summary>Several recordings of one sound. Whoever plays them in turn shares the turn with all others.</summary>
public sealed class AudioBundle(Sound[] m_clips)
{
    static readonly Dictionary<Sound[], AudioBundle> s_bundles = [];

    int m_nextIndexForSequentialPlay;

    public static Sound? GetClip(Sound[] clips, BundlePlayTypeID bundlePlayType, int itemLevel = 1)
    {
        if (!s_bundles.TryGetValue(clips, out var bundle)) bundle = s_bundles[clips] = new(clips);
        return bundle.GetClip(bundlePlayType, itemLevel);
    }

    /// <summary>Null when there are no recordings. Items of higher levels begin anew.</summary>
    public Sound? GetClip(BundlePlayTypeID bundlePlayType, int itemLevel = 1)
    {
        if (m_clips.Length == 0) return null;

        return bundlePlayType switch
        {
            BundlePlayTypeID.Sequential => m_clips[m_nextIndexForSequentialPlay++ % m_clips.Length],
            BundlePlayTypeID.Random => Globals.RandomElement(m_clips),
            _ => m_clips[(Math.Max(itemLevel, 1) - 1) % m_clips.Length],
        };
    }

    public static void ResetSequentialPlayIndicesForAllBundles()
    {
        foreach (var bundle in s_bundles.Values) bundle.m_nextIndexForSequentialPlay = 0;
    }
}
