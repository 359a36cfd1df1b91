namespace Nimbrook;

public enum UIBtnType { Green, Green_Big, Green_Small, Blue, Blue_Big, Blue_Small, Red, Red_Big, Grey, Grey_Big, Grey_Small, Gold, Gold_Big, Gold_Small, Yellow }

// Buttons that get their colour from code.
public static partial class UIGlobal
{
    /// <summary>The plate in its colour, and the contour of its text in a dark shade of it.</summary>
    public static void SetButtonLook(Image button, Label text, UIBtnType btnType) => (button.PictureName, text.Outline) = Look(btnType);

    static (string Picture, Color Contour) Look(UIBtnType btnType) => btnType switch
    {
        UIBtnType.Blue or UIBtnType.Blue_Big or UIBtnType.Blue_Small => ("button_blue", Rgb(0x1C4F8C)),
        UIBtnType.Red or UIBtnType.Red_Big => ("button_red", Rgb(0x8E1A33)),
        UIBtnType.Grey or UIBtnType.Grey_Big or UIBtnType.Grey_Small => ("button_gray", Rgb(0x4A4A55)),
        UIBtnType.Gold or UIBtnType.Gold_Big or UIBtnType.Gold_Small or UIBtnType.Yellow => ("button_yellow", Rgb(0x8A4A12)),
        _ => ("button_green", Rgb(0x1F5A33)),
    };

    static Color Rgb(int hex) => new((hex >> 16) / 255f, (hex >> 8 & 255) / 255f, (hex & 255) / 255f);
}
