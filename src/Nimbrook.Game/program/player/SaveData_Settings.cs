using Keys = Nimbrook.SyncData_Settings.Keys;

namespace Nimbrook;

/// <summary>What the player chose in the settings, in a save.</summary>
public sealed class SaveData_Settings : SaveRecord<SyncData_Settings>, IBinarySerialization
{
    public bool m_tutorialOn, m_noPurchaseModeOn, m_tapConfirmOn, m_campAutonomyOn, m_preferDragonMerge, m_isSprockEnabled, goodsShipOn = true;
    public float m_performanceVsBatteryRatio;           // 1 smooth, 0 sparing
    public float m_MusicVolume = 1, m_SoundVolume = 1;
    public string? m_playerName = "";

    // rewarded videos in this period, and the file time at which it began
    public int m_rvChaliceWatchCount, m_rvDragonSleepWatchCount;
    public long m_rvChaliceWatchTime, m_rvDragonSleepWatchTime;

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

    public void InitSettingsFromSaveData()
    {
        (Game.TutorialOn, Game.NoPurchaseModeOn) = (m_tutorialOn, m_noPurchaseModeOn);
        (Game.TapConfirmSettingOn, Game.CampAutonomyOn, Game.PreferDragonMerge5) = (m_tapConfirmOn, m_campAutonomyOn, m_preferDragonMerge);
        (Game.Instance.musicVolume, Game.Instance.audioVolume) = (m_MusicVolume, m_SoundVolume);
        Modal_Battery.InitPerformanceWithFloat(m_performanceVsBatteryRatio);
        Game.GoodsShipOn = true;                        // nobody may turn it off any more
        ReadMergeOptions();
    }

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

    public static void ReadMergeOptions() => EachMergeOption(static (string key, ref bool isOn, bool isUsual) => isOn = LocalSaveManager.GetInt(key, isUsual ? 1 : 0) > 0);
    public static void StoreMergeOptions() => EachMergeOption(static (string key, ref bool isOn, bool _) => LocalSaveManager.SetInt(key, isOn ? 1 : 0));

    /// <summary>The next driftland begins with the usual ones.</summary>
    public static void ResetEventSetting()
    {
        (Game.Event_CampAllowChainReactions, Game.Event_PreferDragonMerge5, Game.Event_CampMergeRequiresOverlapToInitiate) = (true, false, false);
        StoreMergeOptions();
    }

    protected override void Fields(RecordFields f)
    {
        bool sound = !f.IsOlder || m_SoundVolume > 0, music = !f.IsOlder || m_MusicVolume > 0;
        f.Format(8).Value(Keys.Sound, ref sound).Value(Keys.Music, ref music)
            .Value(Keys.Tutorial, ref m_tutorialOn).Value(Keys.ChildMode, ref m_noPurchaseModeOn)
            .Since(2).Value(Keys.Performance, ref m_performanceVsBatteryRatio)
            .Since(3).Value(Keys.TapConfirm, ref m_tapConfirmOn)
            .Since(4).Value(Keys.CampAutonomy, ref m_campAutonomyOn)
            .Since(5).Value(Keys.PlayerName, ref m_playerName)
            .Since(6).Value(Keys.RvChaliceWatchCount, ref m_rvChaliceWatchCount).Value(Keys.RvChaliveWatchTime, ref m_rvChaliceWatchTime)
            .Value(Keys.RvDragonSleepWatchCount, ref m_rvDragonSleepWatchCount).Value(Keys.RvDragonSleepWatchTime, ref m_rvDragonSleepWatchTime)
            .Since(7).Value(Keys.IsSprockEnabled, ref m_isSprockEnabled)
            .Since(8).Value(Keys.PreferDragonMerge, ref m_preferDragonMerge).Value(Keys.GoodsShipOn, ref goodsShipOn);
        if (f.IsBefore(2)) m_performanceVsBatteryRatio = 1;
        if (f.IsBefore(4)) m_campAutonomyOn = true;
        if (f.IsReading) (m_SoundVolume, m_MusicVolume) = (sound ? 1 : 0, music ? 1 : 0);   // older saves only have these switches
        f.Later().Value(Keys.MusicVolume, ref m_MusicVolume).Value(Keys.SoundVolume, ref m_SoundVolume);
    }
}

public sealed class SyncData_Settings : KeyedSyncObject<SyncData_Settings.Keys>
{
    public enum Keys
    {
        Sound, Music, Tutorial, ChildMode, Performance, TapConfirm, CampAutonomy, PlayerName, RvChaliceWatchCount, RvChaliveWatchTime,
        RvDragonSleepWatchCount, RvDragonSleepWatchTime, IsSprockEnabled, PreferDragonMerge, GoodsShipOn, MusicVolume, SoundVolume,
    }
}
