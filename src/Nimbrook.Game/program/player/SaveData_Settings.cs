using Keys = Nimbrook.SyncData_Settings.Keys;

namespace Nimbrook;

/// <summary>What the player chose in the settings, in a save.</summary>
public sealed partial class SaveData_Settings : SaveRecord<SyncData_Settings>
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

    /// <summary>Events and islets have merge options of their own, each under a key of its own.</summary>
    public static void ReadMergeOptions()
    {
        Game.Event_CampMergeRequiresOverlapToInitiate = IsOn(Consts.Event_OverlapMerge, false);
        Game.Event_CampAllowChainReactions = IsOn(Consts.Event_ChainReactions, true);
        Game.Event_PreferDragonMerge5 = IsOn(Consts.Event_DragonMerge5, false);
        Game.Level_CampMergeRequiresOverlapToInitiate = IsOn(Consts.Level_OverlapMerge, false);
        Game.Level_CampAllowChainReactions = IsOn(Consts.Level_ChainReactions, true);
        Game.Level_PreferDragonMerge5 = IsOn(Consts.Level_DragonMerge5, false);
    }

    static bool IsOn(string key, bool fallback) => LocalSaveManager.GetInt(key, fallback ? 1 : 0) > 0;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.Sound, true);                       // silence is a volume of 0
        to.Set(Keys.Music, true);
        to.Set(Keys.Tutorial, m_tutorialOn);
        to.Set(Keys.ChildMode, m_noPurchaseModeOn);
        to.Set(Keys.Performance, m_performanceVsBatteryRatio);
        to.Set(Keys.TapConfirm, m_tapConfirmOn);
        to.Set(Keys.CampAutonomy, m_campAutonomyOn);
        to.Set(Keys.PlayerName, m_playerName);
        to.Set(Keys.RvChaliceWatchCount, m_rvChaliceWatchCount);
        to.Set(Keys.RvChaliveWatchTime, m_rvChaliceWatchTime);
        to.Set(Keys.RvDragonSleepWatchCount, m_rvDragonSleepWatchCount);
        to.Set(Keys.RvDragonSleepWatchTime, m_rvDragonSleepWatchTime);
        to.Set(Keys.IsSprockEnabled, m_isSprockEnabled);
        to.Set(Keys.PreferDragonMerge, m_preferDragonMerge);
        to.Set(Keys.GoodsShipOn, goodsShipOn);
        to.Set(Keys.MusicVolume, m_MusicVolume);
        to.Set(Keys.SoundVolume, m_SoundVolume);
    }

    public override void Import(QmSyncObject data)
    {
        m_tutorialOn = data.GetBool(Keys.Tutorial);
        m_noPurchaseModeOn = data.GetBool(Keys.ChildMode);
        m_performanceVsBatteryRatio = data.GetFloat(Keys.Performance);
        m_tapConfirmOn = data.GetBool(Keys.TapConfirm);
        m_campAutonomyOn = data.GetBool(Keys.CampAutonomy);
        m_playerName = data.GetString(Keys.PlayerName);
        m_rvChaliceWatchCount = data.GetInt(Keys.RvChaliceWatchCount);
        m_rvChaliceWatchTime = data.GetLong(Keys.RvChaliveWatchTime);
        m_rvDragonSleepWatchCount = data.GetInt(Keys.RvDragonSleepWatchCount);
        m_rvDragonSleepWatchTime = data.GetLong(Keys.RvDragonSleepWatchTime);
        m_isSprockEnabled = data.GetBool(Keys.IsSprockEnabled);
        m_preferDragonMerge = data.GetBool(Keys.PreferDragonMerge);
        if (data.Has(Keys.GoodsShipOn)) goodsShipOn = data.GetBool(Keys.GoodsShipOn);
        m_MusicVolume = Volume(Keys.MusicVolume, Keys.Music);
        m_SoundVolume = Volume(Keys.SoundVolume, Keys.Sound);

        // Older saves have a switch instead.
        float Volume(Keys key, Keys older) => data.Has(key) ? data.GetFloat(key) : data.Has(older) && !data.GetBool(older) ? 0 : 1;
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
