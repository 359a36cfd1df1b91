/*
 * Hands the opening and closing of dialogs to NotBuilt.Yet under one shared label.
 */
namespace Nimbrook;

public sealed partial class AudioManager
{
    /// <summary>A page that is turned.</summary>
    public static void PlayDialogOpenedSound() => NotBuilt.Yet("sounds of panels");
    public static void PlayDialogClosedSound() => NotBuilt.Yet("sounds of panels");
}
