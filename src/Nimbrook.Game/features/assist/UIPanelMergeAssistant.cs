namespace Nimbrook;

/// <summary>Tidies the board, or merges all that can be merged. It says before what will come of it, and what it costs.</summary>
public sealed class UIPanelMergeAssistant : PopupUIBase
{
    public Toggle tidyTab = null!, mergeTab = null!, merge5To2Tab = null!;
    public Toggle resTab = null!, buildTab = null!, elseTab = null!;
    public Node tidyPanel = null!, merge321Panel = null!, tidyBtn = null!, subscribeBtn = null!, mergeBtn = null!, price = null!, free = null!;
    public Grid itemGrid = null!;
    public UI_MergePlan row = null!;
    public Label mergeCostTxt = null!, labelTidy = null!, noItemMergeTip = null!;

    readonly List<UI_MergePlan> rows = [];
    readonly HashSet<string> keeps = [];                 // what the player does not want merged
    int _totalMergeCount;

    int GroupSize => merge5To2Tab.Value ? MergeItemManager.FiveIntoTwo : MergeItemManager.ThreeIntoOne;
    bool IsFree => !merge5To2Tab.Value && LocalDB.GetHomeFreeMergeTimes() > 0;
    static bool CanTidy => LocalDB.GetHomeFreeSortTimes() > 0 || LocalDB.subscribeState;

    /// <summary>In gems. Five into two grows with the number of merges.</summary>
    internal static int GetCost(bool isFiveIntoTwo, int merges) => isFiveIntoTwo ? Math.Min(600, merges / 10 * 50 + 50) : 30;

    public override void InitPanel()
    {
        InitByDefaultFormat();
        ListenToMask();
        foreach (var tab in new[] { tidyTab, mergeTab, merge5To2Tab, resTab, buildTab, elseTab }) tab.Changed = _ => Refresh();
        IsInit = true;
    }

    public override void OnRefresh()
    {
        (CanTidy ? tidyTab : mergeTab).Value = true;
        Refresh();
    }

    List<DiscoveryChainType> ChainTypes
    {
        get
        {
            var types = new List<DiscoveryChainType>();
            if (resTab.Value) types.Add(DiscoveryChainType.Resource);
            if (buildTab.Value) types.Add(DiscoveryChainType.Building);
            if (elseTab.Value) types.Add(DiscoveryChainType.Else);
            return types;
        }
    }

    void Refresh()
    {
        (tidyPanel.IsOn, merge321Panel.IsOn) = (tidyTab.Value, !tidyTab.Value);
        (tidyBtn.IsOn, subscribeBtn.IsOn) = (CanTidy, !CanTidy && PremiumShopSystem.IsPremiumShopActive);
        labelTidy.Text = LanguageManager.GetText(CanTidy ? "UI/MergeAssist/TidyAbout" : "UI/MergeAssist/TidyUsed");
        if (tidyTab.Value) return;

        var plans = MergeItemManager.Plans(ChainTypes, GroupSize);
        _totalMergeCount = plans.Sum(plan => keeps.Contains(plan.From) ? 0 : plan.Merges);
        ShowPlans(plans);
        int cost = GetCost(merge5To2Tab.Value, _totalMergeCount);
        (free.IsOn, price.IsOn) = (IsFree, !IsFree);
        mergeBtn.Get<Button>()!.IsEnabled = _totalMergeCount > 0;
        noItemMergeTip.Text = plans.Count > 0 ? "" : LanguageManager.GetText(LeavesSomething ? "UI/MergeAssist/RestIsYours" : "UI/MergeAssist/NoItemMerge");
        mergeCostTxt.Text = cost.ToString();
        Currencies.MarkPrice(mergeCostTxt, Currencies.CanAfford(CurrencyID.Premium, cost));
    }

    /// <summary>Brooklings and what only driftlands have are merged by the player alone.</summary>
    bool LeavesSomething => MergeItemManager.Plans([.. Enum.GetValues<DiscoveryChainType>().Except(ChainTypes)], GroupSize).Count > 0;

