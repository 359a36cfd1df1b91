namespace Brevin.MiniGame;

partial class MiniPlatform
{
    public void IsSubscribeSystemMessage(string tmplId, Action<bool, string> action) => App.AtNextFrame(() => action(true, GetLocalStringSync(Notice + tmplId, "")!));

    public void HideBanner() { }
}
