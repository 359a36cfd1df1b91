namespace Nimbrook;

/// <summary>Somebody logged in elsewhere: the player leaves, or logs in again here.</summary>
public sealed class UIPanel_LoginOutPanel : Component
{
    public const string Prefab = "UIPanel_LoginOutPanel";

    public void Event_QuitGame() => GameLoginC.QuitGame();

    public void Event_ReLogin()
    {
        GameLoginC.RestartGame();
        Node.Destroy();
    }
}
