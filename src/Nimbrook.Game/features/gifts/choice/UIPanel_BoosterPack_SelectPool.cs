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
    public Node ready = null!;

    readonly List<UI_BoosterPack_SelectPool_Item> SelectPoolItems = [];
    UI_BoosterPack_Card father = null!;

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
        IsInit = true;
    }

    public void UpdateSelectItemPool(UI_BoosterPack_Card father, List<GoodsData> pool)
    {
        this.father = father;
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
        if (!father.Picks.Remove(goods) && father.Picks.Count < father.Pack.Picks) father.Picks.Add(goods);
        UpdateTopItemInfo();
    }

    void UpdateTopItemInfo()
    {
        for (int i = 0; i < TopIconItems.Count; i++)
        {
            TopIconItems[i].Node.IsOn = i < father.Pack.Picks;
            TopIconItems[i].UpdateItemIcon(father.Picks.ElementAtOrDefault(i));
        }
        int left = father.Pack.Picks - father.Picks.Count;
        foreach (var item in SelectPoolItems) item.Mark(father.Picks.Contains(item.Goods), canMark: left > 0);
        choose.Text = LanguageManager.GetText(left > 0 ? "GiftCentre/Pick" : "GiftCentre/Full").Replace("{0}", $"{left}");
        ready.IsOn = left == 0;
    }

    public void Event_ResetBtnClicked()
    {
        father.Picks.Clear();
        UpdateTopItemInfo();
    }

    public override void OnHideBegin() => father.Alive()?.UpdatePicks();
}
