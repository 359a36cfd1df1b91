namespace Nimbrook;

/// <summary>How the balloon of the Rose Garden lifts clouds: tap, the bar fills, the clouds go.</summary>
public sealed class Beauty_HeartRules : PopupUIBase
{
    public override void InitPanel() => InitAsPopup();
}
