namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_ChooseAvatar = "Prefabs/Vexa/GameUI/UIPanel_ChooseAvatar",
        UIPanel_ChooseGender = "Prefabs/Vexa/GameUI/UIPanel_ChooseGender",
        UIPanel_EditProfile = "Prefabs/Vexa/GameUI/UIPanel_EditProfile",
        UIPanel_EditProfile_new = "Prefabs/Vexa/GameUI/UIPanel_EditProfile_new";
}
