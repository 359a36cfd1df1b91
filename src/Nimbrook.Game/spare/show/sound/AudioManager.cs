/*
 * Plays or loops one clip out of a bundle, at a place or on a node. AudioBundle.GetClip chooses
 * the clip, and the overloads for a single clip do the rest.
 */
namespace Nimbrook;

public partial class AudioManager
{
    public static void PlayAt(Sound[] bundle, BundlePlayTypeID bundlePlayType, Vector3 location) => PlayAt(AudioBundle.GetClip(bundle, bundlePlayType), location);
    public static void PlayAt(Sound[] bundle, BundlePlayTypeID bundlePlayType, Node? sourceObject) => PlayAt(AudioBundle.GetClip(bundle, bundlePlayType), sourceObject);

    public static void PlayAt_ItemLevelBased(Sound[] bundle, BundlePlayTypeID bundlePlayType, Node? sourceObject, int itemLevel) =>
        PlayAt(AudioBundle.GetClip(bundle, bundlePlayType, itemLevel), sourceObject);
    /// <summary>
    /// The choice is made once, before the loop starts, so the same recording repeats.
    /// </summary>
    public static int LoopAt(Sound[] bundle, Node? sourceObject) => LoopAt(AudioBundle.GetClip(bundle, BundlePlayTypeID.Random), sourceObject);
    public static int LoopAt(Sound[] bundle, Vector3 location) => LoopAt(AudioBundle.GetClip(bundle, BundlePlayTypeID.Random), location);
}
