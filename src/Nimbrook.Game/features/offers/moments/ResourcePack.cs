namespace Nimbrook;

/// <summary>Who has just grown by a merge brings friends, for money. They come once, and are not sent away by a stray touch.</summary>
public static class ResourcePack
{
    const int LeastGlow = 14, FewerWithoutBonus = 5;
    static readonly TimeSpan pause = TimeSpan.FromHours(1);             // nobody likes to be asked at each merge

    sealed record Friends(int BillingId, int Gems, int Count, int Worth);

    /// <summary>By the place in the chain of who was made, from the second form on; the second of each for five that became two.</summary>
    static readonly Friends[][] offers =
    [
        [new(Billing.ResourceBillingID1, 200, 2, 400), new(Billing.ResourceBillingID2, 400, 3, 400)],
        [new(Billing.ResourceBillingID3, 500, 2, 400), new(Billing.ResourceBillingID4, 500, 3, 400)],
        [new(Billing.ResourceBillingID5, 500, 2, 600), new(Billing.ResourceBillingID6, 1000, 3, 600)],
    ];

    static readonly GroupLibDataType[] groups = [.. Enum.GetValues<GroupLibDataType>().Where(static group => group is >= GroupLibDataType.group_elflv2_1 and <= GroupLibDataType.group_elflv4_3)];

    static DateTime restsUntil;

    static Friends? For(MatchObjectDefinition made, bool isFive) => offers.ElementAtOrDefault(made.ChainPosition - 3)?[isFive ? 1 : 0];

    public static bool CheckMeetConditions(string creature) => !GameCfgC.IsBlockPayment() && Array.Exists(groups, group => GroupLibData.Instance.CheckNameInGroupLib(creature, group));

    internal static string? WhyClosed => GameCfgC.IsBlockPayment() ? "payments are off"
        : DrawnObject.TotalDragonPower < LeastGlow ? $"below a Glow of {LeastGlow}"
        : restsUntil > TimeC.Cn.Now ? "it came a while ago"
        : null;

    /// <summary>At home, when creatures have merged.</summary>
    internal static void Consider(MatchObjectDefinition made, int merged)
    {
        if (WhyClosed != null || For(made, merged >= FewerWithoutBonus) == null || !CheckMeetConditions(made.PrefabName)) return;

        AutoPanelC.Instance.Offer(() =>
        {
            if (WhyClosed == null) Open(made, merged >= FewerWithoutBonus);
        });
    }

    internal static void Open(MatchObjectDefinition made, bool isFive)
    {
        if (For(made, isFive) is not { } friends) return;

        restsUntil = TimeC.Cn.Now + pause;
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_ResourcePack, UILayer.Popup, afferentData: new UIPanel_CommonPackData
        {
            BillingInfo = new(friends.BillingId, [new("gems", friends.Gems), new(made.PrefabName, friends.Count)]), BigImageItemName = made.PrefabName,
            Title = $"{made.Name} · {LanguageManager.GetText("Script/ObjectLevelLabel_WithNumber").With(made.ChainPosition - 1)}",
            Body = LanguageManager.GetText("Offers/Friends/Says"), Off = BasePackManager.MoreThan(friends.Worth), HasQuitConfirm = true,
        });
        QmAnalyticsHelper.TrackEvent("elves_promotion", $"show_promotion_{friends.BillingId - Billing.ResourceBillingID1 + 1},1,is_pay,{(InnerMetrics.NumPurchasesMade > 0 ? 1 : 0)}");
    }
}
