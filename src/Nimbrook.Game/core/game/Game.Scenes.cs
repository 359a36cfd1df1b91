namespace Nimbrook;

public sealed partial class Game
{
    /// <summary>A scene that the asset loader loaded has become the active one.</summary>
    public void OnSceneLoaded() => NotBuilt.Yet("changing the place");
}
