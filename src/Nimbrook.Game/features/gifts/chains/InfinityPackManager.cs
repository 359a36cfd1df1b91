using System.Globalization;

namespace Nimbrook;

/// <summary>A chain of cards without end, some free and some for money. Only the first can be taken; then the next one is in its place.</summary>
public static class InfinityPackManager
{
    public const int Shown = 3;
    const int FirstIndex = 2;                                   // the stored number is that of the last card shown
    const string InfinityPackIndex = "InfinityPackIndex", CurrentPackKey = "CurrentPackKey", LastInfinityPackEndTime = "LastInfinityPackEndTime", Page = "InfinityPack";

    static readonly PackConfig<InfinityConfigData> config = new("InfinityConfig");
    static readonly PackWeek week = new(First: 1, Until: 3, DayOfWeek.Saturday, DayOfWeek.Monday);

    public static DateTime GetCurrentPackEndTime => week.Ends;
    public static bool IsOpenInfinityPack =>
        !GameCfgC.IsBlockPayment() && config.IsSwitchedOn && config.Value?.GetItemPool(0) != null && !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_SoulEgg1) && week.IsNow;

    /// <summary>How many cards were taken since the chain began.</summary>
    public static int Taken => IsNewPeriod ? 0 : Math.Max(0, LocalSaveManager.GetInt(InfinityPackIndex, FirstIndex) - FirstIndex);

    public static bool CheckIfLeftFree => CardAt(Taken) is { IsFree: true };
    static int[] GetCurrentPackBillingID => [.. Enumerable.Range(Taken, Shown).Select(CardAt).Where(static card => !card.IsFree).Select(static card => card.billingID).Reverse()];

    static bool IsNewPeriod => LocalSaveManager.GetTime(LastInfinityPackEndTime) is var end && end != TimeC.Cn.Epoch && TimeC.Helper.IsOver(end, BasePackManager.LongestEvent);

    /// <param name="position">From the beginning of the chain.</param>
    public static InfinityItem CardAt(int position)
    {
        var first = config.Value!.GetItemPool(0)!.itemList;
        if (position < first.Count) return first[position];

        var cards = config.Value.GetItemPool(NextPool)!.itemList;
        return cards[(position - first.Count) % cards.Count];
    }

    /// <summary>The pool that follows the first one. It is chosen anew with each card, until it is one that stays.</summary>
    static int NextPool
    {
        get
        {
            int current = IsNewPeriod ? 0 : LocalSaveManager.GetInt(CurrentPackKey, 0);
            return config.Value!.GetItemPool(current) != null && current != 0 ? current : ChoosePool(0);
        }
    }

    static int ChoosePool(int current)
    {
        if (config.Value!.GetItemPool(current) is { isLoopPool: true }) return current;

        foreach (string number in config.Value.packDict.Keys)
            if (int.TryParse(number, CultureInfo.InvariantCulture, out int pool)
                && pool != 0
                && config.Value.GetItemPool(pool) is { } cards
                && (cards.configType == null || GameUtil.TryGetConfigType(cards.configType)))
                return pool;
        return current;
    }

    public static void OpenInfinityPackPanel()
    {
        if (IsOpenInfinityPack) BasePackManager.Open(Consts.UIPanel_InfinityPack, static () => Track(QmAnalyticsHelper.ActionType.Open));
    }

    internal static void Track(QmAnalyticsHelper.ActionType action) => BasePackManager.Track(Page, action, GetCurrentPackBillingID);

    /// <summary>Takes the card in front, when it is free and still the one at this position.</summary>
    public static bool TakeFree(int position) =>
        IsOpenInfinityPack && position == Taken && CardAt(position) is { IsFree: true } card && Trade.Claim(GoodsData.GetGoodsData(card.reward), RewardFromType.Default, MoveOn);

    /// <summary>A payment that arrives when the chain has begun anew leaves it where it is.</summary>
    public static void OnBuyInfinityPackSuccess(int billingId, List<GoodsData> goods)
    {
        if (config.Value?.GetItemPool(0) != null && CardAt(Taken) is { IsFree: false } card && card.billingID == billingId) MoveOn();
    }

    static void MoveOn()
    {
        int taken = Taken + 1, pool = taken + Shown > config.Value!.GetItemPool(0)!.itemList.Count ? ChoosePool(NextPool) : 0;
        if (IsNewPeriod) Endings.Run(Store);
        else Store();

        void Store()
        {
            LocalSaveManager.SetInt(InfinityPackIndex, taken + FirstIndex);
            LocalSaveManager.SetInt(CurrentPackKey, pool);
            LocalSaveManager.SetTime(LastInfinityPackEndTime, GetCurrentPackEndTime);
        }
    }
}
