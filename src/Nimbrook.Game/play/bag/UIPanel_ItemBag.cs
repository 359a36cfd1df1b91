namespace Nimbrook;

/// <summary>What waits in the bag. Some of it can be chosen and put on the land.</summary>
public sealed class UIPanel_ItemBag : PopupUIBase
{
    const int LeastSlots = 12, PerLine = 4;

    // filled by the template
    public Grid grid = null!;
    public Node detailObj = null!, sendBtn = null!;
    public Component_Vexa_DrawnObjectIcon icon = null!;
    public Label itemName = null!, description = null!, stays = null!, sendLabel = null!, empty = null!;
    public List<UICommonIconItem> others = [];                  // when different things lie in one ball

    readonly List<UI_ItemBagSlot> slots = [];
    readonly List<ItemBagData> selectItemList = [];             // in the order in which they were tapped
    bool isSuggestion;                                          // nothing was tapped yet: all of it

    public static string DaysLeft(ItemBagData entry) => entry.TimeLeft.TotalDays >= 1
        ? LanguageManager.GetText("Bag/Days").With(entry.TimeLeft.Days) : UIGlobal.GetFormatTime(entry.TimeLeft);

    public override void InitPanel() => InitAsPopup(speed: UITweenSpeed.Slow);

    public override void OnRefresh()
    {
        var entries = ItemBagManager.Instance.Entries;
        var alike = entries.GroupBy(static entry => entry.itemList is [var only] ? only.goodsName : entry.guid).Select(static same => same.ToArray()).ToList();
        int needed = Math.Max(LeastSlots, (alike.Count + PerLine - 1) / PerLine * PerLine);
        while (slots.Count < needed) slots.Add(PrefabDB.Find(Consts.UI_ItemBagSlot)!.Create(grid.Node).Get<UI_ItemBagSlot>()!);
        for (int i = 0; i < slots.Count; i++) slots[i].SetInfo(i < alike.Count ? alike[i] : [], this);
        selectItemList.Clear();
        selectItemList.AddRange(entries);
        isSuggestion = true;
        empty.Node.IsOn = entries.Count == 0;
        detailObj.IsOn = grid.Node.IsOn = entries.Count > 0;
        if (entries.Count > 0) ShowChoice(entries[0]);
    }

    public bool IsChosen(ItemBagData entry) => selectItemList.Contains(entry);

    /// <summary>A second tap takes the choice back.</summary>
    public void Choose(ItemBagData[] alike)
    {
        if (isSuggestion) selectItemList.Clear();
        isSuggestion = false;
        if (selectItemList.RemoveAll(alike.Contains) == 0) selectItemList.AddRange(alike);
        ShowChoice(alike[0]);
    }

    void ShowChoice(ItemBagData entry)
    {
        foreach (var slot in slots) slot.ShowChoice();
        Describe(entry);
        sendLabel.Text = LanguageManager.GetText(selectItemList.Count > 1 ? "Bag/PutAll" : "Bag/Put");
    }

    void Describe(ItemBagData entry)
    {
        var first = MatchObjectDefinition.GetDefinition(entry.itemList[0].goodsName);
        icon.Show(entry.itemList[0].IconName);
        itemName.Text = first?.Name ?? "";
        stays.Text = entry.TimeLeft > TimeSpan.Zero ? LanguageManager.GetText("Bag/Stays").With(DaysLeft(entry)) : LanguageManager.GetText("Bag/Gone");
        description.Node.IsOn = entry.itemList.Count == 1;
        description.Text = first?.DescriptionShort_Base ?? "";
        for (int i = 0; i < others.Count; i++)
        {
            others[i].Node.IsOn = entry.itemList.Count > 1 && i < entry.itemList.Count;
            if (others[i].Node.IsOn) others[i].InitIconAsync(entry.itemList[i].IconName, entry.itemList[i].goodsCount);
        }
    }

    public void ClickHelpBtn() => GameUtil.ShowGenericPopup_ChooseLevel(LanguageManager.GetText("Fixed/ItemBag/ItemBagTitle"), LanguageManager.GetText("Fixed/ItemBag/ItemBagHelpDesc"));

    public void ClickSendBtn()
    {
        if (selectItemList.Count == 0)
        {
            Toast.ShowTip(LanguageManager.GetText("Fixed/ItemBag/ClickToReceiveItem"), InfoTextColorID.Yellow, Toast.TextTypeID.Text);
            return;
        }
        if (!ItemBagManager.Instance.SendRewards([.. selectItemList], Globals.Vec2(CameraManager.ScreenCenterWorldCoords)))
            Toast.ShowTip(LanguageManager.GetText(selectItemList.Exists(static entry => entry.HasUnknown) ? "Bag/Unknown" : "Script/Info_NeedMoreSpace"), InfoTextColorID.Yellow, Toast.TextTypeID.Text);
        UIManager.Instance.CloseAllUI();
    }
}
