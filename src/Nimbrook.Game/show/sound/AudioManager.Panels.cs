namespace Nimbrook;

// A page is turned when a panel comes, and back when it goes.
public sealed partial class AudioManager
{
    const string Page = "SFX_Bundle_PageFlipSound";

    public static void PlayDialogOpenedSound() => AudioPlayer.PlaySound(Page, 1);
    public static void PlayDialogClosedSound() => AudioPlayer.PlaySound(Page, 2);
}
