namespace Nimbrook;

/// <summary>The three places for chests that were won in levels. They open by time, one after the other, or for gems.</summary>
public static partial class VictoryChestManager
{
    public const int chestCount = 3;

    static readonly int[] CHEST_THRESHOLDS = [199, 374];    // healed land of the camp; above it the next kind

    public static readonly VictoryChestVO[] chestsInventory = [.. Enumerable.Range(0, chestCount).Select(static _ => new VictoryChestVO())];

    /// <summary>A chest came, went or began to open.</summary>
    public static event Action? UpdatedChests;

    public static bool IsThereFreeSpace() => Array.Exists(chestsInventory, static chest => !chest.IsNotEmpty());
    public static bool IsUnlockingInProgress() => GetChestCurrentlyUnlocking() != null;
    public static VictoryChestVO? GetChestCurrentlyUnlocking() => Array.Find(chestsInventory, static chest => chest.GetState() == VictoryChestState.Unlocking);

    /// <summary>A chest that is ready keeps nobody from the next one.</summary>
    public static bool CanStartUnlocking() => !IsUnlockingInProgress();

    /// <summary>Chests wait, and none of them opens: somebody has to begin.</summary>
    public static bool WantsStart => CanStartUnlocking() && Array.Exists(chestsInventory, static chest => chest.GetState() == VictoryChestState.Locked);

    public static int CountOfReady => chestsInventory.Count(static chest => chest.GetState() == VictoryChestState.Ready);

    public static void CollectAllReady()
    {
        for (int i = 0; i < chestCount; i++)
            if (chestsInventory[i].GetState() == VictoryChestState.Ready) CollectChest(i);
    }

    /// <summary>0 to 2, by how much land the camp has healed.</summary>
    public static int GetCurrentTierIndex()
    {
        int healed = LevelDataManager.LevelData.TryGetValue(Consts.LEVEL_HOME, out var home) ? home.HomeStats?.m_healedLand ?? 0 : 0;
        return CHEST_THRESHOLDS.Count(threshold => healed > threshold);
    }

    /// <summary>Into the first free place, at once. False when the room is full. Whoever calls saves it with what he changes himself.</summary>
    public static bool AddNewChestToInventory(string prefabName)
    {
        if (Array.Find(chestsInventory, static chest => !chest.IsNotEmpty()) is not { } free) return false;

        free.Fill(prefabName);
        QmAnalyticsHelper.UpdateGetChestCount(1);
        UpdatedChests?.Invoke();
        return true;
    }

    /// <summary>False while another one opens.</summary>
    public static bool StartUnlocking(int chestIndex)
    {
        var chest = chestsInventory[chestIndex];
        if (chest.GetState() != VictoryChestState.Locked || !CanStartUnlocking()) return false;

        chest.StartUnlocking();
        QmSaveLoad.SavePlayerData(SaveData_PlayerData.GetSaveDataObject(), forceUpload: false);
        UpdatedChests?.Invoke();
        return true;
    }

    /// <summary>In gems, to have it now. Nothing for one that is ready.</summary>
    public static int GetPrice(int chestIndex)
    {
        var chest = chestsInventory[chestIndex];
        int full = chest.Definition?.TapBehavior?.OnTapGemCost ?? 0;
        return chest.GetState() switch
        {
            VictoryChestState.Locked => full,
            VictoryChestState.Unlocking => chest.GetCurrentCostWhenUnlockStarted(full),
            _ => 0,
        };
    }

    /// <summary>
    /// Takes a chest out of its place: paid if it is not ready, on the board or on its way home, and saved, when this returns true.
    /// Its first tap opens it without another price.
    /// </summary>
    public static bool CollectChest(int chestIndex)
    {
        var chest = chestsInventory[chestIndex];
        if (chest.Definition is not { } kind) return false;

        int price = GetPrice(chestIndex);
        if (price > 0 && !Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: true)) return false;
        if (Trade.Buy(CurrencyID.Premium, price, [], RewardFromType.Default, mark: () =>
        {
            if (!HandOut(kind)) return false;

            chest.SetEmpty();
            QmAnalyticsHelper.OpenChestBoxOneDayTrackEvent(1);
            if (price > 0) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.VictoryBox, price);
            return true;
        }) != TradeResult.Done) return false;

        UpdatedChests?.Invoke();
        return true;
    }

    /// <summary>The time of one has run out.</summary>
    public static void ChestIsNowReady() => UpdatedChests?.Invoke();

    static bool HandOut(MatchObjectDefinition kind)
    {
        if (!Game.InAHomeArea)
        {
            Rewards.Give([new(GoodsType.Item, kind.PrefabName, 1)], RewardFromType.BringHomeReward, RewardPlace.Home.InOrb);
            return true;
        }
        if (DrawnObject.Make(kind.PrefabName) is not { } made) return false;

        made.m_onTapCostPaid = true;
        made.SetRootPosition(Globals.Vec2(GuiManager.GetScreenCenterInWorldSpace()));
        made.Initialize();
        var impact = PrefabDB.Find(PrefabDB.kPrefabName_Particles_ShopBuyImpact);
        Globals.JumpDropToFreeMetaCell_OrShoveIntoOrb(made, wasObjectCreatedThisFrame: false, impact, parentParticles: true, shakeCameraVerticalImpact: true).Forget();
        return true;
    }

    public static void OnSave(SaveData_PlayerData data) => data.victoryChestsInventory = [.. chestsInventory.Select(static chest => chest.ToSaveData())];

    /// <summary>Places without a record are empty.</summary>
    public static void OnLoad(SaveData_PlayerData data)
    {
        for (int i = 0; i < chestCount; i++) chestsInventory[i] = i < data.victoryChestsInventory.Count ? data.victoryChestsInventory[i].ToVictoryChestVO() : new();
        UpdatedChests?.Invoke();
    }
}
