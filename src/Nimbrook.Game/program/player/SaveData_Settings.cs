/*
 * Carries the player's settings between the running game, a keyed record and the local store.
 * GetSaveDataObject copies them out of the game, Fields binds them to keys for reading or writing,
 * and InitSettingsFromSaveData puts them back into the game. The merge options of driftlands and
 * islets take another way: they live in static fields of Game and in LocalSaveManager, not in the
 * record, and go through EachMergeOption both when read and when stored.
 */
using Keys = Nimbrook.SyncData_Settings.Keys;

namespace Nimbrook;

/// <summary>What the player chose in the settings, in a save.</summary>
public sealed partial class SaveData_Settings : SaveRecord<SyncData_Settings>
{
    /// <summary>
    /// The initializer belongs to goodsShipOn alone; the other six begin as false.
    /// </summary>
    public bool m_tutorialOn, m_noPurchaseModeOn, m_tapConfirmOn, m_campAutonomyOn, m_preferDragonMerge, m_isSprockEnabled, goodsShipOn = true;
    public float m_performanceVsBatteryRatio;           // 1 smooth, 0 sparing
    public float m_MusicVolume = 1, m_SoundVolume = 1;
    public string? m_playerName = "";

    // rewarded videos in this period, and the file time at which it began
    public int m_rvChaliceWatchCount, m_rvDragonSleepWatchCount;
    public long m_rvChaliceWatchTime, m_rvDragonSleepWatchTime;

    /// <summary>
    /// The player's name, the video counts and times and m_isSprockEnabled are not taken from the
    /// game here and keep their initial values.
    /// </summary>
    public static SaveData_Settings GetSaveDataObject() => new()
    {
        m_tutorialOn = Game.TutorialOn,
        m_noPurchaseModeOn = Game.NoPurchaseModeOn,
        m_performanceVsBatteryRatio = Modal_Battery.GetPerformanceAsFloat(),
        m_tapConfirmOn = Game.TapConfirmSettingOn,
        m_campAutonomyOn = Game.CampAutonomyOn,
        m_preferDragonMerge = Game.PreferDragonMerge5,
        m_MusicVolume = Game.Instance.musicVolume,
        m_SoundVolume = Game.Instance.audioVolume,
        goodsShipOn = Game.GoodsShipOn,
    };

    /// <summary>
    /// Game.Instance must exist by now, as it takes both volumes. The merge options are read along
    /// with the rest because this record does not hold them.
    /// </summary>
    public void InitSettingsFromSaveData()
    {
        (Game.TutorialOn, Game.NoPurchaseModeOn) = (m_tutorialOn, m_noPurchaseModeOn);
        (Game.TapConfirmSettingOn, Game.CampAutonomyOn, Game.PreferDragonMerge5) = (m_tapConfirmOn, m_campAutonomyOn, m_preferDragonMerge);
        (Game.Instance.musicVolume, Game.Instance.audioVolume) = (m_MusicVolume, m_SoundVolume);
        Modal_Battery.InitPerformanceWithFloat(m_performanceVsBatteryRatio);
        Game.GoodsShipOn = true;                        // nobody may turn it off any more
        ReadMergeOptions();
    }

    /// <summary>
    /// The flag goes by reference, so one list of keys and fields serves both reading and storing,
    /// and the two cannot drift apart.
    /// </summary>
    delegate void MergeOption(string key, ref bool isOn, bool isUsual);

    /// <summary>Driftlands and islets have merge options of their own, each under a key of its own.</summary>
    static void EachMergeOption(MergeOption option)
    {
        option(Consts.Event_OverlapMerge, ref Game.Event_CampMergeRequiresOverlapToInitiate, false);
        option(Consts.Event_ChainReactions, ref Game.Event_CampAllowChainReactions, true);
        option(Consts.Event_DragonMerge5, ref Game.Event_PreferDragonMerge5, false);
        option(Consts.Level_OverlapMerge, ref Game.Level_CampMergeRequiresOverlapToInitiate, false);
        option(Consts.Level_ChainReactions, ref Game.Level_CampAllowChainReactions, true);
        option(Consts.Level_DragonMerge5, ref Game.Level_PreferDragonMerge5, false);
    }

    /// <summary>
    /// A key that was never stored gives the usual value: chain reactions fall back to 1 and so to
    /// true, the others to 0 and false.
    /// </summary>
    public static void ReadMergeOptions() => EachMergeOption(static (string key, ref bool isOn, bool isUsual) => isOn = LocalSaveManager.GetInt(key, isUsual ? 1 : 0) > 0);
    public static void StoreMergeOptions() => EachMergeOption(static (string key, ref bool isOn, bool _) => LocalSaveManager.SetInt(key, isOn ? 1 : 0));

    /// <summary>The next driftland begins with the usual ones.</summary>
    public static void ResetEventSetting()
    {
        (Game.Event_CampAllowChainReactions, Game.Event_PreferDragonMerge5, Game.Event_CampMergeRequiresOverlapToInitiate) = (true, false, false);
        // Stores all six options, so the Level_ ones are written too, with the values Game holds
        // now.
        StoreMergeOptions();
    }

    protected override void Fields(RecordFields f)
    {
        bool sound = true, music = true;                // older saves only have these switches
        f.Value(Keys.Sound, ref sound).Value(Keys.Music, ref music)
            .Value(Keys.Tutorial, ref m_tutorialOn).Value(Keys.ChildMode, ref m_noPurchaseModeOn).Value(Keys.Performance, ref m_performanceVsBatteryRatio)
            .Value(Keys.TapConfirm, ref m_tapConfirmOn).Value(Keys.CampAutonomy, ref m_campAutonomyOn).Value(Keys.PlayerName, ref m_playerName)
            .Value(Keys.RvChaliceWatchCount, ref m_rvChaliceWatchCount).Value(Keys.RvChaliveWatchTime, ref m_rvChaliceWatchTime)
            .Value(Keys.RvDragonSleepWatchCount, ref m_rvDragonSleepWatchCount).Value(Keys.RvDragonSleepWatchTime, ref m_rvDragonSleepWatchTime)
            .Value(Keys.IsSprockEnabled, ref m_isSprockEnabled).Value(Keys.PreferDragonMerge, ref m_preferDragonMerge).Value(Keys.GoodsShipOn, ref goodsShipOn);
        // Has to stand between the two groups: the switches first give 0 or 1, then a stored
        // volume replaces that. With sound on and a stored volume of 0.4, m_SoundVolume becomes 1
        // and then 0.4; in an older save it stays 1.
        if (f.IsReading) (m_SoundVolume, m_MusicVolume) = (sound ? 1 : 0, music ? 1 : 0);
        f.Value(Keys.MusicVolume, ref m_MusicVolume).Value(Keys.SoundVolume, ref m_SoundVolume);
    }
}

public sealed class SyncData_Settings : KeyedSyncObject<SyncData_Settings.Keys>
{
    /// <summary>
    /// The numbers follow from position, Sound 0 to SoundVolume 16, so a key put in between would
    /// renumber those after it.
    /// </summary>
    public enum Keys
    {
        Sound, Music, Tutorial, ChildMode, Performance, TapConfirm, CampAutonomy, PlayerName, RvChaliceWatchCount, RvChaliveWatchTime,
        RvDragonSleepWatchCount, RvDragonSleepWatchTime, IsSprockEnabled, PreferDragonMerge, GoodsShipOn, MusicVolume, SoundVolume,
    }
}
