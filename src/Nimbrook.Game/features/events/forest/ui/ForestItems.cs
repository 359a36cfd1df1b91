namespace Nimbrook;

/// <summary>A little chest on the card of a level, by its rarity.</summary>
public sealed class ForestChestItem : Component
{
    // From the template.
    public Node obj_Select = null!;
    public List<Node> skinList = [];

    public void SetSkin(int index)
    {
        for (int i = 0; i < skinList.Count; i++) skinList[i].IsOn = i == index;
    }

    public void Refresh(bool select) => obj_Select.IsOn = select;
}

/// <summary>One step of the path above the chests.</summary>
public sealed class ForestLevelNumItem : Component
{
    // From the template.
    public Label lab_num = null!, lab_num_select = null!;
    public Node plate = null!, obj_selectBg = null!, obj_luckyBg = null!;

    public void Refresh(int level, bool select, bool lucky)
    {
        Node.IsOn = true;
        obj_selectBg.IsOn = select;
        obj_luckyBg.IsOn = !select && (lucky || level == ForestConfig.LastLevel);
        plate.IsOn = !select && !obj_luckyBg.IsOn;
        (lab_num.Text, lab_num_select.Text) = select ? ("", $"{level}") : ($"{level}", "");
    }

    public void HideAll() => Node.IsOn = false;
}
