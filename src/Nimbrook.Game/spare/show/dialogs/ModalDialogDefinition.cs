/*
 * Holds options that dialog definitions share, with setters that can be chained and a factory for
 * the dialog that chooses a level.
 */
namespace Nimbrook;

public partial class ModalDialogDefinition
{
    public Action? hideAction;
    public bool Persist;

    public static ModalDialogDefinition GetCustomOpenChooseLevelDefine(bool showAssignLevel, string showLevelID, bool isFinishLevelCB, bool isShowUseTween, bool isHideUseTween) =>
        new ModalChooseLevelDefinition(showAssignLevel, showLevelID, isFinishLevelCB, isShowUseTween, isHideUseTween);
}

public static partial class ModalDialogDefinitionSetters
{
    /// <summary>
    /// Returns the same object as the caller's own type T, so that setters of a derived definition
    /// can still follow in the chain.
    /// </summary>
    public static T SetPersist<T>(this T def, bool value) where T : ModalDialogDefinition { def.Persist = value; return def; }
    public static T SetHideAction<T>(this T def, Action? hideAction) where T : ModalDialogDefinition { def.hideAction = hideAction; return def; }
}
