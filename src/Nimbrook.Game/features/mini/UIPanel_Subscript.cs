using CorvaneGames.Nimbrook;

namespace Nimbrook;

/// <summary>Which notices the player wants while he is away. All of them together bring gems, once.</summary>
public sealed class UIPanel_Subscript : PopupUIBase
{
    const string HasOpened = "SubscriptHasClickBtnKey", HasReward = "SubscriptAllReward";
    const int GemsForAll = 28;

    // From the template.
    public UI_SubscriptItem item = null!;
    public Node grid = null!, btn_SubscriptAll = null!, subscriptAllGemIcon = null!;
    public Toggle showOnceToggle = null!;

    readonly List<UI_SubscriptItem> itemList = [];

    /// <summary>The player has seen the panel.</summary>
    public static bool WasOpened => LocalSaveManager.GetBool(HasOpened, false);

    public override void InitPanel()
    {
        InitAsPopup();
        item.Node.IsOn = false;
        showOnceToggle.Changed = static isOn => MessageSubscriptionC.IsQuietToday = isOn;
    }

    public override void OnRefresh()
    {
        LocalSaveManager.SetBool(HasOpened, true);
        UIPanel_MainPanel.Current?.RefreshButtons();
        foreach (var kind in MessageSubscriptionC.Kinds)
        {
            var line = item.Node.Copy(grid).Get<UI_SubscriptItem>()!;
            line.Node.IsOn = true;
            line.SetInfo(kind, MessageSubscriptionC.GetSubscriptReceiveState(kind), this);
            itemList.Add(line);
        }
        showOnceToggle.Value = MessageSubscriptionC.IsQuietToday;
        ShowRest();
    }

    public void ShowRest()
    {
        subscriptAllGemIcon.IsOn = !LocalSaveManager.GetBool(HasReward, false);
        btn_SubscriptAll.IsOn = !MessageSubscriptionC.CheckIfSubscriptAll();
    }

    public void ClickSubscriptAllBtnEvent() => Ask(MessageSubscriptionC.GetThreeUnselectSubscript());

    public void Ask(IReadOnlyList<SubscriptTemplate> kinds) => MessageSubscriptionC.Instance.TryRequestSubscript(kinds, answers => Hear(kinds, answers), (_, why) => Log.Info($"notices were not asked for: {why}"));

    void Hear(IReadOnlyList<SubscriptTemplate> kinds, Dictionary<string, string> answers)
    {
        var received = MessageSubscriptionC.Instance.Take(kinds, answers);
        CheckSubscriptAllReward();
        if (received.ContainsValue(false)) Toast.ShowTip("Notices/Refused", InfoTextColorID.Red, Toast.TextTypeID.LocKey);
        if (this == null) return;

        foreach (var (kind, isReceived) in received) GetTempIcon(kind).Alive()?.Show(isReceived);
        ShowRest();
    }

    /// <summary>Gems and mark in one step.</summary>
    void CheckSubscriptAllReward()
    {
        if (LocalSaveManager.GetBool(HasReward, false) || !MessageSubscriptionC.CheckIfSubscriptAll()) return;
        if (!Trade.Claim([new("gems", GemsForAll)], RewardFromType.Subscription, static () => LocalSaveManager.SetBool(HasReward, true))) return;

        QmAnalyticsHelper.TrackEvent("GetSubscriptAllReward", "");
    }

    public UI_SubscriptItem? GetTempIcon(SubscriptTemplate temp) => itemList.Find(line => line.thisTemp == temp);
}
