/*
 * Keeps a checked state, shows it by the handle's place and two backgrounds, and flips it at a
 * tap. The state changes only through the IsChecked setter, so the picture and onToggle go with
 * it.
 */
namespace Nimbrook;

/// <summary>A switch with a handle that stands at one of its ends.</summary>
public sealed class SwitchButton : Component
{
    const float HandleOn = 46, HandleOff = -2;

    public Node backgroundOn = null!, backgroundOff = null!, handle = null!;
    public bool InitiallyChecked;

    public event Action<bool>? onToggle;

    public bool IsChecked
    {
        get;
        set
        {
            // An unchanged value moves nothing and raises no event, so a switch that starts
            // unchecked keeps the look of its template.
            if (field == value) return;

            field = value;
            handle.Position = handle.Position with { X = value ? HandleOn : HandleOff };
            (backgroundOn.IsOn, backgroundOff.IsOn) = (value, !value);
            onToggle?.Invoke(value);
        }
    }

    protected override void OnCreated()
    {
        // The |= keeps a true that was set before creation.
        IsChecked |= InitiallyChecked;
        Node.On().Tapped = _ => IsChecked = !IsChecked;
    }
}
