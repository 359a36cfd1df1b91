namespace Nimbrook;

/// <summary>How often a film brings energy: a few times a day, with a pause between two.</summary>
public static partial class EnergySystemManager
{
    const int UsualPause = 60, UsualTimes = 3;

    static DateTime _timeOfLastADWatched = FileTime.First;
    static int watchesLeft;

    static TimeSpan ADWatchInterval => TimeSpan.FromSeconds(Remote("cd", UsualPause));

    /// <summary>Today.</summary>
    public static int ADWatchEnableTimesLeft => !TimeC.Helper.IsLaterDay(_timeOfLastADWatched) ? watchesLeft : Remote("times", UsualTimes);

    /// <summary>A film that lies further ahead than a pause comes from a clock that was wrong then.</summary>
    public static bool IsCoolingDown => (TimeC.Cn.Now - _timeOfLastADWatched).Duration() <= ADWatchInterval;
    public static string GetFormattedADColdDownTimeRemaining() => UIGlobal.GetFormatTime(_timeOfLastADWatched + ADWatchInterval - TimeC.Cn.Now);

    /// <summary>Whoever calls saves it with the energy.</summary>
    public static void UpdateAD()
    {
        watchesLeft = Math.Max(0, ADWatchEnableTimesLeft - 1);
        _timeOfLastADWatched = TimeC.Cn.Now;
    }

    static int Remote(string name, int usual) => RemoteConfigData.Number(RemoteConfigKey.life_video, name, usual);

    public static void OnSave(SaveData_PlayerData data) => (data.timeOfLastEnergyADWatched, data.m_energyADTimesLeft) = (FileTime.Of(_timeOfLastADWatched), watchesLeft);
    public static void OnLoad(SaveData_PlayerData data) => (_timeOfLastADWatched, watchesLeft) = (FileTime.Read(data.timeOfLastEnergyADWatched), Math.Max(0, data.m_energyADTimesLeft));
}
