namespace Nimbrook;

/// <summary>
/// Odda's barge lies in the camp and wants something each day. Whoever has handed it in reaches a row of her pass, and she rests until midnight.
/// What is asked for, given, reached and taken stands here; barge and panels only show it.
/// </summary>
public sealed partial class DailyQuestManager : SingletonClass<DailyQuestManager>
{
    const string DATA_FILE_NAME = "DailyQuests";
    const int Greetings = 10, DaysOfPatience = 2;

    static int greeting;                                // the last one, from 1

    List<DailyQuestData> allData = [];

    public DailyQuest quest { get; private set; } = new();

    /// <summary>A new number whenever something has changed that is shown.</summary>
    public int Changes { get; private set; }

    public void Load()
    {
        allData = new ExcelTextDatabase().InitByResources(DATA_FILE_NAME).Rows.ConvertAll(static row => new DailyQuestData(row));
        DailyQuestRewardData.Load();
    }

    public DailyQuestData? GetQuestDataById(string questId) => allData.Find(row => row.questId == questId);

    /// <summary>Closed where nothing can be bought, and before the first visit.</summary>
    public bool CanEnable => !GameCfgC.IsBlockPayment() && quest is { numOfTimesPlayerEnteredCamp: >= 1, hasFeature: true };
    public bool IsEnabled => !GameCfgC.IsBlockPayment() && quest.isEnabled;

    /// <summary>Each time the player has come home, once he has won.</summary>
    public void OnEnterCamp()
    {
        if (!Game.InHomeCampArea || !LevelDataManager.Level1EverCompleted || !Lessons.HasComeHome(Lessons.NextMorning)) return;

        quest.numOfTimesPlayerEnteredCamp++;
        if (!CanEnable) return;

        if (!quest.isEnabled) Enable();
        if (IsCompleted) CompleteQuest();
        if (IsBegun && (GetQuestDataById(quest.activeQuestInfo!.questId) == null || IsStuck)) ChooseNewQuest();     // an update may have taken it from her list
        CheckReclaim();
        CheckAndChooseNewQuest();
        MapElementsManager.LoadDailyQuestPrefab();
        QmAnalyticsHelper.TrackBillStatistics("DailyQuest", QmAnalyticsHelper.ActionType.Show, Billing.GetBillingTitle($"{BillingID}"), $"{BillingID}");
    }

    /// <summary>The first trade, and with it the pass.</summary>
    void Enable()
    {
        quest.isEnabled = true;
        StartNext();
    }

    // Today's trade

    public bool HasQuest => quest.activeQuestInfo != null;
    bool IsBegun => quest.activeQuestInfo is { collectedItemCount: > 0 };
    public bool IsCompleted => quest.activeQuestInfo is { } trade && trade.collectedItemCount >= trade.requestedItemCount;
    public int GetRequestItemCount => quest.activeQuestInfo?.requestedItemCount ?? 0;
    public int GetCollectedItemCount => quest.activeQuestInfo?.collectedItemCount ?? 0;
    public int GetRemainingItemCount => Math.Max(0, GetRequestItemCount - GetCollectedItemCount);
    public int GetNumOfHelp => quest.numOfQuestsCompleted;
    public string GetRequestItemPrefab => quest.activeQuestInfo?.requestedItemId ?? "";
    public MatchObjectDefinition? GetRequestedItemDefinition => MatchObjectDefinition.GetDefinition(GetRequestItemPrefab);
    public MatchObjectDefinition? GetRewardItemDefinition => MatchObjectDefinition.GetDefinition(quest.activeQuestInfo?.rewardedItemId);
    public int GetBonusChance => (int)MathF.Round(quest.activeQuestInfo?.bonusChance ?? 0);
    public string GetQuestText => LanguageManager.GetText($"Script/{quest.activeQuestInfo?.questTextKey}");

    /// <summary>Whoever comes to Odda hears something else each time.</summary>
    public static string GetRandomQuestText => LanguageManager.GetText($"Script/{NextGreeting()}");

    static string NextGreeting()
    {
        greeting = (greeting + Globals.RandomInt(0, Greetings - 2)) % Greetings + 1;
        return $"Daily_Quest_Giver_Intro_{greeting:00}";
    }

    public bool ShouldRefresh => TimeC.Helper.IsLaterDay(quest.lastRefreshTime);

    /// <summary>Until the next one.</summary>
    public static TimeSpan GetTimeRemaining => TimeC.Helper.CountDownToTomorrow();
    public static string GetTimeRemainingFormatted => UIGlobal.GetFormatTime(GetTimeRemaining);

    /// <summary>Of the rest: 1 when she has just fallen asleep.</summary>
    public float GetFractionOfTimeLeft => quest.lastRefreshTime.Date.AddDays(1) - quest.lastRefreshTime is { Ticks: > 0 } all ? (float)Math.Clamp(GetTimeRemaining / all, 0, 1) : 1;

