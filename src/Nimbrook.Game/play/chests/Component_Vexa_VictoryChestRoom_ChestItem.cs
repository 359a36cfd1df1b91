namespace Nimbrook;

/// <summary>One place in the room of chests.</summary>
public sealed partial class Component_Vexa_VictoryChestRoom_ChestItem : Component
{
    // filled by the template
    public Label labelName = null!, labelProgressBar = null!, labelNote = null!, labelGemCost = null!;
    public Node progressBarFrame = null!, buttonBuy = null!, buttonCantUnlock = null!, buttonCollect = null!, buttonStartUnlocking = null!, buttonFind = null!;
    public Node bgFrame_Great = null!, bgFrame_Empty = null!;
    public Slider slider = null!;
    public Component_Vexa_DrawnObjectIcon drawnObjectIcon = null!;

    const float SecondsOfGreatChest = 36000;

    int chestIndex;
    VictoryChestState shownState;
    int shownSecond;

    VictoryChestVO Chest => VictoryChestManager.chestsInventory[chestIndex];

    public void SetChest(int chestIndex)
    {
        this.chestIndex = chestIndex;
        var kind = Chest.Definition;
        shownState = kind == null ? VictoryChestState.Empty : Chest.GetState();
        bool isLocked = shownState == VictoryChestState.Locked, canStart = VictoryChestManager.CanStartUnlocking();

        progressBarFrame.IsOn = buttonBuy.IsOn = shownState == VictoryChestState.Unlocking;
        buttonStartUnlocking.IsOn = isLocked && canStart;
        buttonCantUnlock.IsOn = isLocked && !canStart;
        buttonCollect.IsOn = shownState == VictoryChestState.Ready;
        buttonFind.IsOn = bgFrame_Empty.IsOn = kind == null;
        bgFrame_Great.IsOn = kind?.TimedUnlockSeconds > SecondsOfGreatChest || shownState == VictoryChestState.Ready;

        labelName.Text = kind?.Name ?? LanguageManager.GetText("ScreenUI/ChestRoot/Empty");
        labelNote.Text = shownState switch
        {
            VictoryChestState.Empty => LanguageManager.GetText("ScreenUI/ChestRoot/FindOtherChest"),
            VictoryChestState.Locked => LanguageManager.GetText(canStart ? "Chests/Takes" : "Chests/NextInLine").With(UIGlobal.GetFormatTime(Chest.TimeToUnlockFromDefinition())),
            VictoryChestState.Ready => LanguageManager.GetText("Chests/Ready"),
            _ => "",
        };
        drawnObjectIcon.Show(kind?.PrefabName ?? "");
        ShowTime();
    }

    protected override void OnFrame()
    {
        if (shownState != VictoryChestState.Unlocking) return;

        if (Chest.GetState() != shownState) VictoryChestManager.ChestIsNowReady();
        else if (Chest.TimeToUnlockInSeconds() != shownSecond) ShowTime();
    }

    partial void ShowFilm();

    void ShowTime()
    {
        ShowFilm();
        if (shownState != VictoryChestState.Unlocking) return;

        shownSecond = Chest.TimeToUnlockInSeconds();
        labelProgressBar.Text = UIGlobal.GetFormatTime(shownSecond);
        slider.Value = Chest.GetRemainingTimePercentage() + Component_Vexa_VictoryChestsEntryButton.k_TimerSliderPrefillValue;
        int price = VictoryChestManager.GetPrice(chestIndex);
        labelGemCost.Text = price.ToString("n0");
        Currencies.MarkPrice(labelGemCost, Currencies.CanAfford(CurrencyID.Premium, price));
    }

    public void ChestPressed()
    {
        switch (Chest.GetState())
        {
            case VictoryChestState.Locked when VictoryChestManager.StartUnlocking(chestIndex):
                AudioPlayer.PlaySound("SFX_VictoryChest_TapUnlock");
                break;
            case VictoryChestState.Locked or VictoryChestState.Unlocking:
                UIManager.Show(new PurchaseConfirmationDefinition(chestIndex), UILayer.Tip, hideOpenUI: false);
                break;
            case VictoryChestState.Ready when VictoryChestManager.CollectChest(chestIndex):
                AudioPlayer.PlaySound("SFX_VictoryChest_TapCollect");
                UIManager.Instance.CloseAssignUI(Consts.UIPanel_VictoryChestRoom);
                break;
        }
    }

    /// <summary>Where new chests are won.</summary>
    public void FindPressed()
    {
        UIManager.Instance.CloseAssignUI(Consts.UIPanel_VictoryChestRoom);
        UIPanel_MainPanel.Current?.Event_WorldMapButtonClicked();
    }

    public void ChestClick()
    {
        if (Chest.Definition is { } kind) UIGlobal.ShowDrawnObjectInfoWindow(kind, hideFirstUI: false);
    }
}
