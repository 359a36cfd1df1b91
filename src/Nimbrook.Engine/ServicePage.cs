using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>
/// A page of the platform's services, above everything. As long as it is open the game stands still as in the background. It is plain, unless it
/// is given pictures of the game. Places count from its middle.
/// </summary>
public sealed class ServicePage
{
    static readonly Color paper = new(1, 1, 1), ink = new(0.13f, 0.14f, 0.17f), mist = new(0.88f, 0.9f, 0.93f), shade = new(0, 0, 0, 0.55f);
    const float Pressed = 0.75f;                            // how bright a button is then

    static ServicePage? open;

    readonly Node root = Node.Apart("Service page"), panel;

    /// <summary>What Escape does.</summary>
    public Action? Back { get; set; }

    /// <summary>Called with the seconds since the frame before.</summary>
    public event Action<float>? Frame;

    public static bool IsOpen => open != null;

    /// <summary>There is only one at a time.</summary>
    /// <param name="frame">A picture, in place of plain paper.</param>
    public ServicePage(Vector2 size, string frame = "")
    {
        if (open != null) throw new InvalidOperationException("another page of the services is open");

        root.Position = new(0, 50_000, 0);                  // where no other camera looks
        root.OutlivesScenes = true;
        root.Add<UiRoot>();
        var camera = new Node("Camera", root).Add<Camera>();
        (camera.Order, camera.TakesTouches) = (900, true);  // below the screen of errors
        panel = new Node("Panel", root);
        panel.Add<Panel>();
        Engine.Plate.OverAll(panel, shade);
        if (frame == "") Plate("Paper", default, size, paper);
        else Stretched("Paper", frame, default, size);
        if (TextField.Listening.Alive() is { } field) field.HasFocus = false;
        root.Attach(null);
        open = this;
    }

    public Label Text(string text, Vector2 at, Vector2 size, float fontSize, Color? color = null)
    {
        var label = new Node("Text", panel) { Position = new(at, 0) }.Add<Label>();
        (label.Markup, label.Font, label.Text, label.Size, label.FontSize, label.Color) = (false, "Nunito", text, size, fontSize, color ?? ink);
        return label;
    }

    /// <summary>As large as fits.</summary>
    public Image Picture(string name, Vector2 at, Vector2 size)
    {
        var image = new Node(name, panel) { Position = new(at, 0) }.Add<Image>();
        image.PictureName = name;
        if (image.Size is { X: > 0 } whole) image.Size = whole * MathF.Min(size.X / whole.X, size.Y / whole.Y);
        return image;
    }

    public Node Button(string label, Vector2 at, Vector2 size, Color color, Action tapped)
    {
        var plate = Plate(label, at, size, color);
        var text = Text(label, at, size - new Vector2(40, 20), 38, Color.White);
        text.Node.Attach(plate.Node);
        var touch = plate.Node.On();
        touch.Pressed = (_, down) => plate.Color = down ? new(color.R * Pressed, color.G * Pressed, color.B * Pressed) : color;
        touch.Tapped = _ => tapped();
        return plate.Node;
    }

    /// <summary>In the look of the game.</summary>
    public Node Button(string label, Vector2 at, Vector2 size, string picture, Color outline, Action tapped)
    {
        var image = Stretched(label, picture, at, size);
        var text = Text(label, at, size - new Vector2(40, 20), 42, Color.White);
        (text.Font, text.Outline) = ("", outline);
        text.Node.Attach(image.Node);
        var touch = image.Node.On();
        touch.Pressed = (_, down) => image.Color = down ? new(Pressed, Pressed, Pressed) : Color.White;
        touch.Tapped = _ => tapped();
        return image.Node;
    }

    Image Stretched(string name, string picture, Vector2 at, Vector2 size)
    {
        var image = new Node(name, panel) { Position = new(at, 0) }.Add<Image>();
        (image.PictureName, image.Size) = (picture, size);
        return image;
    }

    /// <summary>A line to write on. It has the keys at once.</summary>
    public TextField Field(string hint, Vector2 at, Vector2 size)
    {
        var plate = Plate("Field", at, size, mist);
        var text = Text("", at, size - new Vector2(40, 10), 34);
        text.Align = Align.Left;
        text.Node.Attach(plate.Node);
        var field = plate.Node.Add<TextField>();
        (field.Hint, field.HasFocus) = (hint, true);
        field.GivenUp = _ => Back?.Invoke();
        return field;
    }

    Plate Plate(string name, Vector2 at, Vector2 size, Color color)
    {
        var plate = new Node(name, panel) { Position = new(at, 0) }.Add<Plate>();
        (plate.Size, plate.Color) = (size, color);
        return plate;
    }

    /// <summary>The game goes on with the next frame.</summary>
    public void Close()
    {
        if (open != this) return;

        open = null;
        root.IsOn = false;                                  // another page may follow before the game goes on
        root.Destroy();
    }

    internal static void Advance()
    {
        if (open is not { } page) return;

        if (Input.WentDown(Key.Escape)) page.Back?.Invoke();
        page.Frame?.Invoke(Time.RealDelta);
    }
}
