namespace Nimbrook;

/// <summary>A film without a reward when the player comes back to the program after a while. The services show it by themselves.</summary>
public static class BackHomeInterstitialAD
{
    const int Milliseconds = 1000;

    public static void SetBackHomeInterstitialAD()
    {
        var set = FilmSettings.Read("inter_homecostem", new FilmSettings(level: 8, time: 60));
        bool comes = set.show && !LocalDB.adRemoved && LevelManager.TryGetUnLockMaxLevel() >= set.level;
        QuenbySdk.enableBackHomeAd(comes);
        if (comes) QuenbySdk.InitBackHomeAd(InterstitialAD.AD_TAG, (int)(set.time * Milliseconds));
    }
}