    /// <summary>The greatest heap first.</summary>
    void ShowPlans(List<MergeItemManager.Plan> plans)
    {
        while (rows.Count < plans.Count) rows.Add(row.Node.Copy(itemGrid.Node).Get<UI_MergePlan>()!);
        var sorted = plans.OrderByDescending(static plan => plan.Used).ToList();
        for (int i = 0; i < rows.Count; i++)
        {
            rows[i].Node.IsOn = i < sorted.Count;
            if (i < sorted.Count) rows[i].Show(sorted[i], !keeps.Contains(sorted[i].From), Choose);
        }
    }

    void Choose(string kind, bool isWanted)
    {
        if (isWanted ? keeps.Remove(kind) : keeps.Add(kind)) Refresh();
    }

    public void OnTidyBtnClick()
    {
        if (!CanTidy) return;

        UIManager.Instance.CloseAllUI();                // it happens on the land: the shelf that led here would lie over it
        Globals.DrawnObjectAutoSort(UseUpFreeTidy).Forget();
    }

    /// <summary>Who has it tidies as often as he likes.</summary>
    public void OnSubscribeBtnClick()
    {
        if (PremiumCurrencyPackDefinition.GetPackDefinition(Billing.SubscriptionBillindID) is { } pack) UIPanel_MonthlyCard.Open(pack, () => { if (this) Refresh(); });
    }

    static void UseUpFreeTidy()
    {
        if (LocalDB.GetHomeFreeSortTimes() > 0) OfferClaim.Run(static () => LocalDB.UpdateHomeFreeSortTimes(-1));
    }

    public void OnMergeBtnClick()
    {
        bool isFree = IsFree;
        int cost = GetCost(merge5To2Tab.Value, _totalMergeCount);
        if (!isFree && !Currencies.CanAffordOrTip(CurrencyID.Premium, cost, useInfoText: true)) return;

        if (isFree) Merge(isFree, cost);
        else
        {
            string what = LanguageManager.GetText(merge5To2Tab.Value ? "UI/MergeAssist/Merge5" : "UI/MergeAssist/Merge3");
            ModalConfirmPurchaseDefinition.Ask(UILayer.PopupFront, what, LanguageManager.GetText("Script/Dialog_ConfirmPurchase_Header"), CurrencyID.Premium, cost, null, () => Merge(isFree, cost));
        }
    }

    void Merge(bool isFree, int cost)
    {
        UIManager.Instance.CloseAllUI();
        QmAnalyticsHelper.TrackAutoMerge(isFree, merge5To2Tab.Value ? 5 : 3, _totalMergeCount);
        MergeItemManager.DrawnObjectAuto321(ChainTypes, GroupSize, () => Pay(isFree, cost), keeps).Forget();
    }

    static void Pay(bool isFree, int cost) => Trade.Pay(CurrencyID.Premium, isFree ? 0 : cost, GemSpendTo.Auto321, () =>
    {
        if (isFree) LocalDB.UpdateHomeFreeMergeTimes(-1);
        else if (Game.InAFestivalArea) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.FestivalGem, cost);
    });
}

/// <summary>So many of these become so many of those.</summary>
public sealed class UI_MergePlan : Component
{
    public UICommonIconItem from = null!, to = null!;
    public Label left = null!;
    public Toggle wanted = null!;

    public void Show(MergeItemManager.Plan plan, bool isWanted, Action<string, bool> choose)
    {
        wanted.Changed = null;
        wanted.Value = isWanted;
        wanted.Changed = value => choose(plan.From, value);
        from.InitIconAsync(plan.From, plan.Used);
        to.InitIconAsync(plan.To, plan.Made);
        left.Text = plan.Left > 0 ? LanguageManager.GetText("UI/MergeAssist/Left").With(plan.Left) : "";
    }
}

/// <summary>Tells when the assistant comes.</summary>
public sealed class UIPanelAssistantOpenTips : PopupUIBase
{
    public Label dragonPowerTxt = null!;

    public override void OnRefresh() => dragonPowerTxt.Text = LanguageManager.GetText("UI/MergeAssist/Later").With(LocalDB.TryGetHomeDragonPower());

    /// <summary>How it grows.</summary>
    public void OnHelpBtnClick() => GameUtil.ShowGenericPopup(LanguageManager.GetText("UI/DailyTask/InfoTitle"), LanguageManager.GetText("Dialogs/EvilFog_HelpText"), "icon_glow");
}
