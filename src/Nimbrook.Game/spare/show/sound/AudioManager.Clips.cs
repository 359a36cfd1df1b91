/*
 * Looks up a bundle of recordings by its name, through Known.
 */
namespace Nimbrook;

public partial class AudioManager
{
    public static Sound[]? GetBundleByVariableName(string variableName) => Known(bundles, variableName);
}
