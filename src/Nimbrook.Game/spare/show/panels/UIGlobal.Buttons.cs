namespace Nimbrook;

public static partial class UIGlobal
{
    /// <summary>One picture serves every size.</summary>
    public static string GetUIBtnSpriteName(UIBtnType btnType) => Look(btnType).Picture;
}
