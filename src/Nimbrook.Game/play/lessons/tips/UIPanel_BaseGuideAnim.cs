namespace Nimbrook;

/// <summary>A short story in pictures.</summary>
public sealed class UIPanel_BaseGuideAnim : PopupUIBase, IModalDialog
{
    /// <param name="animName">A node of the panel, for instance "MergeHeal".</param>
    public sealed class UIPanelData_BaseGuideAnim(string animName) : ModalDialogDefinition(Consts.UIPanel_BaseGuideAnim)
    {
        public readonly string animName = animName;
    }

    public Node animRoot = null!;

    public override void InitPanel() => InitAsPopup();

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        string name = ((UIPanelData_BaseGuideAnim)definition).animName;
        foreach (var story in animRoot.Children) story.IsOn = story.Name == name;
    }

    public override void OnShowBegin() => AudioPlayer.PlaySound("Horn_appear");
    public override void OnRemove() => NewTutorTaskSystem.Instance.TryShowTaskTipAfterAnim();
}
