using Brevin.MiniGame.Ad;

namespace Brevin.MiniGame;

public static partial class AdManager
{
    public static void HideBanner() => BannerManager.I?.HideBanner();

    public static void ShowBanner(string tag, BannerPosition bp, Action<BannerAdResult>? rlt = null) => _bannerManager?.ShowBanner(tag, bp, rlt);
    public static void ShowBanner(string tag, int left, int top, int width, Action<BannerAdResult>? rlt = null) => _bannerManager?.ShowBanner(tag, left, top, width, rlt);
}