    /// <summary>Once a day. One for which she has taken something stays until she has all of it, and the next one follows at once. True when there is another one.</summary>
    public bool CheckAndChooseNewQuest()
    {
        if (!IsEnabled || !ShouldRefresh || IsBegun || ChooseNewQuest() == null) return false;

        CheckReclaim();
        return true;
    }

    /// <summary>For days she has waited for the rest of it, and nothing in the camp brings any.</summary>
    bool IsStuck => (TimeC.Cn.Now.Date - quest.lastRefreshTime.Date).Days >= DaysOfPatience
        && GetRequestedItemDefinition is { } thing
        && !Wishes.CanBeGiven(thing, GetRemainingItemCount);

    /// <summary>What she has of one that she gives up comes back, or she keeps to it.</summary>
    public DailyQuestActiveInfo? ChooseNewQuest()
    {
        if (allData.Count == 0) return null;
        if (!IsBegun) return Choose();

        var given = quest.activeQuestInfo!;
        return OfferClaim.Run(() =>
        {
            Rewards.Give([new(given.requestedItemId, given.collectedItemCount)], RewardFromType.None, RewardPlace.Board);
            Choose();
        }) ? quest.activeQuestInfo : null;
    }

    /// <summary>Something that a player of this strength can have, and not the same as the last time if there is a choice.</summary>
    DailyQuestActiveInfo Choose()
    {
        if (quest.activeQuestInfo is { } last) quest.previousQuestId = last.questId;

        int won = LevelDataManager.GetNumLevelsWon();
        var pool = allData.FindAll(row => row.levelRange.Contains(won));
        if (pool.Count > 1) pool.RemoveAll(row => row.questId == quest.previousQuestId);
        var known = pool.FindAll(static row => DrawnObject.GetDefObject(row.requestedItemId)?.Exists(static one => !one.InFog) == true);
        if (known.Count > 0) pool = known;              // nobody is asked for what he has never seen
        var near = pool.FindAll(static row => MatchObjectDefinition.GetDefinition(row.requestedItemId) is { } thing && Wishes.CanBeGiven(thing, row.requestItemCount.Max));
        if (near.Count > 0) pool = near;                // nor for what nothing brings yet
        var chosen = Draw(pool) ?? pool.FirstOrDefault() ?? allData[0];

        KeepLast();
        quest.activeQuestInfo = new()
        {
            questId = chosen.questId, questTextKey = NextGreeting(),
            requestedItemId = chosen.requestedItemId, requestedItemCount = Math.Max(1, chosen.requestItemCount.Random()),
            rewardedItemId = Globals.RandomElement(Globals.TryGetLoot(chosen.rewardLootID)?.GetAllLoots() ?? []) ?? "", rewardItemCount = chosen.rewardItemCount,
            bonusItemId = Globals.RandomElement(Globals.TryGetLoot(chosen.bonusLootID)?.GetAllLoots() ?? []) ?? "", bonusItemCount = chosen.bonusItemCount,
            bonusChance = chosen.bonusChance * 100,
        };
        (quest.lastRefreshTime, quest.playerHasLookedAtQuest) = (TimeC.Cn.Now, false);
        Changed();
        return quest.activeQuestInfo;
    }

    static DailyQuestData? Draw(List<DailyQuestData> pool)
    {
        var bag = new ChanceBag<DailyQuestData>();
        foreach (var row in pool.Where(static row => row.weight > 0)) bag.Add(row, row.weight);
        return bag.Random();
    }

    public void OnQuestPopupOpen()
    {
        if (quest.playerHasLookedAtQuest) return;

        quest.playerHasLookedAtQuest = true;
        Changed();
    }

    /// <summary>It is stored with the place, like all that the player has done there.</summary>
    void Changed()
    {
        Changes++;
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: false);
    }

    public void OnSave(SaveData_PlayerData data) => data.m_dailyQuest = new()
    {
        quest = quest.Copy(), IsBuyVip = IsBuyVip, FinishedRewardCount = FinishedRewardCount, LastBPRefreshTime = LastBPRefreshTime,
        VipRewardGroupIndex = VipRewardGroupIndex, RewardStatus = RewardStatus, LastRewardGroupCount = DailyQuestRewardData.VipDataGroups.Count,
    };

    public void OnLoad(SaveData_PlayerData data)
    {
        var record = data.m_dailyQuest ?? new();
        quest = OfToday(record.quest);
        quest.hasFeature = NimbrookAppConfig.DAILY_QUEST_ENABLED;       // also for those who played before there was a barge
        LoadPass(record);
        Changes++;
    }
}
