namespace Nimbrook;

/// <summary>A short story in pictures. When it is closed the tutorial goes on.</summary>
public sealed class UIPanel_BaseGuideAnim : PopupUIBase
{
    /// <param name="animName">A node of the panel, for instance "MergeHeal".</param>
    public sealed class UIPanelData_BaseGuideAnim(string animName) : ModalDialogDefinition(Consts.UIPanel_BaseGuideAnim)
    {
        public readonly string animName = animName;
    }
}
