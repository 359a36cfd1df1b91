namespace Nimbrook;

/// <summary>The egg bank: a tap looks into an egg, the button into all of them, and then it buys them out.</summary>
public sealed class Modal_EggBank : PopupUIBase
{
    const float ZoomOnEggs = 3.5f;

    public List<Component_EggBankItem> EggList = [];
    public Label mysteryEggLabel = null!, openBankCostLabel = null!, takeHomeCost = null!;
    public Image openBankButton = null!;
    public Node openAllButton = null!, takeHome = null!, notYet = null!;
    public Component_Vexa_LootInfoButton lootInfo = null!;

    public override void InitPanel() => InitAsPopup(UIPriority.Unique, cycle: UICycleType.Cycle);

    public override void OnShowBegin()
    {
        AudioPlayer.PlaySound("OpenedEggBank");
        QmEggBankManager.Updated += OnRefresh;
        OnRefresh();
    }

    public override void OnHideBegin() => QmEggBankManager.Updated -= OnRefresh;
    protected override void OnDestroyed() => QmEggBankManager.Updated -= OnRefresh;

    public override void OnRefresh()
    {
        for (int i = 0; i < EggList.Count; i++) EggList[i].SetData(i);
        mysteryEggLabel.Text = QmEggBankManager.IsFull ? LanguageManager.GetText("Script/EggBank_Modal_MysteryBody_B")
            : LanguageManager.GetText("Script/EggBank_Modal_MysteryBody_A").With(QmEggBankManager.MaxEggs - QmEggBankManager.CollectedEggs.Count);
        lootInfo.SetSurprise(LanguageManager.GetText("UI/RandomItem"), EggBankSheets.Surprises);
        openBankCostLabel.Text = takeHomeCost.Text = $"{QmEggBankManager.Cost}";
        notYet.IsOn = QmEggBankManager.CollectedEggs.Count == 0;
        openBankButton.Node.IsOn = QmEggBankManager.CanOpen;
        openAllButton.IsOn = takeHome.IsOn = !notYet.IsOn && !QmEggBankManager.CanOpen;
    }

    /// <summary>One of them may want a decision, each time another one.</summary>
    public void OnOpenAll()
    {
        for (int i = 0; i < EggList.Count; i++) EggList[i].LookInside();
        EggList.Find(static place => place.IsToDecide).Alive()?.OnClick();
    }

    public void OnOpenBank()
    {
        if (!QmEggBankManager.CanOpen) return;
        if (!Currencies.CanAfford(CurrencyID.Premium, QmEggBankManager.Cost)) { Currencies.ShowNotEnoughPremiumCurrency(); return; }

        string question = LanguageManager.GetText(QmEggBankManager.IsFull ? "Script/EggBank_Modal_MysteryBody_B" : "Tip/Body/Tip_EggBank");
        var asked = ModalDialogDefinition.Presets.PurchaseConfirmation(
            LanguageManager.GetText("Tip/Header/Tip_EggBank"), question, CurrencyID.Premium, QmEggBankManager.Cost,
            MatchObjectDefinition.Definitions[QmEggBankManager.CollectedEggs[0]], eventPlayerConfirmed: CompletePurchase);
        if (asked is ModalConfirmPurchaseDefinition all) all.With = [.. QmEggBankManager.CollectedEggs.Skip(1)];
        UIManager.Show(asked, UILayer.PopupFront, hideOpenUI: false);
    }

    void CompletePurchase()
    {
        if (!QmEggBankManager.TryBuy()) return;

        AudioPlayer.PlaySound("BuyingEggBankContents");
        QmCinematicController.CelebrateLoudly(Globals.Vec2(CameraManager.ScreenCenterWorldCoords), ZoomOnEggs);
        UIManager.Instance.CloseAllUI();                    // they come to the land
    }
}

/// <summary>One place in the egg bank.</summary>
public sealed class Component_EggBankItem : Component
{
    public Component_Vexa_DrawnObjectIcon ItemIcon = null!;
    public Node TapLabel = null!;

    int place;

    public bool IsToDecide => Egg == QmEggBankManager.DecisionEgg;

