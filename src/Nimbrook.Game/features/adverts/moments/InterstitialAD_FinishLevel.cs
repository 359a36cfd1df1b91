namespace Nimbrook;

/// <summary>A film without a reward after every few islets that were played to their end. How many depends on how far the player is.</summary>
public sealed class InterstitialAD_FinishLevel : SingletonClass<InterstitialAD_FinishLevel>
{
    const string REMAIN_TIMES = "InterAD_passlevelTimes";
    const int UsualTimes = 2;

    public sealed record structLevel(int start_level, int end_level, int times);
    public sealed record Settings(bool show, List<structLevel>? level);

    readonly Settings set = FilmSettings.Read("inter_passlevel", new Settings(false, [new(5, 50, UsualTimes)]));

    structLevel? Band => set.level?.Find(static band => LevelManager.TryGetUnLockMaxLevel() is var level && level >= band.start_level && level <= band.end_level);

    public bool ReadyToShowAD() => set.show && !LocalDB.adRemoved && Band != null;

    public void ShowAD()
    {
        if (!ReadyToShowAD()) return;

        int left = LocalSaveManager.GetInt(REMAIN_TIMES, Band!.times) - 1;
        if (left <= 0)
        {
            AdManager.ShowInterstitialAD(InterstitialAD.AD_TAG);
            left = Band.times;
        }
        LocalSaveManager.SetInt(REMAIN_TIMES, left);
    }
}
