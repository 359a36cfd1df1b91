namespace Nimbrook;

/// <summary>The page of the free gifts for somebody who has come back: a card for each day.</summary>
public sealed class UIPanel_ReturnReward : Component
{
    public UI_ReturnReward_Item cloneItem = null!;
    public Node UiGrid = null!;
    public Label timeLeft = null!;

    readonly List<UI_ReturnReward_Item> returnRewardItems = [];
    int shownSecond = -1;

    /// <summary>Opens the free gifts with this page in front.</summary>
    public static void Show() => Component_Vexa_FreeRewards.Show(Component_Vexa_FreeRewards.ReturnTab);

    public void InitPanel(Component_Vexa_FreeRewards panel)
    {
        if (returnRewardItems.Count == 0)
            foreach (var day in ReturnRewardData.Days)
            {
                returnRewardItems.Add(cloneItem.Node.Copy(UiGrid).Get<UI_ReturnReward_Item>()!);
                returnRewardItems[^1].SetItemInfo(day, panel);
            }
        shownSecond = -1;
    }

    /// <summary>The next day begins while one looks.</summary>
    protected override void OnFrame()
    {
        if (!ReturnerState.ShowTimeLeft(timeLeft, ref shownSecond)) return;

        foreach (var item in returnRewardItems) item.UpdateItemInfo();
    }
}
