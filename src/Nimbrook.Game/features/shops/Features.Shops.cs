namespace Nimbrook;

public static partial class Features
{
    static Feature Shops() => new()
    {
        Tables =
        [
            new("things to build", BuildMenu_ItemDefinition.LoadDefinitions, Reports: LoadScriptID.BuildMenu_ItemDefinitions),
            new("things to buy", ShopMenu_ItemDefinition.LoadDefinitions, Reports: LoadScriptID.ShopMenu_ItemDefinitions),
        ],
        Buttons =
        [
            new("UberShopButton")
            {
                Icon = "icon_shop",
                Tapped = UberShopSystem.ButtonTapped,
                Seen = static () => UberShopSystem.TrackButton(QmAnalyticsHelper.ActionType.ButtonShow, "钻石商店按钮曝光"),
                After = TutorStep.Tip_ItemStore,
                News = static () => UberShopSystem.News is > 0 and var gifts ? gifts : AutoPanelC.Instance.HasAside ? HudButton.New : 0,
                Free = static () => UberShopSystem.FreeWares.Count(),
                Take = UberShopSystem.TakeFreeWares,
                Shows = static place => place.IsAHomeArea || place.IsDemonIsland || place.IsChallenge && !ChallengeLevelController.WantsQuiet && UberShopSystem.CanOpen(ShopTab.Chest),
            },
            new("OddasOffer", HudRow.Offers)                    // what she has put aside today
            {
                Shelf = Shelf.Shop, ShelfAway = Shelf.Fair, ComesFirst = true, Icon = "portrait_odda_weighs", Tapped = AutoPanelC.Instance.OpenAside, Shows = static _ => AutoPanelC.Instance.HasAside,
                TitleNow = static () => "Dialogs/Smart_Timed_Shop_Razu_Mystery_Item_Label",
                News = static () => HudButton.New, Ends = static () => AutoPanelC.Instance.AsideEnds,
            },
        ],
        OpenShop = UberShopSystem.OpenAt,
        Lessons = { [TutorStep.Tip_EggsMissing] = new(MissingEggs.State) { Then = static () => UberShopSystem.OpenAt(ShopTab.Egg) } },
        SoldAt = UberShopSystem.SoldAt,
        HasSome = static kind => Component_Vexa_BuildMenu.MenuItemDefinitions.Exists(ware => ware.ObjectDef == kind) ? LanguageManager.GetText("Mist/Shop") : null,     // later, with more stars
        WayToEggs = static () => MissingEggs.CanHaveOne ? static () => UberShopSystem.OpenAt(ShopTab.Egg) : null,
        Jumps = [new(JumpPosType.UberShop, static (_, _) => UberShopSystem.OpenUberShop()) { IsOpen = static () => !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_ItemStore), Name = "Hud/Shop" }],
        EverySecond = UberShopSystem.Refresh,
        ReadMarks = QmSaveLoad.LoadPurchaseHistory,
        Records = [new("purchases", QmSaveLoad.LoadPurchaseHistory, Reports: LoadScriptID.LoadPurchaseHistory)],
        Gallery =
        [
            new("UIPanel_BoosterShop", static () => Component_Vexa_Modal_BoosterShop.Open(QmBoosterType.BombSelected)),
            new("UIPanel_BuyGems", static () => Component_Vexa_ModalBoughtGems.Show(PremiumCurrencyPackDefinition.Definitions.First(static pack => pack.IsCurrencyPack))),
            new("UIPanel_ConfirmDailyPass_V2", static () => UIManager.Show(new ModalDefinition_DailyPassConfirm_v2([new(PrefabDB.kPrefabName_LifeFlower2, 3)],
                LanguageManager.GetText("Dialogs/BoughtGems_Title"),
                LanguageManager.GetText("Script/Dialog_BoughtGems_Body").With(80),
                LanguageManager.GetText("Dialogs/IAP_Bonus_Objects"),
                UIBtnType.Green,
                LanguageManager.GetText("UI/Btn/OK")), UILayer.Normal)),
        ],
        StoreFull = UI_ShopButton.RemindToSpend,
        Unpacked = static (site, waited) => Component_Vexa_BuildMenu.GetBuildItemDef(waited.shopBuildMenuItemDefSaveId)?.BeginAt(site),
        BeginDay = PermaCostIncManager.RestorePrices,
        PanelsToAnswer = [Consts.UIPanel_UberShopTutorial],
    };
}
