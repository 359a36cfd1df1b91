using System.Reflection;

namespace Nimbrook;

/// <summary>What developers give themselves. Each public method is a command of their console, and a button of their desk when it needs no value. Its answer is shown.</summary>
static partial class Cheats
{
    const int ManyGems = 10_000, ManyBalls = 22, StarsOfWin = 3, ScoreOfWin = 100, StepsOfStarter = 6, KindsOfStarter = 3;

    public static readonly MethodInfo[] All = typeof(Cheats).GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly);

    internal static IEnumerable<DeveloperTool> Tools => All.Where(static cheat => Array.TrueForAll(cheat.GetParameters(), static value => value.HasDefaultValue))
        .Select(static cheat => new DeveloperTool(cheat.Name, () => Tell((string)cheat.Invoke(null, [.. cheat.GetParameters().Select(static value => value.DefaultValue)])!)));

    internal static void Tell(string answer) => Toast.ShowTip(answer, InfoTextColorID.Green, Toast.TextTypeID.Text);

    public static string Give(string prefabName, int count = 1)
    {
        if (!MatchObjectDefinition.ContainsKey(prefabName)) return $"there is no {prefabName}";

        for (int i = 0; i < count; i++) DrawnObject.CreateInFreeCell(prefabName).Forget();
        return $"{count} {prefabName}";
    }

    public static string Saved(string key) => LocalSaveManager.ValueOf(key) is { } value ? $"{key}: {value}" : $"nothing is stored under {key}";

    public static string AddGems(int amount = ManyGems)
    {
        Currencies.UpdateCurrencyAmount(CurrencyID.Premium, amount, isNewGame: false, forceAdd: false, nameof(Cheats));
        return $"+{amount} gems";
    }

    public static string AddLifeOrb() => Give("Life_Orb_9_Root");

    public static string AddIslandGoods()
    {
        AddGems();
        return Give("Dragon_Green_1_Root");
    }

    public static string AddClipTicket()
    {
        Rewards.Give([new(ADTicketManager.TicketObjectPrefabName, 1)], RewardFromType.Default);
        return "a ticket for a clip";
    }

    public static string CompleteOneStarGoal()
    {
        if (GoalManager.StarGoals is not [var goal, ..]) return "there is no goal here";

        goal.SetSatisfactionCount(goal.TimesToComplete);
        return goal.ToString();
    }

    /// <summary>Each as if it had been won once; better results go, too.</summary>
    public static string FinishAllLevel()
    {
        App.Settings.Transaction(() =>
        {
            foreach (var level in LevelDataManager.LevelData.Values)
            {
                if (!level.EverCompleted) Game.Instance.m_levelIDJustCompletedForFirstTime = level.LevelID;
                (level.TimesWon, level.BestTime, level.MaxStarsAchieved, level.HighScore) = (1, 1, StarsOfWin, ScoreOfWin);
                QmSaveLoad.SaveLevelStats(level.GetSaveDataObject(), level.LevelID);
            }
        });
        Game.Instance.Request_LoadWorldMap();
        return "all islets are won";
    }

    /// <summary>Each with one flower. Until the next start no gift joins another one in its ball.</summary>
    public static string CreateManyLootBalls()
    {
        UIManager.Instance.CloseAllUI();
        GoodsShipManager.mostInBall = 1;
        for (int i = 0; i < ManyBalls; i++) GoodsShipManager.Instance.LetWait(RewardPlace.Home, RewardFromType.None, [new("Dreamflower_1", "", false)]);
        return $"{ManyBalls} balls";
    }

    public static string ChangePrimaryPackProgress() => $"the starter pack is at step {Next(Consts.PP_Progress, StepsOfStarter)}";
    public static string ChangePrimaryPackType() => $"the starter pack is of kind {Next(Consts.PP_LastType, KindsOfStarter)}";

    static int Next(string key, int count)
    {
        int next = (LocalSaveManager.GetInt(key, 0) + 1) % count;
        LocalSaveManager.SetInt(key, next);
        return next;
    }

    /// <summary>As if so much had been paid, in yuan.</summary>
    public static string ChangeTotalPurchase(float amount)
    {
        Billing.CountPaid(amount);
        return $"{InnerMetrics.TotalPurchasePrice} paid so far";
    }

    public static string ResetAllPay()
    {
        Billing.ForgetPaid();
        return "nothing was ever paid";
    }

    public static string ShowAchievements()
    {
        QuenbySdk.ShowAchievement();
        return "what the channel has counted";
    }

    public static string AddAchievementSteps(string id = "test", int steps = 1)
    {
        QuenbySdk.AchievementAddSteps(id, steps);
        return $"{id}: {steps} more";
    }

    public static string SetAchievementSteps(string id = "test", int steps = 0)
    {
        QuenbySdk.AchievementSetSteps(id, steps);
        return $"{id}: {steps}";
    }

    public static string ReachAchievement(string id = "test1")
    {
        QuenbySdk.AchievementReach(id);
        return $"{id}: reached";
    }
}
