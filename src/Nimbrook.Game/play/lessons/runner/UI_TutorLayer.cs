namespace Brevin;

/// <summary>The dark above the whole screen.</summary>
public sealed class UI_TutorLayer : Component
{
    public Image MaskLayer_ = null!;
}