    string Egg => QmEggBankManager.CollectedEggs.ElementAtOrDefault(place) ?? "";

    public void SetData(int place)
    {
        this.place = place;
        ItemIcon.Node.IsOn = Egg != "";
        if (Egg != "") ItemIcon.Show(Egg);
        TapLabel.IsOn = Egg is QmEggBankManager.InitialEgg or QmEggBankManager.DecisionEgg;
    }

    public void OnClick()
    {
        switch (Egg)
        {
            case "": break;
            case QmEggBankManager.InitialEgg: LookInside(); break;
            case QmEggBankManager.DecisionEgg:
                EggBankSheets.ProcessedEgg = place;
                UIManager.Show("UIPanel_DecisionEgg");
                break;
            default:
                var kind = MatchObjectDefinition.Definitions[Egg]!;
                UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
                    kind.Name, kind.DescriptionShort_Base + RarityOf(kind), LanguageManager.GetText("Script/Button_Okay"), obscureScreen: true, kind,
                    showSpinningRaysForFocalObject: false));
                break;
        }
    }

    /// <summary>On a line of its own, in its darker colour: on paper the other would be too pale.</summary>
    static string RarityOf(MatchObjectDefinition egg) => egg.Rarity is { } rarity ? $"\n\n{rarity.TextShadowColor.ToStringForVexa()}({rarity.Name})[-]" : "";

    public void LookInside()
    {
        if (Egg != QmEggBankManager.InitialEgg) return;

        if (EggBankSheets.Draw(EggContentSlot.Unopened) is not "" and var egg) QmEggBankManager.Open(place, egg);
        ItemIcon.Punch();
    }
}

/// <summary>One of three eggs may be chosen.</summary>
public sealed class Modal_DecisionEgg : PopupUIBase
{
    static readonly EggContentSlot[] slots = [EggContentSlot.Decision1, EggContentSlot.Decision2, EggContentSlot.Decision3];

    public List<Component_Vexa_DrawnObjectIcon> ItemIcon = [];
    public List<Label> Title = [], Rarity = [];
    public List<Node> SelectionBackground = [], sleepers = [];
    public Node OkayButton = null!, ask = null!;

    int selected = -1;

    public override void InitPanel() => InitAsPopup(cycle: UICycleType.Cycle);
    public override void OnShowBegin() => AudioPlayer.PlaySound("SFX_MediumCelebration_4");

    public override void OnRefresh()
    {
        for (int i = 0; i < slots.Length; i++)
            if (EggBankSheets.Offer(slots[i]) is not "" and var egg)
            {
                ItemIcon[i].Show(egg);
                var kind = MatchObjectDefinition.Definitions[egg]!;
                Title[i].Text = kind.Name;
                kind.Rarity?.FormatRarityLabel(Rarity[i], kind.Rarity.Name);
                ShowSleeper(sleepers[i], kind);
            }
        Select(-1);
    }

    /// <summary>Only its shadow.</summary>
    static void ShowSleeper(Node bubble, MatchObjectDefinition egg)
    {
        var place = bubble.Child("Who")!.Get<Component_Vexa_DrawnObjectIcon>()!;
        place.Show(egg.MatchRecipe?.m_defaultOutput.m_outputPrefabName ?? "");
        if (place.DrawnObj is { m_root: { } root }) Silhouette.Set(root, true);
    }

    void Select(int slot)
    {
        selected = slot;
        ask.IsOn = slot < 0;
        for (int i = 0; i < SelectionBackground.Count; i++) SelectionBackground[i].IsOn = sleepers[i].IsOn = i == slot;
        OkayButton.IsOn = slot >= 0;
        if (slot >= 0) AudioPlayer.PlaySound("SelectedEgg");
    }

    public void SelectFirst() => Select(0);
    public void SelectSecond() => Select(1);
    public void SelectThird() => Select(2);

    public void OnConfirmClick()
    {
        if (selected < 0) return;

        EggBankSheets.Decide(slots[selected]);
        AudioPlayer.PlaySound("ConfirmEggDecision");
        ClickCloseBtnEvent();
    }
}
