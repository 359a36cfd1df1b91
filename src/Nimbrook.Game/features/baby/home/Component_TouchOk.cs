namespace Nimbrook;

/// <summary>A button that remembers that it was pressed.</summary>
public sealed class Component_TouchOk : Component
{
    public Label buttonText = null!;

    bool isTouchOK;

    public void SetButtonText(string text) => buttonText.Text = text;
    public bool IsTouchOK() => isTouchOK;
    public void Event_TouchOK() => isTouchOK = true;
}
