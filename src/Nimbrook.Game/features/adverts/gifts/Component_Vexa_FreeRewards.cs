namespace Nimbrook;

/// <summary>What costs nothing but a visit or a film.</summary>
public sealed class Component_Vexa_FreeRewards : PopupUIBase, IGivesForClips
{
    public const int LoginTab = 0, VideoTab = 1, EnergyTab = 2, ReturnTab = 3;

    public UILoginReward LoginReward = null!;
    public Component_Vexa_VideoReward VideoReward = null!;
    public UIPanel_ReturnReward ReturnReward = null!;
    public Component_Vexa_UIPanel_UnlimitedEnergy UnlimitedEnergy = null!;
    public Node LoginTabOn = null!, VideoTabOn = null!, EnergyTabOn = null!, ReturnRewardTabOn = null!, PIP1 = null!, PIP2 = null!, PIP3 = null!, PIP4 = null!, shipPlace = null!, loginLock = null!, videoLock = null!;

    /// <summary>The pictures of the gift that is taken now.</summary>
    public Component_Vexa_VideoReward_Item_DrawnObject[] GivesFrom { get; set; } = [];

    /// <summary>Opens the free gifts with this page in front.</summary>
    public static void Show(int tab) => UIManager.Instance.OpenUIPanel(Consts.UIPanel_FreeRewards, success: panel => (panel as Component_Vexa_FreeRewards).Alive()?.SwitchTabTo(tab));

    public override void InitPanel()
    {
        InitAsPopup(UIPriority.Unique);
        ShipSetting = new() { homeShipPos = shipPlace };
    }

    /// <summary>Tea calls nobody while all are awake.</summary>
    internal static bool IsTeaWanted => UI_ElvesLimitlessWork.IsLimitlessAvailable && !LocalDB.isELF_LimitlessWork && Component_MonsterHome.GetAllMonsterHomes().Any(static home => home.HasSleeper);

    /// <summary>One needs no film. On the first visit that page is still closed.</summary>
    internal static bool HasGiftWithoutFilm => IsVideoOpen && !Component_Vexa_VideoReward.VideoFreeRewardCollectedToday;

    static bool IsVideoOpen => LocalDB.GetVideoShopPushedState();

    public override void OnRefresh()
    {
        (loginLock.IsOn, videoLock.IsOn) = (!LoginTrack.IsOpen, !IsVideoOpen);
        EnergyTabOn.Parent!.IsOn = UI_ElvesLimitlessWork.IsValid && !ReturnerState.returnRewardOpen;
        ReturnRewardTabOn.Parent!.IsOn = ReturnerState.returnRewardOpen;
        SwitchTabTo(LoginTrack.Current.HasGift ? LoginTab : VideoTab);
    }

    /// <summary>In place of a page that is not open yet comes the other one.</summary>
    public void SwitchTabTo(int index)
    {
        if (index == VideoTab && !IsVideoOpen) index = LoginTrack.IsOpen && !UI_ElvesLimitlessWork.IsLimitlessAvailable ? LoginTab : EnergyTab;
        else if (index == LoginTab && !LoginTrack.IsOpen) index = IsVideoOpen && !UI_ElvesLimitlessWork.IsLimitlessAvailable ? VideoTab : EnergyTab;

        LoginReward.Node.IsOn = LoginTabOn.IsOn = index == LoginTab;
        VideoReward.Node.IsOn = VideoTabOn.IsOn = index == VideoTab;
        UnlimitedEnergy.Node.IsOn = EnergyTabOn.IsOn = index == EnergyTab;
        ReturnReward.Node.IsOn = ReturnRewardTabOn.IsOn = index == ReturnTab;
        if (index == LoginTab) LoginReward.InitPanel(this);
        else if (index == VideoTab) VideoReward.InitPanel(this);
        else if (index == ReturnTab) ReturnReward.InitPanel(this);
        UpdatePIP();
    }

    public void UpdatePIP()
    {
        PIP1.IsOn = LoginTrack.IsOpen && LoginTrack.Current.HasGift;
        PIP2.IsOn = HasGiftWithoutFilm;
        PIP3.IsOn = IsTeaWanted;
        PIP4.IsOn = ReturnerState.CanReceiveToday;
    }

    public void Event_Tab0Clicked() => Open(LoginTab, LoginTrack.IsOpen, "SignIn/Tab");
    public void Event_Tab1Clicked() => Open(VideoTab, IsVideoOpen, "Returning/GiftsTab");
    public void Event_Tab2Clicked() => SwitchTabTo(EnergyTab);
    public void Event_Tab3Clicked() => SwitchTabTo(ReturnTab);

    void Open(int tab, bool isOpen, string name)
    {
        if (!isOpen) UIManager.ShowUIFloatingText(LanguageManager.GetText("Hud/NotYet").With(LanguageManager.GetText(name)), UILayer.PopupFront);
        SwitchTabTo(tab);
    }

    public override void ClickCloseBtnEvent()
    {
        MessageSubscriptionC.Instance.TrySubscript([SubscriptTemplate.ElfEnergyRecovery, SubscriptTemplate.ActivityState], true);
        base.ClickCloseBtnEvent();
    }

    public override Vector3[]? GetRewardItemsPos() => Component_Vexa_VideoReward_Item_DrawnObject.PlacesOf(GivesFrom);
}
