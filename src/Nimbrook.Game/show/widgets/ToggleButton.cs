namespace Nimbrook;

/// <summary>A switch with a look and a word for each of its states.</summary>
public sealed partial class ToggleButton : Component
{
    public Node m_buttonSpriteOn = null!, m_buttonSpriteOff = null!;
    [MayBeEmpty] public Label m_OnText = null!; // most show it by their picture alone
    public Label? m_OffText;                    // without one the first serves both
    public string OnText = "ScreenUI/Setting/ON", OffText = "ScreenUI/Setting/OFF";
    public bool ShowElipsisAfterText, ToggleOnPress = true, showLabel = true;

    public bool isOn { get; private set; }
    public bool Off => !isOn;

    public void Turn(bool turnOn)
    {
        isOn = turnOn;
        (m_buttonSpriteOn.IsOn, m_buttonSpriteOff.IsOn) = (turnOn, !turnOn);
        if (showLabel) (turnOn ? m_OnText : m_OffText.Alive() ?? m_OnText).Text = LanguageManager.GetText(turnOn ? OnText : OffText) + (ShowElipsisAfterText ? "..." : "");
    }

    /// <summary>The button was tapped.</summary>
    public void Event_ToggledByUIButton()
    {
        if (ToggleOnPress) Turn(!isOn);
    }
}
