namespace Nimbrook;

/// <param name="isGoalComplete">The camp glows brightly enough to buy it.</param>
public sealed class UIPanelData_PremiumLand(string premiumLandId, bool isGoalComplete) : ModalDialogDefinition(Consts.UIPanel_PremiumLandInfo)
{
    public readonly string premiumLandId = premiumLandId;
    public readonly bool isGoalComplete = isGoalComplete;
}

/// <summary>What lies under golden mist, how large it is, and what it costs.</summary>
public sealed class Component_Vexa_PremiumLand : PopupUIBase, IModalDialog
{
    // filled by the template
    public LandPreview LandPreviewNew = null!;
    public Label Title = null!, PriceText = null!, PremiumLandDescription = null!, DiscountPercentageLabel = null!, GemPriceLabel = null!;
    public Node GemInfoPanel = null!, NeedsGlow = null!, Less = null!;
    public Label NeedsGlowText = null!;
    public Button PurchaseButton = null!;

    string premiumLandId = "";

    public override bool AsksForGems => GemInfoPanel.IsOn;

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var asked = (UIPanelData_PremiumLand)definition;
        ShowForPremiumLandId(asked.premiumLandId, asked.isGoalComplete);
    }

    void ShowForPremiumLandId(string landSaveId, bool isGoalComplete)
    {
        if (ExLandC.Find(landSaveId) is not { } land) { Log.Error($"there is no rich land \"{landSaveId}\""); return; }

        premiumLandId = landSaveId;
        bool isForGems = land.BillingId == 0;
        string price = ExLandC.Instance.GetPrice(origin: true, land.Id);
        Title.Text = LanguageManager.GetText(isForGems ? "Goals/Title/DewLand" : "Goals/Title/RichLand");
        (GemInfoPanel.IsOn, PriceText.Node.IsOn) = (isForGems, !isForGems);
        (PriceText.Text, GemPriceLabel.Text) = (price, price);
        Currencies.MarkPrice(GemPriceLabel, !isForGems || Currencies.CanAfford(CurrencyID.Premium, ExLandC.Instance.GetGemPrice(origin: true, land.Id)));
        PremiumLandDescription.Text = LanguageManager.GetText(isGoalComplete ? "Script/PremiumLand_Description" : "Script/PremiumLand_Description_Locked").With(land.Pieces);
        DiscountPercentageLabel.Text = LanguageManager.Percent($"-{land.PercentLess}%");
        Less.IsOn = land.PercentLess > 0 && (isForGems || UIGlobal.IsForMoney(land.BillingId));
        PurchaseButton.IsEnabled = isGoalComplete;
        NeedsGlow.IsOn = !isGoalComplete;
        NeedsGlowText.Text = $"{GameUtil.GetCampDragonPower()} / {LandPreview.MistOver(land).Alive()?.m_fogGoal?.TimesToComplete}";
        LandPreviewNew.Show(land);
    }

    public void Event_PurchaseButtonPressed()
    {
        if (!Game.CanMakePurchase || GameCfgC.IsBlockPayment())
        {
            Component_Vexa_PremiumPurchaseButton.SayThatBuyingIsOff();
            return;
        }
        UIManager.Instance.CloseUIPanel(this, showLastUI: false);
        ExLandC.Instance.Purchase(premiumLandId);
    }
}
