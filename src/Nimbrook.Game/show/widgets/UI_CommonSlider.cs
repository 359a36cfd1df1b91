namespace Nimbrook;

/// <summary>A bar with a text on it.</summary>
public sealed class UI_CommonSlider : Component
{
    public Slider _slider = null!;
    public Label _text = null!;

    public void SetSlider(float value, string text = "") => (_slider.Value, _text.Text) = (value, text);
    public void SetSlider(int value, int maxValue, string text) => SetSlider(maxValue < 1 ? 0 : (float)value / maxValue, text);
    public void SetSlider(int value, int maxValue) => SetSlider(value, maxValue, $"{value}/{maxValue}");
}
