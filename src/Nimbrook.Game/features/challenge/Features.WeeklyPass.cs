namespace Nimbrook;

public static partial class Features
{
    static Feature WeeklyPass() => new()
    {
        Packs = static () => [new(Billing.MiniBattlePassWithoutLeafBillingID), new(Billing.MiniBattlePassPlusBillingID)],
        PanelsToAnswer = [Consts.UIPanel_ReclaimPanel_MiniBP],
        Tables = [new("the merge challenge", MiniBattlePassData.Load)],
        ReadMarks = MiniBattlePassSystem.Instance.ReLoadGameFromSave,
        Records =
        [
            new("the merge challenge", static () =>
            {
                MiniBattlePassSystem.Instance.Listen();
                MiniBattlePassSystem.Instance.ReLoadGameFromSave();
            }),
        ],
        Every3Seconds = MiniBattlePassSystem.Instance.CheckReclaim,
        Buttons =
        [
            new("MiniBattlePassBtn")
            {
                Shelf = Shelf.Week,
                IconNow = static () => MiniBattlePassSystem.Instance.Picture,
                Tapped = static () => MiniBattlePassSystem.Instance.Open(),
                TitleNow = static () => MiniBattlePassSystem.Instance.MiniBattlePassDataGroup!.Key_Title,
                Task = static () => MiniBattlePassSystem.Instance.TaskText,
                News = static () => MiniBattlePassSystem.Instance is { WaitingCount: 0, UIFlashOpen: true } ? HudButton.New : MiniBattlePassSystem.Instance.WaitingCount,
                Take = static () => MiniBattlePassSystem.Instance.ReceiveAll(),
                Shows = static place => place.IsAHomeArea && MiniBattlePassSystem.Instance.UIIsOpen,
            },
            Icon_BasePack.Of("MergeChallengeGiftBtn", 83, "flower_6", UI_MergeChallengeGift_Btn.Open,
                isOpen: static () => UI_MergeChallengeGift_Btn.IsRunning && !UI_MergeChallengeGift_Btn.AllGiftPurchase,
                ends: static () => MiniBattlePassSystem.Instance.ReclaimTime),
        ],
        Jumps = [new(JumpPosType.MergeChallenge, static (_, _) => MiniBattlePassSystem.Instance.Open()) { IsOpen = static () => MiniBattlePassSystem.Instance.UIIsOpen, Name = "Challenge/Update" }],
        PaidRewards = { [RewardFromType.MiniBattlePass] = static () => MiniBattlePassSystem.Instance.isBuyVip },
        Purchases =
        {
            [Billing.MiniBattlePassGiftBillindIDLeft] = UI_MergeChallengeGift_Btn.BuySucceed,
            [Billing.MiniBattlePassGiftBillindIDRight] = UI_MergeChallengeGift_Btn.BuySucceed,
            [Billing.MiniBattlePassPlusBillingID] = static (_, _) => MiniBattlePassSystem.Instance.BuySucceed(),
            [Billing.MiniBattlePassWithoutLeafBillingID] = static (_, _) => MiniBattlePassSystem.Instance.BuySucceed(),
        },
        Lasting =
        [
            new(
                [Billing.MiniBattlePassPlusBillingID, Billing.MiniBattlePassWithoutLeafBillingID],
                static () => MiniBattlePassSystem.Instance is { IsOpen: true, isBuyVip: false }, MiniBattlePassSystem.Instance.BuySucceed),
        ],
        Tools =
        [
            new("begin the merge challenge", static () => MiniBattlePassSystem.Instance.Begin()),
            new("flowers to merge", static () =>
            {
                for (int i = 0; i < 3; i++) DrawnObject.CreateInFreeCell("Dreamflower_4").Forget();
            }),
            new("next gift of the merge challenge", MiniBattlePassSystem.Instance.ForceFinishLevel),
            new("sell a gift of the merge challenge", static () => SellMissed(MiniBattlePassSystem.Instance)),
            new("news of the merge challenge", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_MiniBPUpdate)),
        ],
        Gallery =
        [
            new("UIPanel_MergeChallenge", static () =>
            {
                BeginChallenge();
                MiniBattlePassSystem.Instance.ReceiveAll();
                MiniBattlePassSystem.Instance.ForceFinishLevel();
                MiniBattlePassSystem.Instance.OpenMainPanel(auto: false);
            }),
            new("UIPanel_MergeChallengeGift", static () =>
            {
                BeginChallenge();
                UI_MergeChallengeGift_Btn.Open();
            }),
            new("UIPanel_MergeChallenge_Notice", static () =>
            {
                DrawnObject.TotalDragonPower = 18;
                MiniBattlePassSystem.Instance.CheckReclaim();
                UIManager.Instance.OpenUIPanel(Consts.UIPanel_MergeChallenge_Notice);
            }),
            new("UIPanel_ReclaimPanel_MiniBP", static () =>
            {
                BeginChallenge();
                ShowMissed(MiniBattlePassSystem.Instance, 3);
            }),
            new("UIPanel_BuyMiniBP_Tips", static () =>
            {
                MiniBattlePassSystem.Instance.CheckReclaim();
                UIManager.Instance.OpenUIPanel(Consts.UIPanel_BuyMiniBP_Tips, UILayer.MostTop);
            }),
        ],
    };

    static void BeginChallenge()
    {
        DrawnObject.TotalDragonPower = 50;
        MiniBattlePassSystem.Instance.Begin();
        for (int step = 0; step < 2; step++) MiniBattlePassSystem.Instance.ForceFinishLevel();
    }
}
