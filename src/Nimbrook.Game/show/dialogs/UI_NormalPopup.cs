namespace Nimbrook;

/// <summary>A message on the start screen, where there are no panels yet.</summary>
public sealed partial class UI_NormalPopup : Component
{
    public Label titleLabel = null!, contentLabel = null!;
    public Button btnOK = null!;
}
