namespace Nimbrook;

/// <summary>Everything that can be in a box, and how likely it is.</summary>
public sealed class UIPanel_MysteryBoxPool : PopupUIBase
{
    public Label descLabel = null!;                             // filled by the template
    public Node grid = null!;
    public UI_MysteryBoxPoolItem prefabItem = null!;

    public override void InitPanel()
    {
        InitAsPopup();
        descLabel.Text = CnConst.MysteryBox.Description.With(MysteryBoxManager.GetSpRewardName);
        foreach (var entry in MysteryBoxManager.Pool) prefabItem.Node.Copy(grid).Get<UI_MysteryBoxPoolItem>()!.SetInfo(entry);
    }
}
