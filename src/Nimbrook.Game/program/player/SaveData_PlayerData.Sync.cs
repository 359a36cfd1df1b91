using Keys = Nimbrook.SyncData_Player.Keys;

namespace Nimbrook;

public sealed partial class SaveData_PlayerData
{
    static readonly SaveData_TimeStamp never = new();

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.ShowingInfoBar, m_showingInfoBar);
        to.Set(Keys.ScrollLockActive, true);                    // never read back
        to.Set(Keys.OptOutFromAnalytics, false);
        to.Set(Keys.GuidCounter, m_guidCounter);
        to.Set(Keys.CapEmblems, m_cap_emblems);
        to.Set(Keys.CapStone, m_cap_stone);
        to.Set(Keys.CapPremium, m_cap_premium);
        to.Set(Keys.CapEnergy, m_cap_energy);
        to.Set(Keys.Emblems, m_emblems);
        to.Set(Keys.Stone, m_stone);
        to.Set(Keys.Premium, m_premium);
        to.Set(Keys.Energy, m_energy);
        if (m_saveDataNextEnergyTimestamp != null) to.Set(Keys.SaveDataNextEnergyTimestamp, m_saveDataNextEnergyTimestamp);
        to.Set(Keys.EarnedAdditionalConcurrentHarvesters, m_earnedAdditionalConcurrentHarvesters);
        to.Set(Keys.MostRecentHomeId, m_mostRecentHomeID);
        to.Set(Keys.UnlockedAnyCamps, m_unlockedAnyCamps);
        to.Set(Keys.WasSavedInLevel, m_wasSavedInLevel);
        to.Set(Keys.SavedInLevelId, m_savedInLevelID);
        if (m_permaCostIncs != null) to.Set(Keys.PermaCostIncs, m_permaCostIncs);
        if (m_dailyQuest != null) to.Set(Keys.DailyQuestData, m_dailyQuest);
        to.Set(Keys.NotificationsPermissionAsked1, m_notificationsPermission_asked_1);
        to.Set(Keys.NotificationsPermissionAsked2, m_notificationsPermission_asked_2);
        to.SetList(Keys.SpawnedStarGoals, spawnedStarGoals);
        to.SetList(Keys.PurchasedAlarmIds, purchasedAlarmIds);
        to.Set(Keys.TotalSleepReduction, totalSleepReduction);
        to.Set(Keys.EventCurrencyValue, 0);
        to.Set(Keys.TimeOfLastFreeGacha, 0L);
        to.Set(Keys.StartedEvents, (ISyncFields?)null);
        to.Set(Keys.TimeOfEventEnd, 0L);
        to.Set(Keys.TimeOfLastDailyChest, timeOfLastDailyChest);
        to.Set(Keys.TotalDailyChestsReceived, totalDailyChestsReceived);
        to.Set(Keys.numOfTimesPlayerEnteredCamp, numOfTimesPlayerEnteredCamp);
        to.SetList(Keys.VictoryChestsInventory, victoryChestsInventory);
        to.Set(Keys.HasReceivedFreeTimeBoost, HasReceivedFreeTimeBoost);
        to.Set(Keys.CampMergeRequiresOverlap, m_campMergeRequiresOverlap);
        to.Set(Keys.CampAllowChainReactions, m_campAllowChainReactions);
        to.Set(Keys.TotalDragonActions, -1);
        to.Set(Keys.SocialDragonClaimed, 0);
        to.Set(Keys.InvitesSent, 0);
        to.Set(Keys.InviteResetTimestamp, never);
        to.Set(Keys.GiftsSent, 0);
        to.Set(Keys.GiftResetTimestamp, never);
        to.Set(Keys.FindFriendsResetTimestamp, never);
        to.Set(Keys.CachedFindFriendsIds, (ISyncFields?)null);
        if (m_shop != null) to.Set(Keys.ShopSaveData, m_shop);
        if (m_buffs != null) to.Set(Keys.BuffSaveData, m_buffs);
        to.Set(Keys.EnergyADTimesLeft, m_energyADTimesLeft);
        to.Set(Keys.TimeOfLastEnergyADWatched, timeOfLastEnergyADWatched);
        to.Set(Keys.TimeOfLastEnergyFBShared, timeOfLastEnergyFaceBookShared);
        to.SetList(Keys.GoodsShip, goodsShipList);
        to.Set(Keys.CapIslandPower, 0);                         // the island's limits always begin anew
        to.Set(Keys.IslandPower, m_islandPower);
        to.Set(Keys.CapIslandEnergy, 0);
        to.Set(Keys.IslandEnergy, m_islandEnergy);
        if (m_saveDataNextIslandEnergyTimestamp != null) to.Set(Keys.IslandEnergyTimestamp, m_saveDataNextIslandEnergyTimestamp);
    }

    public override void Import(QmSyncObject data)
    {
        m_showingInfoBar = data.GetBool(Keys.ShowingInfoBar);
        m_guidCounter = data.GetULong(Keys.GuidCounter);
        m_cap_emblems = data.GetInt(Keys.CapEmblems);
        m_cap_stone = data.GetInt(Keys.CapStone);
        m_cap_premium = data.GetInt(Keys.CapPremium);
        m_cap_energy = data.GetInt(Keys.CapEnergy);
        m_emblems = data.GetInt(Keys.Emblems);
        m_stone = data.GetInt(Keys.Stone);
        m_premium = data.GetInt(Keys.Premium);
        m_energy = data.GetInt(Keys.Energy);
        data.TryGetRecord(Keys.SaveDataNextEnergyTimestamp, out m_saveDataNextEnergyTimestamp);
        m_earnedAdditionalConcurrentHarvesters = data.GetInt(Keys.EarnedAdditionalConcurrentHarvesters);
        m_mostRecentHomeID = data.GetString(Keys.MostRecentHomeId);
        m_unlockedAnyCamps = data.GetBool(Keys.UnlockedAnyCamps);
        m_wasSavedInLevel = data.GetBool(Keys.WasSavedInLevel);
        m_savedInLevelID = data.GetString(Keys.SavedInLevelId);
        data.TryGetRecord(Keys.PermaCostIncs, out m_permaCostIncs);
        data.TryGetFilledRecord(Keys.DailyQuestData, out m_dailyQuest);
        m_notificationsPermission_asked_1 = data.GetBool(Keys.NotificationsPermissionAsked1);
        m_notificationsPermission_asked_2 = data.GetBool(Keys.NotificationsPermissionAsked2);
        spawnedStarGoals = data.GetInts(Keys.SpawnedStarGoals);
        purchasedAlarmIds = data.GetTexts(Keys.PurchasedAlarmIds);
        totalSleepReduction = data.GetInt(Keys.TotalSleepReduction);
        timeOfLastDailyChest = data.GetLong(Keys.TimeOfLastDailyChest);
        totalDailyChestsReceived = data.GetInt(Keys.TotalDailyChestsReceived);
        numOfTimesPlayerEnteredCamp = data.GetInt(Keys.numOfTimesPlayerEnteredCamp);
        victoryChestsInventory = data.GetRecords<Keys, SaveData_VictoryChest>(Keys.VictoryChestsInventory);
        HasReceivedFreeTimeBoost = data.GetBool(Keys.HasReceivedFreeTimeBoost);
        m_campMergeRequiresOverlap = data.GetBool(Keys.CampMergeRequiresOverlap);
        m_campAllowChainReactions = data.GetBool(Keys.CampAllowChainReactions);
        data.TryGetRecord(Keys.ShopSaveData, out m_shop);
        data.TryGetRecord(Keys.BuffSaveData, out m_buffs);
        m_energyADTimesLeft = data.GetInt(Keys.EnergyADTimesLeft);
        timeOfLastEnergyADWatched = data.GetLong(Keys.TimeOfLastEnergyADWatched);
        timeOfLastEnergyFaceBookShared = data.GetLong(Keys.TimeOfLastEnergyFBShared);
        goodsShipList = data.GetRecords<Keys, SaveData_GoodsShip>(Keys.GoodsShip) is { Count: > 0 } ships ? ships : null;
        m_islandPower = data.GetInt(Keys.IslandPower);
        m_islandEnergy = data.GetInt(Keys.IslandEnergy);
        data.TryGetRecord(Keys.IslandEnergyTimestamp, out m_saveDataNextIslandEnergyTimestamp);
    }
}

