namespace Nimbrook;

/// <summary>A safe level and what came out of its chests, or the end of the wood.</summary>
public sealed class ForestGoalItem : Component
{
    const int HalfWay = 25;

    // From the template.
    public Label lab_level = null!;
    public Grid grid_chest = null!;
    public Node obj_complete = null!, obj_bg25 = null!, obj_bg50 = null!;
    public ForestChestItem chestItem = null!;

    readonly List<ForestChestItem> chestItemList = [];

    public int LevelIndex { get; private set; }

    public void SetData(ForestLevelData data)
    {
        LevelIndex = data.index;
        lab_level.Text = $"{data.index}";
        obj_bg25.IsOn = data.index == HalfWay;
        obj_bg50.IsOn = data.index == ForestConfig.LastLevel;
        if (data.index != ForestConfig.LastLevel)
            foreach (var loot in data.rewardLootList)
            {
                var mark = chestItem.Node.Copy(grid_chest.Node).Get<ForestChestItem>()!;
                mark.Node.IsOn = true;
                mark.SetSkin((int)loot.rarity);
                chestItemList.Add(mark);
            }
        Refresh();
    }

    public void Refresh()
    {
        var opened = ForestManager.Instance.GetOpenIndexByLevel(LevelIndex);
        obj_complete.IsOn = opened != null;
        for (int i = 0; i < chestItemList.Count; i++) chestItemList[i].Refresh(opened?.Contains(i) == true);
    }
}
