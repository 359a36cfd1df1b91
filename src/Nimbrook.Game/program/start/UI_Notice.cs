namespace Nimbrook;

/// <summary>A notice of the backend on the start screen. While the backend is closed, nothing but the end of the game lies behind it.</summary>
public sealed class UI_Notice : Component
{
    public Label title = null!, mainLabel = null!;

    public void SetInfo(ServerNoticeC.NoticeData data) => (title.Text, mainLabel.Text) = (LanguageManager.GetText(data.Msg.Title), LanguageManager.GetText(data.Msg.Msg));

    public void ClickOKButton()
    {
        if (!ServerNoticeC.Instance.IsServerValid) { GameLoginC.ServerOut(); return; }

        ServerNoticeC.Instance.confirmNoticeOver = true;
        Node.IsOn = false;
    }
}
