namespace Nimbrook;

/// <summary>What was earned on the islets and waits for the player at home.</summary>
public sealed class UIPanel_LevelLootInfo : PopupUIBase
{
    public Node grid = null!, card = null!;

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        foreach (var kind in SaveLoad.WaitingAtHome.GroupBy(static gift => gift))
        {
            var item = card.Copy(grid);
            item.IsOn = true;
            item.Get<UICommonIconItem>()!.InitIconAsync(kind.Key, kind.Count());
        }
    }
}
