namespace Nimbrook;

/// <summary>What can go into a pack. The player marks as many as fit; each way out takes them over.</summary>
public sealed class UIPanel_BoosterPack_SelectPool : PopupUIBase
{
    // from the template
    public List<UI_BoosterPack_Item> TopIconItems = [];
    public UI_BoosterPack_SelectPool_Item Clone_SelectPoolItem = null!;
    public Grid Grid = null!;
    public ScrollView ScrollView = null!;
    public Label choose = null!;

    readonly List<UI_BoosterPack_SelectPool_Item> SelectPoolItems = [];
    List<GoodsData> rewardGroup = [];
    int chooseCount;
    Action? closed;

    public override void InitPanel() => InitAsPopup();

    /// <param name="picks">Is changed with each tap.</param>
    public void UpdateSelectItemPool(List<GoodsData> pool, List<GoodsData> picks, int chooseCount, Action closed)
    {
        (rewardGroup, this.chooseCount, this.closed) = (picks, chooseCount, closed);
        foreach (var goods in pool)
        {
            SelectPoolItems.Add(Clone_SelectPoolItem.Node.Copy(Grid.Node).Get<UI_BoosterPack_SelectPool_Item>()!);
            SelectPoolItems[^1].SetInfo(goods, this);
        }
        Grid.Arrange();
        ScrollView.ToStart();
        UpdateTopItemInfo();
    }

    /// <summary>A marked one is given back. When the pack is full, nothing else can be marked.</summary>
    public void Toggle(GoodsData goods)
    {
        if (!rewardGroup.Remove(goods) && rewardGroup.Count < chooseCount) rewardGroup.Add(goods);
        UpdateTopItemInfo();
    }

    void UpdateTopItemInfo()
    {
        for (int i = 0; i < TopIconItems.Count; i++)
        {
            TopIconItems[i].Node.IsOn = i < chooseCount;
            TopIconItems[i].UpdateItemIcon(rewardGroup.ElementAtOrDefault(i));
        }
        int left = chooseCount - rewardGroup.Count;
        foreach (var item in SelectPoolItems) item.Mark(rewardGroup.Contains(item.Goods), canMark: left > 0);
        choose.Text = LanguageManager.GetText(left > 0 ? "GiftCentre/Pick" : "GiftCentre/Full").With(left);
    }

    public void Event_ResetBtnClicked()
    {
        rewardGroup.Clear();
        UpdateTopItemInfo();
    }

    public override void OnHideBegin() => closed?.Invoke();
}
