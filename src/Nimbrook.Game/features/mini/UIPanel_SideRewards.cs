namespace Nimbrook;

/// <summary>Shows the gift for whoever comes from the platform's side bar, and the way there.</summary>
public sealed class UIPanel_SideRewards : PopupUIBase
{
    // From the template.
    public Node btn_OpenSide = null!, doneIcon = null!, grid = null!;
    public Label label_Side = null!, label_Body = null!;
    public List<UICommonIconItem> itemList = [];

    static SideRewardManager Manager => SideRewardManager.Instance;

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        QuenbySdkListener.Event_OnShowWithDict += CameBack;
        SetRewardsInfo();
        Refresh();
    }

    protected override void OnDestroyed() => QuenbySdkListener.Event_OnShowWithDict -= CameBack;

    void CameBack(Dictionary<string, object?> how) => Refresh();

    void Refresh()
    {
        Manager.RefreshLoginFromSide();
        bool isTaken = Manager.WasReceived;
        doneIcon.IsOn = isTaken;
        btn_OpenSide.IsOn = !isTaken && (Manager.isLoginFromSide || Manager.canShowNagative);
        label_Side.Text = LanguageManager.GetText(Manager.isLoginFromSide ? "SideBar/Take" : "SideBar/Go");
        label_Body.Text = LanguageManager.GetText(isTaken ? "SideBar/Thanks" : Manager.isLoginFromSide ? "SideBar/Welcome" : "SideBar/About");
    }

    void SetRewardsInfo()
    {
        for (int i = 0; i < itemList.Count; i++)
        {
            itemList[i].Node.IsOn = i < Manager.Rewards.Count;
            if (!itemList[i].Node.IsOn) continue;

            var reward = Manager.Rewards[i];
            itemList[i].InitIconAsync(reward.name == "gems" ? Currencies.CurrencyIconPrefabs[CurrencyID.Premium] : reward.name, reward.count);
        }
    }

    public void Click_SideBtn()
    {
        if (!Manager.isLoginFromSide) { QuenbySdk.NavigateToScene(); return; }
        if (!Manager.TryTake()) return;

        Refresh();
        UIPanel_MainPanel.Current?.RefreshButtons();
    }
}
