namespace Brevin.MiniGame;

partial class MiniPlatform
{
    public void HideBanner() { }
}
