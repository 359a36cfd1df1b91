namespace Nimbrook;

public sealed partial class LevelData
{
    const string DefaultFirstDrop = "Dreamflower_1";

    public LevelData() { }

    public LevelData(ExcelRow row)
    {
        LevelID = row["Level ID"].String;
        MapVersion = Number(row, "Ver");
        chainNumber = Word(row, "Chain #");
        LevelCompletion_PrefabName = Word(row, "Level Completion: Prefab Needed");
        LevelCompletion_PrefabAmount = Number(row, "Level Completion: Prefab Count");
        MusicTrackIndex = Number(row, "Music");
        bannerKey = Word(row, "Key - Banner");
        mapNameKey = Word(row, "Key - Map Name Override");
        IsAHomeArea = Is(row, "Is a Home Area");
        IsChallenge = Is(row, "Challenge?");
        IsSecret = Is(row, "Secret?");
        IsTest = Is(row, "Test?");
        Saves = !Is(row, "Don't Save?");
        StartsVisible = Is(row, "Starts Visible");
        LevelLootPrefix = Word(row, "Level Loot Prefix");
        EnergyCost = Number(row, "Energy Cost");
        TomeTipID = Word(row, "Tome Tip");
        ShowArrowOnTomeTip = Is(row, "Show Arrow on Tome Tip");
        LevelStartTipID = Word(row, "Level Start Tip");
        unlocks = Words(row, "LevelUnlocks");
        SkorvinTowerID = Word(row, "Skorvin Tower ID");
        EventType = (EventTypeID)Number(row, "Event Type");
        MapTuftDisabled = Has(row, "Disable Map Tufts");
        CreationLootDisabled = Is(row, "Disable Creation Loot?");
        ShopTags = Words(row, "Shop Tags");
        ReadSound(row);
        if (!IsAHomeArea) ReadTargets(row);
        ReadCamera(row);
        ReadRewards(row);
        LoadSaveFileData();
        if (LevelID == Consts.LEVEL_HOME) HomeStats = QmSaveLoad.LoadHomeStats();
    }

    static bool Has(ExcelRow row, string column) => row.HasColumnAndHasValue(column);
    static bool Is(ExcelRow row, string column) => row.HasColumn(column) && row[column].Bool;
    static string Word(ExcelRow row, string column) => row.HasColumn(column) ? row[column].String : "";
    static string[] Words(ExcelRow row, string column) => row.HasColumn(column) ? row[column].StringArray ?? [] : [];
    static int Number(ExcelRow row, string column) => row.HasColumn(column) ? row[column].Int32 : 0;
    static float Real(ExcelRow row, string column) => row.HasColumn(column) ? row[column].Float : 0;

    void ReadSound(ExcelRow row)
    {
        int sound = Number(row, "Level Complete Sound Index");
        if (sound is >= 1 and <= 5) LevelCompleteSoundIndex = sound;
        else if (!IsAHomeArea) Log.Error($"level {LevelID} has no sound {sound} for its end");
    }

    void ReadTargets(ExcelRow row)
    {
        float Seconds(string tier) => Real(row, tier + " Mins") * 60 + Real(row, tier + " Secs");

        (TimeTarget_Good, TimeTarget_Great, TimeTarget_Epic) = (Seconds("Good"), Seconds("Great"), Seconds("Epic"));
        (ScoreTarget_Good, ScoreTarget_Great, ScoreTarget_Epic) = (Number(row, "Good Score"), Number(row, "Great Score"), Number(row, "Epic Score"));
    }

    void ReadCamera(ExcelRow row)
    {
        HasStartCameraVars = Has(row, "Start X") && Has(row, "Start Y") && Has(row, "Zoom 16x9");
        if (!HasStartCameraVars) return;

        StartCameraVars = new(Real(row, "Start X"), Real(row, "Start Y"), Real(row, "Zoom 16x9"));
        StartZoom4x3Override = Real(row, "Zoom 4x3");
    }

    void ReadRewards(ExcelRow row)
    {
        FreeRewardEgg = Object(row, "Basic Reward Egg");
        RareRewardEgg = Object(row, "Rare Reward Egg");
        FreeCoin1 = Object(row, "Free Coin 1");
        if (Has(row, "Free Coin Count Range")) FreeCoin_CountRange = row["Free Coin Count Range"].RangeI;
        FreeReward_Chance1 = Object(row, "Free Reward Chance 1");
        FreeReward_Chance2 = Object(row, "Free Reward Chance 2");
        FirstDropReward = Object(row, "FirstDropReward") ?? (MatchObjectDefinition.TryGetValue(DefaultFirstDrop, out var drop) ? drop : null);
        FirstDropRewardCount = Math.Max(1, Number(row, "FirstDropCount"));
        PremiumReward = Object(row, "Premium Loot");
        if (PremiumReward != null) PremiumRewardChance = Real(row, "Premium Loot Chance");
        EliteReward_Nest = Object(row, "Elite Reward: Egg Nest");
        ExaltedReward_Nest = Object(row, "Exalted Reward: Egg Nest");
        GoalRewardPrefab = Word(row, "Goal Reward Prefab");
        LevelProgressReward1 = Word(row, "Progress Reward 1");
        MaxFreeLoot = Number(row, "Max Free Loot");
        if (Word(row, "Timed Chest Prefix") is { Length: > 0 } chest)
            (TimedChests_BasicSize, TimedChests_BigSize) = ([chest + "T1", chest + "T2", chest + "T3"], [chest + "T1_Big", chest + "T2_Big", chest + "T3_Big"]);
        if (HasFreeRewards && (EliteReward_Nest == null || ExaltedReward_Nest == null)) Log.Error($"level {LevelID} has rewards, but not all nests");
    }

    MatchObjectDefinition? Object(ExcelRow row, string column)
    {
        if (!Has(row, column)) return null;
        if (MatchObjectDefinition.TryGetValue(row[column].String, out var found)) return found;

        Log.Error($"level {LevelID}, {column}: there is no object {row[column].String}");
        return null;
    }
}
