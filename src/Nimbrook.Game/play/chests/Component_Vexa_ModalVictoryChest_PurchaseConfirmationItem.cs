namespace Nimbrook;

/// <summary>Asks whether a chest of the room shall open now, for gems.</summary>
public sealed class PurchaseConfirmationDefinition(int chestId) : ModalDialogDefinition(Consts.UIPanel_VictoryChestRoom_Purchase)
{
    public readonly int ChestId = chestId;
}

/// <summary>The question, with the price that falls while it is asked.</summary>
public sealed class Component_Vexa_ModalVictoryChest_PurchaseConfirmationItem : PopupUIBase, IModalDialog
{
    // filled by the template
    public Label labelName = null!, labelProgress = null!, labelGemCost = null!;
    public Node buttonBuy = null!, buttonCollect = null!, labelOtherUnlockInProgress = null!;
    public Component_Vexa_DrawnObjectIcon drawnObjectIcon = null!;
    public Component_Vexa_LootInfoButton lootInfo = null!;

    int chestIndex;
    int shownSecond;

    VictoryChestVO Chest => VictoryChestManager.chestsInventory[chestIndex];

    public void InitFromDefinition(ModalDialogDefinition def)
    {
        chestIndex = ((PurchaseConfirmationDefinition)def).ChestId;
        labelName.Text = Chest.Definition?.Name ?? "";
        drawnObjectIcon.Show(Chest.Definition?.PrefabName ?? "");
        lootInfo.SetObject(Chest.Definition);
        Refresh();
    }

    protected override void OnFrame()
    {
        if (Chest.GetState() == VictoryChestState.Unlocking && Chest.TimeToUnlockInSeconds() != shownSecond || buttonBuy.IsOn && Chest.GetState() == VictoryChestState.Ready) Refresh();
    }

    void Refresh()
    {
        var state = Chest.GetState();
        (buttonBuy.IsOn, buttonCollect.IsOn) = (state != VictoryChestState.Ready, state == VictoryChestState.Ready);
        labelOtherUnlockInProgress.IsOn = state == VictoryChestState.Locked;
        shownSecond = Chest.TimeToUnlockInSeconds();
        labelProgress.Text = state == VictoryChestState.Ready ? LanguageManager.GetText("Chests/Ready")
            : UIGlobal.GetFormatTime(state == VictoryChestState.Locked ? Chest.TimeToUnlockFromDefinition() : TimeSpan.FromSeconds(shownSecond));
        int price = VictoryChestManager.GetPrice(chestIndex);
        labelGemCost.Text = price.ToString("n0");
        Currencies.MarkPrice(labelGemCost, Currencies.CanAfford(CurrencyID.Premium, price));
    }

    public void ButtonPressed()
    {
        bool isPaid = Chest.GetState() != VictoryChestState.Ready;
        if (!VictoryChestManager.CollectChest(chestIndex)) return;

        AudioPlayer.PlaySound(isPaid ? "SFX_VictoryChest_UnlockNow" : "SFX_VictoryChest_TapCollect");
        ClickCloseBtnEvent();
        UIManager.Instance.CloseAssignUI(Consts.UIPanel_VictoryChestRoom);
    }
}
