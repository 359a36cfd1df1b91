namespace Nimbrook;

/// <summary>Balls in the bag with the same in them.</summary>
public sealed class UI_ItemBagSlot : Component
{
    // filled by the template
    public Node ball = null!, selectIcon = null!;
    public Component_Vexa_DrawnObjectIcon icon = null!;
    public Label amount = null!, timeCount = null!;

    UIPanel_ItemBag? panel;
    ItemBagData[] balls = [];                               // the oldest first

    public void SetInfo(ItemBagData[] balls, UIPanel_ItemBag panel)
    {
        (this.balls, this.panel) = (balls, panel);
        var first = balls.FirstOrDefault();
        ball.IsOn = first != null;
        timeCount.Node.IsOn = first?.TimeLeft > TimeSpan.Zero;
        if (first != null)
        {
            icon.Show(first.itemList[0].IconName);
            amount.Text = $"x{balls.Sum(static ball => ball.GetAllItemCount())}";
            timeCount.Text = UIPanel_ItemBag.DaysLeft(first);
        }
        ShowChoice();
    }

    public void ShowChoice() => selectIcon.IsOn = balls.Length > 0 && panel!.IsChosen(balls[0]);

    public void ClickLootBall()
    {
        if (balls.Length > 0) panel!.Choose(balls);
    }
}
