namespace Nimbrook;

/// <summary>Offers that a moment brings: everybody sleeps, a soul egg has merged, a driftland is about to go. One of each kind at a time.</summary>
public sealed class PaymentPackManager : SingletonClass<PaymentPackManager>
{
    const float SecondsAfterMerge = 1;
    static readonly TimeSpan lastDay = TimeSpan.FromHours(24);
    static readonly TimeSpan[] beforeEnd = [lastDay - TimeSpan.FromSeconds(1), TimeSpan.FromHours(1), TimeSpan.FromMinutes(5)];     // of a driftland: then its last offer comes, if it has not yet

    /// <param name="IsOneShot">It has no icon.</param>
    /// <param name="Variant">Names the one that suits the moment, where they do not follow one another.</param>
    sealed record Kind(PanelType Type, string Key, Func<string> Title, Func<string> Body, bool IsOneShot = false, OpenTimesKey? Daily = null, Func<string>? Variant = null, string View = "")
    {
        public readonly PaymentPackConfig Config = new(Key);
    }

    static readonly Kind[] kinds =
    [
        new(PanelType.MergeChallenge, "mergechallenge_pack", static () => CnConst.Payment.Title.MergeChallenge, static () => CnConst.Payment.Body.MergeChallenge,
            Variant: static () => $"{MiniBattlePassSystem.Instance.GetMiniBPType}"),
        new(PanelType.MergeChallengeRush, "mergechallenge_rushpack",
            static () => CnConst.Payment.Title.MergeChallengeRush, static () => CnConst.Payment.Body.MergeChallengeRush,
            Daily: OpenTimesKey.MergeChallengeRush, Variant: static () => $"{MiniBattlePassSystem.Instance.GetMiniBPType}"),
        new(PanelType.ElfWakeUp, "elf_wakeuppack", static () => CnConst.Payment.Title.ElfWakeUp, static () => CnConst.Payment.Body.ElfWakeUp, IsOneShot: true, View: "view_night"),
        new(PanelType.SoulEgg, "event_souleggpack", static () => CnConst.Payment.Title.SoulEgg, static () => CnConst.Payment.Body.SoulEgg, View: "view_night"),
        new(PanelType.CommonEventRush, "event_rushpack", static () => CnConst.Payment.Title.EventRush, static () => CnConst.Payment.Body.EventRush),
        new(PanelType.CommonEventEnd, "event_endpack", static () => CnConst.Payment.Title.EventEnd, static () => CnConst.Payment.Body.EventEnd),
        new(PanelType.SpEventRush, "event_rushpack", static () => CnConst.Payment.Title.EventRush, static () => CnConst.Payment.Body.EventRush),
    ];

    readonly Dictionary<PanelType, PaymentPackData> _userPackData = [];

    static Kind KindOf(PanelType type) => Array.Find(kinds, kind => kind.Type == type)!;

    /// <summary>The last one, also when its time is over.</summary>
    PaymentPackData Last(PanelType type) => _userPackData.TryGetValue(type, out var known) ? known : _userPackData[type] = new PaymentPackData(type, KindOf(type).Config).LoadSaveData();

    /// <summary>The saves were replaced.</summary>
    public void ReloadGame() => _userPackData.Clear();

    public bool IsRunning(PanelType type) => !GameCfgC.IsBlockPayment() && Last(type).IsRunning;
    public DateTime GetEndTime(PanelType type) => Last(type).PackEndTime;

    internal string? WhyClosed(PanelType type) => GameCfgC.IsBlockPayment() ? "payments are off"
        : !KindOf(type).Config.PackIsValid ? "not in the settings"
        : !Last(type).IsRunning ? "its moment has not come"
        : Last(type).PackIsBuy ? "bought"
        : null;

    /// <summary>Everybody sleeps.</summary>
    public void TryOpenPanelAuto_ElfWakeUp()
    {
        if (IsOver(TutorStep.Tip_AwakeElf) && IsOver(TutorStep.Tip_AllAsleep)) TryOpenPanelAuto(PanelType.ElfWakeUp);
    }

    /// <summary>A soul egg has merged. What it became is seen first.</summary>
    public void TryOpenPanelAuto_SoulEgg()
    {
        if (IsOver(TutorStep.Tip_SoulEgg1) && IsOver(TutorStep.Tip_Discovery)) DelayInvoke.DelayDo(() => TryOpenPanelAuto(PanelType.SoulEgg), SecondsAfterMerge);
    }

