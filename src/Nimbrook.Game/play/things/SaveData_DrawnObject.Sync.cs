/*
 * Turns an object of the board into keyed values and back. Put writes plain values outright and
 * leaves out optional groups whose m_exists flag is off or whose record is null. Import sets most
 * of those flags again from the presence of a key, so a missing key and a cleared flag mean the
 * same thing. Both methods name the keys by hand, so a change to one must be matched in the other.
 * Import also raises a per-thread mark of the highest number read.
 */
using System.Globalization;
using Keys = Nimbrook.SyncData_DrawnObject.Keys;

namespace Nimbrook;

public sealed partial class SaveData_DrawnObject : SaveRecord<SyncData_DrawnObject>
{
    /// <summary>
    /// Written with each object, but Import tests only that the key is there and does not compare
    /// the number.
    /// </summary>
    const int version = 6;

    /// <summary>The highest number read on this thread. New objects must get higher ones.</summary>
    [ThreadStatic] internal static ulong HighestGuidRead;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.Guid, GuidText);
        to.Set(Keys.PrefabName, m_prefabName);
        if (m_exists_position) SyncData_Vector3.Put(to, Keys.Position, m_position);
        // One flag covers both numbers, and Import looks only for TapsLeft to decide about the
        // pair. They must be written together.
        if (m_exists_tapsLeft)
        {
            to.Set(Keys.TapsLeft, m_tapsLeft);
            to.Set(Keys.StartingTaps, m_startingTaps);
        }
        // Two conditions must hold: the flag alone would pass a null record on, and a record whose
        // flag is off counts as absent.
        if (m_exists_tapRechargeTimer && m_tapRechargeTimer != null) to.Set(Keys.TapRechargeTimer, m_tapRechargeTimer);
        to.Set(Keys.TapCostPaid, m_onTapCostPaid);
        if (m_exists_harvestCharges)
        {
            to.Set(Keys.HarvestChargesLeft, m_harvestChargesLeft);
            to.Set(Keys.StartingHarvestCharges, m_startingHarvestCharges);
        }
        if (m_exists_deathTimer && m_deathTimerData != null) to.Set(Keys.DeathTimer, m_deathTimerData);
        if (m_exists_constructible && m_constructibleData != null) to.Set(Keys.ConstructibleData, m_constructibleData);
        if (m_exists_customLootBundle && m_customLootData != null) to.Set(Keys.CustomLootData, m_customLootData);
        if (m_exists_spawnChargesLeft) to.Set(Keys.SpawnChargesLeft, m_spawnChargesLeft);
        if (m_exists_objectLabelComponent && m_objectLabelComponent != null) to.Set(Keys.ObjectLabel, m_objectLabelComponent);
        if (m_exists_monsterData && m_monsterData != null) to.Set(Keys.MonsterData, m_monsterData);
        // The nexus has no flag; the record being there is the whole test, and Import likewise
        // drops the result of TryGetRecord.
        if (m_enemyNexusData != null) to.Set(Keys.EnemyNexus, m_enemyNexusData);
        to.Set(Keys.Hitpoints, m_hp);
        if (m_exists_dynamicStrength) to.Set(Keys.DynamicStrength, m_dynamicStrength);
        if (m_exists_monsterHome && m_monsterHomeComponent != null) to.Set(Keys.MonsterHome, m_monsterHomeComponent);
        to.Set(Keys.IsBeingCarried, m_isBeingCarried);
        to.Set(Keys.WasDeadWhenSaved, m_wasDeadWhenSaved);
        if (m_exists_alarmBonus)
        {
            to.Set(Keys.AlarmBonusID, m_alarmBonusId);
            to.Set(Keys.AlarmBonusStartTime, m_alarmBonusStartingTime);
        }
        to.Set(Keys.WidthInTiles, m_widthInTiles);
        to.Set(Keys.HeightInTiles, m_heightInTiles);
        to.Set(Keys.RequiresCellPlacement, m_requiresCellPlacement);
        to.Set(Keys.Version, version);
        to.Set(Keys.IsOriginalObjectInitialized, m_isOriginalObjectInitialized);
        to.Set(Keys.LeafContructible, leafConstructible);
        // The nested records from here to CastleData go out without a test for null, and Import
        // takes them back through TryGetFilledRecord.
        to.Set(Keys.GoodsShipData, shipData);
        to.Set(Keys.ObjectTypeID, (int)m_object_type);
        to.Set(Keys.ObstacleData, m_obstacleData);
        to.Set(Keys.BuildData, m_buildData);
        to.Set(Keys.WorkerData, m_workerData);
        to.Set(Keys.MineData, m_mineData);
        to.Set(Keys.CastleData, m_castleData);
        // The three recharge values are written only above 0, while Import asks for them without
        // looking for the key first.
        if (m_nextTapRechargeTime > 0) to.Set(Keys.NextTapRechargeTime, m_nextTapRechargeTime);
        // Widened to long because Import reads it with GetLong and casts it back to int; an int
        // comes through that round trip unchanged.
        if (m_totalRemainTapRechargeTime > 0) to.Set(Keys.TotalRemainTapRechargeTime, (long)m_totalRemainTapRechargeTime);
        if (m_curTapRemainTapTimes > 0) to.Set(Keys.CurTapRemainTapTimes, (long)m_curTapRemainTapTimes);
    }

    public override void Import(QmSyncObject data)
    {
        // A number that cannot be parsed is reported and the import goes on, with m_guid at 0
        // because TryParse sets its out value to 0 on failure.
        if (!HasGuid(data, out m_guid)) Log.Error($"Failed to import DrawnObject guid: '{data.GetString(Keys.Guid)}' -- user data is probably corrupted!");
        // Reading 7, 12 and 9 leaves 12, and a failed 0 cannot lower it. The field is
        // thread-static, so the mark is seen only on the thread that did the reading.
        HighestGuidRead = Math.Max(HighestGuidRead, m_guid);
        m_prefabName = data.GetString(Keys.PrefabName);
        m_exists_position = data.Has(Keys.Position);
        if (m_exists_position) m_position = SyncData_Vector3.Read(data.Node(Keys.Position));
        // The flag comes from the key and must be set before the starting count is read. Without
        // the key m_startingTaps keeps its earlier value, though m_tapsLeft is assigned either
        // way.
        m_exists_tapsLeft = data.Has(Keys.TapsLeft);
        m_tapsLeft = data.GetInt(Keys.TapsLeft);
        if (m_exists_tapsLeft) m_startingTaps = data.GetInt(Keys.StartingTaps);
        m_onTapCostPaid = data.GetBool(Keys.TapCostPaid);
        m_exists_tapRechargeTimer = data.TryGetRecord(Keys.TapRechargeTimer, out m_tapRechargeTimer);
        m_exists_harvestCharges = data.Has(Keys.HarvestChargesLeft);
        m_harvestChargesLeft = data.GetInt(Keys.HarvestChargesLeft);
        if (m_exists_harvestCharges) m_startingHarvestCharges = data.GetInt(Keys.StartingHarvestCharges);
        m_exists_deathTimer = data.TryGetRecord(Keys.DeathTimer, out m_deathTimerData);
        // The flag is the answer of TryGetFilledRecord here, where the timers beside it use
        // TryGetRecord.
        m_exists_constructible = data.TryGetFilledRecord(Keys.ConstructibleData, out m_constructibleData);
        m_exists_customLootBundle = data.TryGetRecord(Keys.CustomLootData, out m_customLootData);
        m_exists_spawnChargesLeft = data.Has(Keys.SpawnChargesLeft);
        m_spawnChargesLeft = data.GetInt(Keys.SpawnChargesLeft);
        m_exists_dynamicStrength = data.Has(Keys.DynamicStrength);
        m_dynamicStrength = data.GetFloat(Keys.DynamicStrength);
        m_exists_objectLabelComponent = data.TryGetRecord(Keys.ObjectLabel, out m_objectLabelComponent);
        m_exists_monsterData = data.TryGetRecord(Keys.MonsterData, out m_monsterData);
        data.TryGetRecord(Keys.EnemyNexus, out m_enemyNexusData);
        m_exists_monsterHome = data.TryGetRecord(Keys.MonsterHome, out m_monsterHomeComponent);
        m_hp = data.GetFloat(Keys.Hitpoints);
        m_isBeingCarried = data.GetBool(Keys.IsBeingCarried);
        m_wasDeadWhenSaved = data.GetBool(Keys.WasDeadWhenSaved);
        m_exists_alarmBonus = data.Has(Keys.AlarmBonusID);
        m_alarmBonusId = data.GetString(Keys.AlarmBonusID);
        // A negative start time is raised to 0, so -5 is read as 0. Without an AlarmBonusID the
        // time is not touched.
        if (m_exists_alarmBonus) m_alarmBonusStartingTime = Math.Max(0, data.GetLong(Keys.AlarmBonusStartTime));
        m_widthInTiles = data.GetInt(Keys.WidthInTiles);
        m_heightInTiles = data.GetInt(Keys.HeightInTiles);
        m_requiresCellPlacement = data.GetBool(Keys.RequiresCellPlacement);
        // Data without a version counts as initialized whatever the flag says; data with one is
        // taken at its word.
        m_isOriginalObjectInitialized = !data.Has(Keys.Version) || data.GetBool(Keys.IsOriginalObjectInitialized);   // the first saves did not know the flag
        data.TryGetFilledRecord(Keys.LeafContructible, out leafConstructible);
        data.TryGetFilledRecord(Keys.GoodsShipData, out shipData);
        // The cast does not check that the number is a defined member, so an unknown one is kept
        // as it is.
        m_object_type = (DrawnObjectTypeID)data.GetInt(Keys.ObjectTypeID);
        data.TryGetFilledRecord(Keys.ObstacleData, out m_obstacleData);
        data.TryGetFilledRecord(Keys.BuildData, out m_buildData);
        data.TryGetFilledRecord(Keys.WorkerData, out m_workerData);
        data.TryGetFilledRecord(Keys.MineData, out m_mineData);
        data.TryGetFilledRecord(Keys.CastleData, out m_castleData);
        m_nextTapRechargeTime = data.GetLong(Keys.NextTapRechargeTime);
        m_totalRemainTapRechargeTime = (int)data.GetLong(Keys.TotalRemainTapRechargeTime);
        m_curTapRemainTapTimes = (int)data.GetLong(Keys.CurTapRemainTapTimes);
    }

    /// <summary>
    /// NumberStyles.None admits digits only: "42" passes, while "-42", " 42", an empty text or a
    /// number too big for ulong gives false and 0. The invariant culture keeps this the same on any
    /// device.
    /// </summary>
    static bool HasGuid(QmSyncObject data, out ulong guid) => ulong.TryParse(data.GetString(Keys.Guid), NumberStyles.None, CultureInfo.InvariantCulture, out guid);
}
