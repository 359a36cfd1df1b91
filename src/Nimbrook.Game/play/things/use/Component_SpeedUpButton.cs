namespace Nimbrook;

/// <summary>On a bar: finishes for gems what the bar counts.</summary>
public sealed class Component_SpeedUpButton : Component
{
    Action? clicked;

    public void Init(Action clicked) => this.clicked = clicked;
    public void Clicked() => clicked?.Invoke();
}