    /// <summary>A gift of the merge challenge was reached: with the first one something to go on with, on the last day a push.</summary>
    internal void TryOpenPanelAuto_MergeChallenge(int level)
    {
        var end = MiniBattlePassSystem.GetNextEndTime;
        if (end - TimeC.Cn.Now <= lastDay) TryOpenPanelAuto(PanelType.MergeChallengeRush, end);
        else if (level == 1) TryOpenPanelAuto(PanelType.MergeChallenge);
    }

    /// <summary>The player has arrived on a driftland: the offer of its last day comes now, or while he plays there.</summary>
    public void WatchEventEnd()
    {
        TryOpenPanelAuto_EventRush();
        if (EventArea.Here is not { } here) return;

        foreach (var before in beforeEnd)
            RegularRunTaskC.Instance.AddTask(
                TimeC.Cn.Now.AddSeconds(here.End - LocalDB.GetServerSecTimeNow()) - before, TryOpenPanelAuto_EventRush, canChangeScene: false,
                execIfTimeOverNow: false);
    }

    public void TryOpenPanelAuto_EventRush()
    {
        if (EventArea.Here is { } here && here.End - LocalDB.GetServerSecTimeNow() is > 0 and var left && left < lastDay.TotalSeconds && (here.IsFestival || !CommonMythicDungeon.IsNewPlayerEvent(here.Current)))
            TryOpenPanelAuto(here.IsFestival ? PanelType.SpEventRush : PanelType.CommonEventRush, TimeC.Cn.Now.AddSeconds(left));
    }

    /// <summary>A driftland on which the player was has gone. A keepsake lies at Odda's, like all that is sold.</summary>
    public void OfferKeepsake()
    {
        if (MayBegin(PanelType.CommonEventEnd)) Begin(PanelType.CommonEventEnd);
    }

    static bool IsOver(TutorStep lesson) => !UI_TutorManager.Instance.GetTutorState(lesson);

    /// <summary>Its time begins when the player looks, and never while the last one of its kind still had some.</summary>
    void TryOpenPanelAuto(PanelType type, DateTime? end = null)
    {
        var kind = KindOf(type);
        if (!MayBegin(type) || kind.Daily is { } daily && !AutoPanelC.Instance.CanShowToday(daily)) return;

        AutoPanelC.Instance.Offer(() =>
        {
            if (Last(type).IsRunning) return;                           // two of these moments came together

            Begin(type, end);
            OpenPanel(type, QmAnalyticsHelper.ActionType.Open);
        }, kind.Daily, end);
    }

    bool MayBegin(PanelType type) => !GameCfgC.IsBlockPayment() && KindOf(type).Config.PackIsValid && !Last(type).IsRunning;

    void Begin(PanelType type, DateTime? end = null)
    {
        Last(type).ResetDataAndPackDetail(end, KindOf(type).Variant?.Invoke());
        Icon_BasePack.RefreshState();
    }

    public void TryOpenPanel(PanelType type)
    {
        if (IsRunning(type)) OpenPanel(type, QmAnalyticsHelper.ActionType.Open);
    }

    /// <summary>For developers: as if its moment had come.</summary>
    internal void ShowNow(PanelType type)
    {
        if (!KindOf(type).Config.PackIsValid) return;
        if (!IsRunning(type)) Begin(type);
        OpenPanel(type, QmAnalyticsHelper.ActionType.Open);
    }

    void OpenPanel(PanelType type, QmAnalyticsHelper.ActionType action)
    {
        var (kind, pack) = (KindOf(type), Last(type));
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_PaymentPack, UILayer.Popup, afferentData: new UIPanel_CommonPackData
        {
            BillingInfo = new(pack.PayId, pack.PackGoods), Title = kind.Title(), Body = kind.Body(), Off = LanguageManager.Percent(pack.Percent), HasBuy = pack.PackIsBuy,
            EndTime = kind.IsOneShot ? null : pack.PackEndTime, View = kind.View,
        });
        Track(type, action);
    }

    internal void Track(PanelType type, QmAnalyticsHelper.ActionType action) => BasePackManager.Track($"{type}", action, Last(type).PayId);

    /// <summary>After any purchase. Also for an order that is granted when its offer is over, or the next one has come: the player is offered the modest one again.</summary>
    public void BuySuccessCallBack(int billingId)
    {
        foreach (var kind in kinds)
        {
            if (!kind.Config.Sells(billingId) || Last(kind.Type) is not { PackKey: not "" } pack) continue;

            (pack.PackIsBuy, pack.PackNotBuyTimes) = (pack.PackIsBuy || pack.PayId == billingId, 0);
            pack.Save();
        }
    }
}
