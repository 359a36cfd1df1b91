namespace Nimbrook;

/// <summary>What was earned on the islets and waits for the player at home.</summary>
public sealed class UIPanel_LevelLootInfo : PopupUIBase
{
    public Node grid = null!, card = null!;

    public override void InitPanel() => InitAsPopup();

    public override void OnRefresh()
    {
        foreach (var kind in GoodsShipManager.Instance.WaitingAt(Consts.LEVEL_HOME).GroupBy(static gift => gift.Key.prefabName, static gift => gift.Value))
        {
            var item = card.Copy(grid);
            item.IsOn = true;
            item.Get<UICommonIconItem>()!.InitIconAsync(kind.Key, kind.Sum());
        }
    }
}