public sealed class SyncData_Player : KeyedSyncObject<SyncData_Player.Keys>
{
    public enum Keys
    {
        ShowingInfoBar, ScrollLockActive, OptOutFromAnalytics, GuidCounter, CapEmblems, CapStone, CapPremium, CapEnergy, Emblems, Stone, Premium, Energy,
        SaveDataNextEnergyTimestamp, EarnedAdditionalConcurrentHarvesters, MostRecentHomeId, UnlockedAnyCamps, WasSavedInLevel, SavedInLevelId, PermaCostIncs,
        PurpleStarManagerData, DailyQuestData, NotificationsPermissionAsked1, NotificationsPermissionAsked2, SpawnedStarGoals, PurchasedAlarmIds,
        TotalSleepReduction, EventCurrencyValue, TimeOfLastFreeGacha, StartedEvents, TimeOfEventEnd, TimeOfLastDailyChest, TotalDailyChestsReceived,
        numOfTimesPlayerEnteredCamp, VictoryChestsInventory, EventsData, HasReceivedFreeTimeBoost, CapLife, Life, SaveDataNextLifeTimestamp,
        CampMergeRequiresOverlap = 44, CampAllowChainReactions, DragonWakingTimestamp, TotalDragonActions, SocialDragonClaimed, InvitesSent,
        InviteResetTimestamp, GiftsSent, GiftResetTimestamp, FindFriendsResetTimestamp, CachedFindFriendsIds, ShopSaveData, BuffSaveData,
        EnergyADTimesLeft, TimeOfLastEnergyADWatched, TimeOfLastEnergyFBShared, GoodsShip, CapIslandPower, IslandPower, CapIslandEnergy, IslandEnergy,
        IslandEnergyTimestamp,
    }
}
