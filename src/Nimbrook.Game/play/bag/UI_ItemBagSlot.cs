namespace Nimbrook;

/// <summary>One ball in the bag.</summary>
public sealed class UI_ItemBagSlot : Component
{
    // filled by the template
    public Node ball = null!, selectIcon = null!;
    public Component_Vexa_DrawnObjectIcon icon = null!;
    public Label amount = null!, timeCount = null!;

    UIPanel_ItemBag? panel;
    ItemBagData? data;

    /// <summary>Empty without an entry.</summary>
    public void SetInfo(ItemBagData? entry, UIPanel_ItemBag panel)
    {
        (data, this.panel) = (entry, panel);
        ball.IsOn = entry != null;
        timeCount.Node.IsOn = entry?.TimeLeft > TimeSpan.Zero;
        if (entry != null)
        {
            icon.Show(entry.itemList[0].IconName);
            amount.Text = $"x{entry.GetAllItemCount()}";
            timeCount.Text = UIPanel_ItemBag.DaysLeft(entry);
        }
        ShowChoice();
    }

    public void ShowChoice() => selectIcon.IsOn = data != null && panel!.IsChosen(data);

    public void ClickLootBall()
    {
        if (data != null) panel!.Choose(data);
    }
}
