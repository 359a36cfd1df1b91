/*
 * Writes and reads the player record as a bare sequence of values without names, so Write and Read
 * must match value by value. Write stamps format 19 and fills the places of dropped features with
 * zeros or blank records. Read takes the format first, then the currencies and home values, and
 * leaves the rest to ReadProgress, where the format decides which values an older file holds.
 * Values without a field are still read and dropped, because leaving them out would shift all that
 * follows.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.PLAYER)]
public sealed partial class SaveData_PlayerData : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        // Raise this number when a value is added, and guard its read with the new format, so that
        // files already saved still load.
        w.Write(19);
        w.Write(m_guidCounter);
        w.Write(m_cap_emblems);
        w.Write(m_cap_stone);
        w.Write(m_cap_premium);
        w.Write(m_cap_energy);
        w.Write(m_emblems);
        w.Write(m_stone);
        w.Write(m_premium);
        w.Write(m_energy);
        w.WriteRecord(m_saveDataNextEnergyTimestamp);
        w.Write(m_earnedAdditionalConcurrentHarvesters);
        w.Write(m_mostRecentHomeID);
        w.Write(m_unlockedAnyCamps);
        w.Write(false);                         // nothing is counted
        w.Write(m_wasSavedInLevel);
        // The id is in the file only after a true flag, which Read tests in the same way.
        if (m_wasSavedInLevel) w.Write(m_savedInLevelID);
        w.Write(m_showingInfoBar);
        w.Write(true);                          // the screen may scroll
        w.WriteRecord(m_permaCostIncs);
        w.WriteRecord(m_shop);
        w.Write(m_notificationsPermission_asked_1);
        w.Write(m_notificationsPermission_asked_2);
        w.WriteValues(spawnedStarGoals, w.Write);
        w.WriteValues(purchasedAlarmIds, w.Write);
        w.Write(totalSleepReduction);
        w.Write(eventCurrencyValue);
        // Two zeros fill the place of one long, and a single zero is the count of an empty list.
        // So 2 + 1 + 2 matches the long, the strings and the long of formats 6 to 8.
        WriteZeros(w, 2 + 1 + 2);               // free draw of an event, those begun, end
        w.Write(timeOfLastDailyChest);
        w.Write(totalDailyChestsReceived);
        w.Write(numOfTimesPlayerEnteredCamp);
        w.WriteRecords(victoryChestsInventory);
        w.WriteRecord(m_dailyQuest);
        w.WriteRecords(eventsData);
        w.Write(HasReceivedFreeTimeBoost);
        WriteZeros(w, 2);
        w.WriteRecord(never);
        // The first three are the two numbers and the empty challenge list that end format 12; the
        // other three are those of format 13.
        WriteZeros(w, 3 + 3);
        w.Write(m_campMergeRequiresOverlap);
        w.Write(m_campAllowChainReactions);
        w.WriteRecord(never);                   // creatures that wake, and friends that were asked
        // One for format 16 and the first two of format 17.
        WriteZeros(w, 3);
        w.WriteRecord(never);
        w.Write(0);
        w.WriteRecord(never);
        w.WriteRecord(never);
        // The count of an empty list of strings, which ends format 18.
        w.Write(0);
        w.WriteRecord(m_buffs);
        w.Write(m_energyADTimesLeft);
        w.Write(timeOfLastEnergyADWatched);
        w.Write(timeOfLastEnergyFaceBookShared);
    }

    /// <summary>
    /// Writes count integers of zero, and nothing when count is zero or less.
    /// </summary>
    static void WriteZeros(QmBinaryWriter w, int count)
    {
        for (; count > 0; count--) w.Write(0);
    }

    public void Read(QmBinaryReader r)
    {
        r.Read(out int format);
        r.Read(out m_guidCounter);
        r.Read(out m_cap_emblems);
        r.Read(out m_cap_stone);
        r.Read(out m_cap_premium);
        r.Read(out m_cap_energy);
        r.Read(out m_emblems);
        r.Read(out m_stone);
        r.Read(out m_premium);
        r.Read(out m_energy);
        m_saveDataNextEnergyTimestamp = r.ReadRecord<SaveData_TimeStamp>();
        r.Read(out m_earnedAdditionalConcurrentHarvesters);
        r.Read(out m_mostRecentHomeID);
        r.Read(out m_unlockedAnyCamps);
        r.Read<bool>();
        // Read also returns the flag it has just read. When that is false, no id follows in the
        // file and m_savedInLevelID keeps its value.
        if (r.Read(out m_wasSavedInLevel)) r.Read(out m_savedInLevelID);
        r.Read(out m_showingInfoBar);
        r.Read<bool>();
        // Set before the rest is read, so that a stored count can replace it. It stays at 3 for
        // files below format 19, where ReadProgress returns before the count.
        m_energyADTimesLeft = 3;
        QmBinaryReader.ReadRest(this, () => ReadProgress(r, format));
    }

    /// <summary>
    /// Reads on from where Read stopped, in rising order of format. A file holds the blocks of its
    /// own format and of those before it: format 5 runs through the event currency and skips the
    /// blocks of 6 to 18.
    /// </summary>
    void ReadProgress(QmBinaryReader r, int format)
    {
        m_permaCostIncs = r.ReadRecord<SaveData_PermaCostIncs>();
        m_shop = new();
        ((IBinarySerialization)m_shop).Read(r);                         // keeps what comes before damage
        // Only files below format 2 have this block, between the shop and the notification flags.
        if (format < 2) SkipStars(r);
        if (format >= 3)
        {
            r.Read(out m_notificationsPermission_asked_1);
            r.Read(out m_notificationsPermission_asked_2);
        }
        if (format >= 4)
        {
            spawnedStarGoals = r.ReadValues<int>();
            purchasedAlarmIds = r.ReadValues<string>();
            r.Read(out totalSleepReduction);
        }
        if (format >= 5) r.Read(out eventCurrencyValue);
        // Dropped, as are the strings and the long after it; Write puts zeros in these places.
        if (format >= 6) r.Read<long>();
        if (format >= 7) r.ReadValues<string>();
        if (format >= 8) r.Read<long>();
        if (format >= 9)
        {
            r.Read(out timeOfLastDailyChest);
            r.Read(out totalDailyChestsReceived);
            r.Read(out numOfTimesPlayerEnteredCamp);
            r.ReadRecords(out victoryChestsInventory);
            m_dailyQuest = r.ReadRecord<SaveData_DailyQuest>();
        }
        if (format >= 10) r.ReadRecords(out eventsData);
        if (format >= 11) r.Read(out HasReceivedFreeTimeBoost);
        if (format >= 12)
        {
            Skip<int>(r, 2);
            r.ReadRecord<SaveData_TimeStamp>();
            Skip<int>(r, 2);
            // The list's count comes first, then that many challenges of varying length, so each
            // must be walked through to find the end.
            for (int left = r.ReadCount(); left > 0; left--) SkipChallenge(r);
        }
        if (format >= 13) Skip<int>(r, 3);
        if (format >= 14)
        {
            r.Read(out m_campMergeRequiresOverlap);
            r.Read(out m_campAllowChainReactions);
        }
        if (format >= 15) r.ReadRecord<SaveData_TimeStamp>();
        if (format >= 16) r.Read<int>();
        if (format >= 17)
        {
            Skip<int>(r, 2);
            r.ReadRecord<SaveData_TimeStamp>();
            r.Read<int>();
            r.ReadRecord<SaveData_TimeStamp>();
        }
        if (format >= 18)
        {
            r.ReadRecord<SaveData_TimeStamp>();
            r.ReadValues<string>();
        }
        m_buffs = r.ReadRecord<SaveData_BuffImproveManager>();
        // The last three values came with format 19; older files end with the buffs.
        if (format < 19) return;

        r.Read(out m_energyADTimesLeft);
        r.Read(out timeOfLastEnergyADWatched);
        r.Read(out timeOfLastEnergyFaceBookShared);
    }

    // What the game of that time had and this one has not.

    static void Skip<T>(QmBinaryReader r, int count)
    {
        // The type matters as much as the count, since it sets how far the reader moves.
        for (; count > 0; count--) r.Read<T>();
    }

    /// <summary>
    /// A leading number below 1 means that nothing follows; otherwise a number and a time stamp do.
    /// </summary>
    static void SkipStars(QmBinaryReader r)
    {
        if (r.Read<int>() < 1) return;

        r.Read<int>();
        r.ReadRecord<SaveData_TimeStamp>();
    }

    /// <summary>
    /// A challenge carries its own format, apart from that of the player record. Below 1 it is only
    /// that number, at 1 five values follow, and from 2 on there is one more integer.
    /// </summary>
    static void SkipChallenge(QmBinaryReader r)
    {
        int format = r.Read<int>();
        if (format < 1) return;

        r.Read<string>();
        r.Read<bool>();
        r.Read<long>();
        r.Read<bool>();
        r.Read<string>();
        if (format >= 2) r.Read<int>();
    }
}
