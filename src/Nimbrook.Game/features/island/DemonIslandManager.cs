using System.Text.Json;

namespace Nimbrook;

/// <summary>What is kept of the island outside its map: whether the player has found it, when its castles are ready, and how far its mist has lifted.</summary>
public sealed partial class DemonIslandManager : SingletonClass<DemonIslandManager>
{
    public const string HornPrefabName = Consts.Horn;

    static readonly TimeSpan offset = TimeC.Cn.Epoch - DateTime.UnixEpoch;     // of the game's clock

    /// <summary>From when each castle can be collected, by its template.</summary>
    public Dictionary<string, DateTime> IslandCastleWorksheet { get; private set; } = [];

    /// <summary>No mist lies over its jetty any more, or the camp was bright enough for that once: then it stays open.</summary>
    public bool IsOpen => CanCrossOver || Game.InHomeCampArea && !Game.Visiting && IsJettyFree || LocalSaveManager.GetBool(Consts.DIM_CompleteDragonPower, false);

    /// <summary>The Glow at which the mist over the old jetty can be opened. It stands with the goals of the camp.</summary>
    public static int openPowerNeeded =>
        LevelDataManager.LevelData.TryGetValue(Consts.LEVEL_HOME, out var camp) && camp.FogGoals.TryGetValue(FogGroupID.Z3, out var jetty)
            ? jetty.TimesToComplete
            : int.MaxValue;

    /// <summary>Of the camp, also for those who ask while the player is away.</summary>
    public static int GlowAtHome => Game.InAHomeArea ? DrawnObject.TotalDragonPower : LocalDB.GetHomeDataBeforeEnterLevel()[0];

    /// <summary>With the player's records.</summary>
    public void LoadData() => IslandCastleWorksheet = ReadCastleTimes(LocalSaveManager.GetString(Consts.DIM_NextCastleTime, ""));

    /// <summary>True as soon as the camp glows brightly enough. The craftsmen begin rested.</summary>
    public bool TryOpen()
    {
        if (IsOpen || GlowAtHome < openPowerNeeded) return IsOpen;

        App.Settings.Transaction(() =>
        {
            LocalSaveManager.SetBool(Consts.DIM_CompleteDragonPower, true);
            Currencies.IslandEnergy = Math.Max(Currencies.IslandEnergy, Currencies.GetCurrencyCaps(CurrencyID.IslandEnergy));
            QmSaveLoad.TrySaveOrUpload(false, true);
        });
        return true;
    }

    static Dictionary<string, DateTime> ReadCastleTimes(string saved)
    {
        if (saved == "") return [];

        try { return (JsonSerializer.Deserialize<Dictionary<string, DateTimeOffset>>(saved) ?? []).ToDictionary(static castle => castle.Key, static castle => castle.Value.ToOffset(offset).DateTime); }
        catch (JsonException error)
        {
            Log.Error(error, "the times of the castles cannot be read, they begin anew:");
            return [];
        }
    }

    /// <summary>The castle can be collected from then on.</summary>
    public void UpdateCastleTime(string castleName, DateTime nextTime)
    {
        IslandCastleWorksheet[castleName] = nextTime;
        var times = IslandCastleWorksheet.ToDictionary(
            static castle => castle.Key, static castle => new DateTimeOffset(DateTime.SpecifyKind(castle.Value, DateTimeKind.Unspecified), offset));
        LocalSaveManager.SetString(Consts.DIM_NextCastleTime, JsonSerializer.Serialize(times));
    }

    /// <summary>Something on the island can be taken.</summary>
    public bool HaveIslandRewardTip => IslandBattlePassSystem.Instance.TaskFinishedButNotReceived || IslandCastleWorksheet.Values.Any(static ready => ready <= TimeC.Cn.Now);

    /// <summary>Vigour that was bought flies to its counter, or at home to the way across. It is the player's already.</summary>
    public static void GetIslandEnergyEffect(Node from, int count)
    {
        if (Game.InDemonIsland) UIPanel_MainPanel.ShowGain(CurrencyID.IslandEnergy, count, from);
        else UICollectEffect.StartPlay(UICollectEffectType.IslandEnergy, from, UIPanel_MainPanel.Current.Alive()?.WayTo("EventPullDataBtn"), count);
    }

    /// <summary>The player has never been there, or something lies ready.</summary>
    public bool IsCalling => CanCrossOver && (IsPending(TutorStep.Tip_DemonIsland_Craftsman) || HaveIslandRewardTip);

    /// <summary>With what has come since the player was there.</summary>
    public bool FullIslandEnergy
    {
        get
        {
            Currencies.UpdateIslandEnergyFromAppointment();
            return Currencies.IsFull(CurrencyID.IslandEnergy);
        }
    }

    /// <summary>The area on which the player works: the last one that he has opened, from DI1 on.</summary>
    public FogGroupID CurrentFog
    {
        get => (FogGroupID)Math.Max((int)FogGroupID.DI1, LocalSaveManager.GetInt(CurrentFogKey, 0));
        set => LocalSaveManager.SetInt(CurrentFogKey, (int)value);
    }

    const string CurrentFogKey = "LJ_CFK";

    public void UpdateFogArea_Horn(FogGroupID group) => LocalSaveManager.SetString(Consts.DIM_FogAreaHorn, group.ToString());

    public RewardItemSystem.RewardGroup? GetCastleUnlockReward(string castleName) => DemonIslandCastleDefinition.GetCastleUnlockReward(castleName);
}
