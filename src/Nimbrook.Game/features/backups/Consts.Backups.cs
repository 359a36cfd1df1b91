namespace Nimbrook;

// Names of its panels.
public static partial class Consts
{
    public const string UIPanel_CampCopies = "UIPanel_CampCopies", UIPanel_CampCopyConfirm = "UIPanel_CampCopyConfirm";
}
