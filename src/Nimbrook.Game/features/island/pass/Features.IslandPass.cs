namespace Nimbrook;

public static partial class Features
{
    static Feature IslandPass() => new()
    {
        Tables = [new("the pass of the shore", IslandBattlePassData.Load)],
        ReadMarks = IslandBattlePassSystem.Instance.ReLoadGameFromSave,
        Records =
        [
            new("the pass of the shore", static () =>
            {
                IslandBattlePassSystem.Instance.Listen();
                IslandBattlePassSystem.Instance.ReLoadGameFromSave();
            }),
        ],
        PlaceReady = IslandBattlePassSystem.Instance.CheckReclaim,
        LeavePlace = IslandBattlePassSystem.Instance.Leave,
        Every3Seconds = IslandBattlePassSystem.Instance.CheckReclaim,
        Buttons =
        [
            new("IslandBattlePassBtn")
            {
                Shelf = Shelf.Camp,
                Order = 10,
                IconNow = static () => IslandBattlePassSystem.Instance.Picture,
                Tapped = IslandBattlePassSystem.Instance.Open,
                Shows = static place => place.IsDemonIsland && IslandBattlePassSystem.Instance.UIIsOpen,
                News = static () => IslandBattlePassSystem.Instance.WaitingCount,
                Take = static () => IslandBattlePassSystem.Instance.ReceiveAll(),
                TitleNow = static () => IslandBattlePassSystem.Instance.IslandBattlePassDataGroup!.Key_Title,
                Task = static () => ((IHalfWeekPass)IslandBattlePassSystem.Instance).ToNext,
                Note = static () => IslandBattlePassSystem.Instance.TimeLeftString,
            },
        ],
        PaidRewards = { [RewardFromType.IslandBattlePass] = static () => IslandBattlePassSystem.Instance.isBuyVip },
        Purchases = { [Billing.IslandBattlePassBillingID] = static (_, _) => UIPanel_IslandBattlePass.BuySucceedCallBack() },
        Lasting =
        [
            new(
                [Billing.IslandBattlePassBillingID],
                static () => Game.InDemonIsland && IslandBattlePassSystem.Instance is { IsOpen: true, isBuyVip: false }, IslandBattlePassSystem.Instance.BuySucceed),
        ],
        Tools =
        [
            new("next gift of the shore", IslandBattlePassSystem.Instance.ForceFinishLevel),
            new("sell a gift of the shore", static () => SellMissed(IslandBattlePassSystem.Instance)),
        ],
        Gallery =
        [
            OfShore("UIPanel_IslandBattlePass", Consts.UIPanel_IslandBattlePass), OfShore("UIPanel_DI_MergeChallenge_Notice", Consts.UIPanel_DI_MergeChallenge_Notice),
            OfShore("UIPanel_BuyIslandBP_Tips", Consts.UIPanel_BuyIslandBP_Tips), OfShore("UIPanel_ReclaimPanel_IslandBP", static () => ShowMissed(IslandBattlePassSystem.Instance, 4)),
        ],
    };

    static GalleryPanel OfShore(string name, string panel) => OfShore(name, () => UIManager.Instance.OpenUIPanel(panel));

    static GalleryPanel OfShore(string name, Action open) => new(name, () =>
    {
        IslandTools.SkipLessons();
        IslandBattlePassSystem.Instance.CheckReclaim();
        for (int step = 0; step < 3; step++) IslandBattlePassSystem.Instance.ForceFinishLevel();
        open();
    }, Consts.LEVEL_ISLAND);
}
