namespace Nimbrook;

public partial class CommonUISystem
{
    /// <summary>Called at once when the main panel is there, else as soon as it is.</summary>
    public static void RegisterMainPanelFinishCallback(Action callback)
    {
        if (Instance.Alive()?.mainPanel) callback();
        else callbacks.Add(callback);
    }
}
