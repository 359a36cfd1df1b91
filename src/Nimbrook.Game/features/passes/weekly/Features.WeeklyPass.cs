namespace Nimbrook;

public static partial class Features
{
    static Feature WeeklyPass() => new()
    {
        Tables = [new("the merge challenge", MiniBattlePassData.Load)],
        Records =
        [
            new("the merge challenge", static () =>
            {
                MiniBattlePassSystem.Instance.Listen();
                MiniBattlePassSystem.Instance.ReLoadGameFromSave();
            }),
        ],
        Every3Seconds = MiniBattlePassSystem.Instance.CheckReclaim,
        NewDay = MiniBattlePassSystem.Instance.CheckReclaim,
        Buttons = [new("MiniBattlePassBtn") { Shows = static place => place.IsAHomeArea && MiniBattlePassSystem.Instance.UIIsOpen }],
        Jumps = [new(JumpPosType.MergeChallenge, static (_, _) => MiniBattlePassSystem.Instance.Open()) { IsOpen = static () => MiniBattlePassSystem.Instance.UIIsOpen }],
        Purchases =
        {
            [Billing.MiniBattlePassPlusBillingID] = static (_, _) => MiniBattlePassSystem.Instance.BuySucceed(),
            [Billing.MiniBattlePassWithoutLeafBillingID] = static (_, _) => MiniBattlePassSystem.Instance.BuySucceed(),
        },
        Tools =
        [
            new("begin the merge challenge", static () => MiniBattlePassSystem.Instance.Begin()),
            new("next gift of the merge challenge", MiniBattlePassSystem.Instance.ForceFinishLevel),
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
            new("UIPanel_MergeChallenge_Notice", static () =>
            {
                DrawnObject.TotalDragonPower = 18;
                MiniBattlePassSystem.Instance.CheckReclaim();
                UIManager.Instance.OpenUIPanel(Consts.UIPanel_MergeChallenge_Notice);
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
