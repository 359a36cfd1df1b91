namespace Nimbrook;

/// <summary>A wonder, what it always gives, what it may give, and its chain.</summary>
public sealed partial class UIPanel_MiracleItem : PopupUIBase
{
    const float Sure = 0.99f;
    const float RoomForChain = 1090, Step = 204, LargestMember = 0.66f;      // units: of the strip, of a member

    public Label WonderTitle = null!, WonderDesc = null!, _label_howToGet = null!;      // filled by the template
    public Component_Vexa_DrawnObjectIcon WonderIcon = null!;
    public UICommonIconItem cloneItem = null!;
    public Grid TapGrid = null!, ChanceGrid = null!;
    public Node TapGetObj = null!, ChanceGetObj = null!, chain = null!;

    public static void Show(MatchObjectDefinition wonder) =>
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_MiracleItem, UILayer.Tip, success: panel => (panel as UIPanel_MiracleItem).Alive()?.UpdateWonderDefinition(wonder));

    public override void InitPanel() => InitAsPopup(speed: UITweenSpeed.Slow);

    public void UpdateWonderDefinition(MatchObjectDefinition definition)
    {
        (WonderTitle.Text, WonderDesc.Text) = (definition.Name, definition.DescriptionShort_Base);
        _label_howToGet.Text = LanguageManager.GetText(definition.HasCategory(CategoryID.castle) ? "Shore/WhereCastles"
            : definition.HasCategory(CategoryID.EventWonder) ? "UI/MiracleItem/Tips_Event"
            : "UI/MiracleItem/Tips");
        WonderIcon.Show(definition.PrefabName);

        var gifts = Gifts(definition);
        TapGetObj.IsOn = Fill(TapGrid, gifts.Where(static gift => gift.Value > Sure));
        ChanceGetObj.IsOn = Fill(ChanceGrid, gifts.Where(static gift => gift.Value <= Sure));
        ShowChain(definition);
    }

    void ShowChain(MatchObjectDefinition wonder)
    {
        var members = wonder.ChainObj?.Chain.OfType<MatchObjectDefinition>().ToList() ?? [];
        var items = new List<UI_Discovery_new_Item>();
        UI_Discovery_new_Item.Fill(items, members, chain, static _ => { }, members.Count);
        float scale = Math.Min(LargestMember, RoomForChain / (Step * Math.Max(1, members.Count)));
        chain.Scale = new(scale, scale, 1);
        foreach (var item in items)
        {
            item.itemName.Text = "";
            item.chosenObj.IsOn = item.ObjectDefinition == wonder;
        }
    }

    /// <summary>Each thing once, with its best chance.</summary>
    static Dictionary<string, float> Gifts(MatchObjectDefinition wonder)
    {
        var gifts = new Dictionary<string, float>();
        foreach (var item in wonder.TapBehavior?.BonusLootList?.Items ?? []) gifts[item.ItemID] = 1;
        Add(wonder.TapBehavior?.CreateOnTap);
        Add(wonder.TapBehavior?.BonusLoot);
        Add(wonder.TapBehavior?.BonusLoot_2, wonder.TapBehavior?.BonusLoot_2_Chance ?? 1);
        Add(wonder.SpawnDefinition?.SpawnNearby_LootTable);
        Add(wonder.HarvestLoot);
        AddOfCastle(gifts, wonder);
        return gifts;

        void Add(LootTable? table, float share = 1)
        {
            foreach (var (prefab, own) in table?.Outcomes(share) ?? []) gifts[prefab] = Math.Max(own, gifts.GetValueOrDefault(prefab));
        }
    }

    static partial void AddOfCastle(Dictionary<string, float> gifts, MatchObjectDefinition castle);

    /// <summary>False when there is nothing.</summary>
    bool Fill(Grid grid, IEnumerable<KeyValuePair<string, float>> gifts)
    {
        foreach (var (prefab, _) in gifts)
        {
            var icon = cloneItem.Node.Copy(grid.Node).Get<UICommonIconItem>()!;
            icon.Node.IsOn = true;
            icon.InitIconAsync(prefab, 0);
        }
        grid.Arrange();
        return grid.Node.Children.Count > 0;
    }
}
