namespace Nimbrook;

/// <summary>A number on a card, which tells what it counts.</summary>
public sealed class UI_ProfileFigure : Component
{
    public string tip = "";

    protected override void OnCreated() => Node.On().Tapped = _ => UIManager.ShowUIFloatingText(LanguageManager.GetText(tip), UILayer.Tip);
}
