namespace Nimbrook;

/// <summary>A film without a reward at one moment of the game, a few times a day. As shipped the operator wants none, and who has paid for something sees none.</summary>
/// <param name="config">The operator's name of the moment.</param>
/// <param name="counter">Where it is kept how many are left today.</param>
/// <param name="countsAnyway">Also when no film was there.</param>
public sealed class InterstitialAD(string config, string counter, FilmSettings usual, bool countsAnyway = false)
{
    internal const string AD_TAG = "default";
    const float SecondsBetween = 2;

    public static readonly InterstitialAD
        OpenGame = new("inter_start", "OpenGameADTimes", new(level: 4, times: 5, time: 2.6f)),
        BackHome = new("inter_garden", "InterAD_GardenTimes", new(level: 6, times: 3), countsAnyway: true),
        Exit = new("inter_exit", "InterAD_ExitTimes", new(level: 4, times: 5));

    bool adShowing;

    FilmSettings Set => field ??= FilmSettings.Read(config, usual);

    public int GetRemainTimes() => LocalSaveManager.GetInt(counter, Set.times);
    public bool ReadyToShowAD() => Set.show && !LocalDB.adRemoved && GetRemainTimes() > 0 && LevelManager.TryGetUnLockMaxLevel() >= Set.level;

    public void ShowAD()
    {
        if (adShowing || !ReadyToShowAD() || !countsAnyway && !QuenbySdk.HasInterstitial(AD_TAG)) return;

        adShowing = true;
        LocalSaveManager.SetInt(counter, GetRemainTimes() - 1);
        float delay = Math.Max(0, Set.time);
        DelayInvoke.DelayDo(static () => AdManager.ShowInterstitialAD(AD_TAG), delay, ignoreTimeScale: true);
        DelayInvoke.DelayDo(() => adShowing = false, delay + SecondsBetween, ignoreTimeScale: true);
    }

    public static void BeginDay()
    {
        foreach (var moment in (InterstitialAD[])[OpenGame, BackHome, Exit]) moment.Renew();
    }

    void Renew() => LocalSaveManager.DeleteKey(counter);
}
