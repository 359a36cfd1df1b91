namespace Nimbrook;

/// <summary>Effects of a panel would shine through another one that lies over it. They come back a moment after their panel is in front again.</summary>
public sealed class HideParticleAfterUI : Component
{
    public List<Node> GameObjects = [];
    public float closeTime = 0.3f;

    PopupUIBase? UiBase;
    float untilShown;

    protected override void OnShown() => UiBase = Node.Above<PopupUIBase>();

    protected override void OnFrame()
    {
        bool isInFront = UIManager.Instance.GetLastShowingUI() == UiBase;
        untilShown = isInFront ? untilShown - Time.Delta : closeTime;
        foreach (var effect in GameObjects) effect.IsOn = untilShown <= 0;
    }
}
