using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Dips while it is pressed and says which sound a tap makes.</summary>
/// <remarks>A picture may have a look of its own for it: "button_green" and "button_green_pressed". One that is not enabled is gray.</remarks>
public sealed class Button : Component
{
    const float Dip = 0.93f, RiseSeconds = 0.28f;
    const string Movement = "press", PressedLook = "_pressed";

    static readonly List<Widget> below = [];
    bool isEnabled = true;
    Vector3 rest = Vector3.One;
    bool dips;

    public bool IsEnabled
    {
        get => isEnabled;
        set
        {
            if (isEnabled == value) return;             // some ask in every frame

            isEnabled = value;
            if (Node) ShowEnabled();
        }
    }

    public string TapSound { get; set; } = "";
    public Action? Tapped { get; set; }
    public static Action<string>? PlaySound { get; set; }   // set by the game, which knows its volumes

    internal override void Entered()
    {
        var touch = Node.On();
        (touch.Dips, touch.Taps, touch.Refuses) = (Press, Tap, () => !isEnabled);
        if (!isEnabled) ShowEnabled();
    }

    void Press(bool down)
    {
        int rising = Tween.Count(Node, Movement);
        if (down) dips = Tween.Count(Node, kind: "Scale") == rising;        // one that still grows to its size goes on growing
        if (dips)
        {
            if (down && rising == 0) rest = Node.Scale;
            Tween.Stop(Node, Movement);
            if (down) Node.Scale = rest * Dip;  // at once, so that even the quickest tap is felt
            else Tween.Scale(Node, rest, RiseSeconds).With(Ease.OutBack).Named(Movement).InRealTime();
        }

        if (Node.Get<Image>() is not { } image) return;
        string look = image.PictureName;
        if (!down && look.EndsWith(PressedLook)) image.PictureName = look[..^PressedLook.Length];
        else if (down && Assets.Has<Picture>(look + PressedLook)) image.PictureName = look + PressedLook;
    }

    void Tap()
    {
        if (TapSound != "") PlaySound?.Invoke(TapSound);
        Tapped?.Invoke();
    }

    void ShowEnabled()
    {
        below.Clear();
        Node.AllBelow(below, hidden: true);
        foreach (var widget in below)
        {
            widget.Material.Saturation = isEnabled ? 1 : 0;
            if (widget is Label) widget.Redraw();           // its contour goes gray, too
        }
    }
}
