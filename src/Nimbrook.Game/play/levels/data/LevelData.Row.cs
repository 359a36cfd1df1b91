using System.Globalization;

namespace Nimbrook;

public sealed partial class LevelData
{
    const string DefaultFirstDrop = "Dreamflower_1";

    public LevelData() { }

    public LevelData(ExcelRow row)
    {
        LevelID = row["Level ID"].String;
        MapVersion = row.Cell("Ver").Int32;
        chainNumber = row.Cell("Chain #").String;
        LevelCompletion_PrefabName = row.Cell("Level Completion: Prefab Needed").String;
        LevelCompletion_PrefabAmount = row.Cell("Level Completion: Prefab Count").Int32;
        MusicTrackIndex = row.Cell("Music").Int32;
        bannerKey = row.Cell("Key - Banner").String;
        mapNameKey = row.Cell("Key - Map Name Override").String;
        IsAHomeArea = row.Cell("Is a Home Area").Bool;
        IsChallenge = row.Cell("Challenge?").Bool;
        IsSecret = row.Cell("Secret?").Bool;
        IsTest = row.Cell("Test?").Bool;
        Saves = !row.Cell("Don't Save?").Bool;
        StartsVisible = row.Cell("Starts Visible").Bool;
        LevelLootPrefix = row.Cell("Level Loot Prefix").String;
        EnergyCost = row.Cell("Energy Cost").Int32;
        TomeTipID = row.Cell("Tome Tip").String;
        ShowArrowOnTomeTip = row.Cell("Show Arrow on Tome Tip").Bool;
        LevelStartTipID = row.Cell("Level Start Tip").String;
        unlocks = row.Cell("LevelUnlocks").StringArray ?? [];
        GlowToOpen = row.Cell("Glow to Open").Int32;
        SkorvinTowerID = row.Cell("Skorvin Tower ID").String;
        ReadEnemies(row);
        EventType = (EventTypeID)row.Cell("Event Type").Int32;
        Ground = GroundOf(row);
        MapTuftDisabled = row.HasColumnAndHasValue("Disable Map Tufts");
        CreationLootDisabled = row.Cell("Disable Creation Loot?").Bool;
        ShopTags = row.Cell("Shop Tags").StringArray ?? [];
        ReadSound(row);
        if (!IsAHomeArea) ReadTargets(row);
        if (IsChallenge) ReadChallenge(row);
        ReadCamera(row);
        ReadRewards(row);
        ReadWind(row);
        LoadSaveFileData();
        if (LevelID == Consts.LEVEL_HOME) HomeStats = QmSaveLoad.LoadHomeStats();
        else if (IsDemonIsland) HomeStats = QmSaveLoad.LoadIslandStats();
    }

    /// <summary>The colour of land, as the column "Ground" has it: hue, saturation, brightness.</summary>
    internal static Material? GroundOf(ExcelRow row) =>
        row.Cell("Ground").StringArray is [var hue, var saturation, var brightness] ? new(HSV.HSV_Material) { Hue = Number(hue), Saturation = Number(saturation), Brightness = Number(brightness) } : null;

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    void ReadSound(ExcelRow row)
    {
        int sound = row.Cell("Level Complete Sound Index").Int32;
        if (sound is >= 1 and <= 5) LevelCompleteSoundIndex = sound;
        else if (!IsAHomeArea) Log.Error($"level {LevelID} has no sound {sound} for its end");
    }

    void ReadTargets(ExcelRow row)
    {
        float Seconds(string tier) => row.Cell(tier + " Mins").Float * 60 + row.Cell(tier + " Secs").Float;

        (TimeTarget_Good, TimeTarget_Great, TimeTarget_Epic) = (Seconds("Good"), Seconds("Great"), Seconds("Epic"));
        (ScoreTarget_Good, ScoreTarget_Great, ScoreTarget_Epic) = (row.Cell("Good Score").Int32, row.Cell("Great Score").Int32, row.Cell("Epic Score").Int32);
    }

    void ReadCamera(ExcelRow row)
    {
        HasStartCameraVars = row.HasColumnAndHasValue("Start X") && row.HasColumnAndHasValue("Start Y") && row.HasColumnAndHasValue("Zoom 16x9");
        if (!HasStartCameraVars) return;

        StartCameraVars = new(row.Cell("Start X").Float, row.Cell("Start Y").Float, row.Cell("Zoom 16x9").Float);
        StartZoom4x3Override = row.Cell("Zoom 4x3").Float;
    }

    void ReadRewards(ExcelRow row)
    {
        FreeRewardEgg = Object(row, "Basic Reward Egg");
        RareRewardEgg = Object(row, "Rare Reward Egg");
        FreeCoin1 = Object(row, "Free Coin 1");
        if (row.HasColumnAndHasValue("Free Coin Count Range")) FreeCoin_CountRange = row["Free Coin Count Range"].RangeI;
        FreeReward_Chance1 = Object(row, "Free Reward Chance 1");
        FreeReward_Chance2 = Object(row, "Free Reward Chance 2");
        FirstDropReward = Object(row, "FirstDropReward") ?? (MatchObjectDefinition.TryGetValue(DefaultFirstDrop, out var drop) ? drop : null);
        FirstDropRewardCount = Math.Max(1, row.Cell("FirstDropCount").Int32);
        PremiumReward = Object(row, "Premium Loot");
        if (PremiumReward != null) PremiumRewardChance = row.Cell("Premium Loot Chance").Float;
        EliteReward_Nest = Object(row, "Elite Reward: Egg Nest");
        ExaltedReward_Nest = Object(row, "Exalted Reward: Egg Nest");
        GoalRewardPrefab = row.Cell("Goal Reward Prefab").String;
        LevelProgressReward1 = row.Cell("Progress Reward 1").String;
        MaxFreeLoot = row.Cell("Max Free Loot").Int32;
        if (row.Cell("Timed Chest Prefix").String is { Length: > 0 } chest)
            (TimedChests_BasicSize, TimedChests_BigSize) = ([chest + "T1", chest + "T2", chest + "T3"], [chest + "T1_Big", chest + "T2_Big", chest + "T3_Big"]);
        if (HasFreeRewards && (EliteReward_Nest == null || ExaltedReward_Nest == null)) Log.Error($"level {LevelID} has rewards, but not all nests");
    }

    MatchObjectDefinition? Object(ExcelRow row, string column)
    {
        if (!row.HasColumnAndHasValue(column)) return null;
        if (MatchObjectDefinition.TryGetValue(row[column].String, out var found)) return found;

        Log.Error($"level {LevelID}, {column}: there is no object {row[column].String}");
        return null;
    }
}
