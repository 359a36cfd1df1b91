using Brevin.MiniGame.Ad;

namespace Brevin.MiniGame;

public static partial class AdManager
{
    public static void HideBanner() => BannerManager.I?.HideBanner();
}
