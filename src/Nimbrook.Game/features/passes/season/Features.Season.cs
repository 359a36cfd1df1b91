using CorvaneGames.Nimbrook.Activity;

namespace Nimbrook;

public static partial class Features
{
    static Feature Season() => new()
    {
        Packs = static () => [new(Billing.BattlePassBillindIDGold), BattlePassActivity.Instance.VipExtraPack],
        PanelsToAnswer = [Consts.UIPanel_ReclaimPanel_BP],
        Tables = [new("levels of the season pass", BattlePassData.LoadBattlePassDataNew), new("brooklings of the months", BattlePassElfConfig.LoadBattlePassElfConfig)],
        ReadMarks = static () =>
        {
            CompetitionSeason.Instance.ReLoadGameFromSave();
            BattlePassActivity.Instance.ReLoadGameFromSave();
        },
        Records =
        [
            new("season", CompetitionSeason.Instance.ReLoadGameFromSave),
            new("season pass", static () =>
            {
                BattlePassActivity.Instance.InitGameAction();
                BattlePassActivity.Instance.ReLoadGameFromSave();
            }),
        ],
        Every3Seconds = CompetitionSeason.Instance.UpdateSeason,
        Buttons =
        [
            new("BattlePassBar")
            {
                Shelf = Shelf.Events,
                IconNow = static () => BattlePassData.GetCustomIcon(BattlePassActivity.Instance.monthlyIndex),
                News = static () => BattlePassActivity.Instance.CanReceiveCount,
                Take = static () => BattlePassActivity.Instance.ReceiveAll(),
                Task = static () => BattlePassActivity.Instance.TaskOnCard,
                Tapped = BattlePassSystem.ClickBattlePassBtn,
                Shows = static place => place.IsAHomeArea && !GameCfgC.IsBlockPayment(),
                After = TutorStep.Tip_BattlePass,
            },
        ],
        Jumps = [new(JumpPosType.BattlePass, static (_, _) => BattlePassSystem.ClickBattlePassBtn()) { IsOpen = static () => BattlePassActivity.IsOpen, Name = "Board/BattlePassBar" }],
        PaidRewards = { [RewardFromType.BigBattlePass] = static () => BattlePassActivity.Instance.m_isPayGoldPass },
        Lessons = { [TutorStep.Tip_BattlePass] = Lesson.When(static () => Lessons.KnowsCamp && !CompetitionSeason.Instance.IsEnding) },
        LessonActions = { [Brevin.ActionName.BattlePass_ShowNewElfIntro] = static () => UIManager.Instance.TryShowTipActionWithoutUI(false, BattlePassSystem.IntroduceElf) },
        Purchases =
        {
            [Billing.BattlePassBillindIDDefault] = static (_, _) => BattlePassActivity.Instance.OnPayGoldPass(),
            [Billing.BattlePassBillindIDTest1] = static (_, _) => BattlePassActivity.Instance.OnPayGoldPass(),
            [Billing.BattlePassBillindIDTest2] = static (_, _) => BattlePassActivity.Instance.OnPayGoldPass(),
            [Billing.BattlePassBillindIDGold] = static (_, _) => BattlePassActivity.Instance.OnPayGoldPass_VIP(),
            [Billing.BattlePassDLCBillingID] = static (_, _) => BattlePassActivity.Instance.OnPayVipDLC(),
        },
        Lasting = BattlePassActivity.Instance.Lasting,
        Tools = [new("next level of the season pass", BattlePassActivity.Instance.FinishTask), new("sell a level of the season", static () => SellMissed(CompetitionSeason.Instance))],
        Gallery =
        [
            new("UIPanel_BattlePass", static () =>
            {
                CompetitionSeason.Instance.UpdateSeason();
                for (int level = 0; level < 7; level++) BattlePassActivity.Instance.FinishTask();
                BattlePassSystem.ClickBattlePassBtn();
            }),
            new("UIPanel_ReclaimPanel_BP", static () =>
            {
                CompetitionSeason.Instance.UpdateSeason();
                ShowMissed(CompetitionSeason.Instance, 0);
            }),
        ],
    };
}
