namespace Brevin.MiniGame.Ad;

public partial interface BannerInterface
{
    void HideBanner();
}
