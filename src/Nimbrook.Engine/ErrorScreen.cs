using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>What is left when nothing else can be shown: a reason, and buttons that lead on. Made without any template.</summary>
static class ErrorScreen
{
    const float width = 960, height = 520, buttonWidth = 340, buttonHeight = 100, gap = 40;

    static readonly Color ink = new(0.36f, 0.2f, 0.14f), night = new(0.1f, 0.13f, 0.26f), contour = new(0.12f, 0.35f, 0.23f);
    static Node? shown;

    public static void Show(string reason, (string Label, Action Tapped)[] ways)
    {
        if (shown) shown.DestroyNow();

        var root = Node.Apart("Error screen");
        root.Position = new(0, -50_000, 0);                 // where no other camera looks
        root.OutlivesScenes = true;
        root.Add<UiRoot>();
        var camera = new Node("Camera", root).Add<Camera>();
        (camera.Order, camera.TakesTouches) = (1000, true);
        var panel = new Node("Panel", root);
        panel.Add<Panel>();

        Plate.OverAll(panel, night);
        Picture(panel, "Paper", "panel_parchment", default, new(width, height));
        Text(panel, reason, new(0, 70), new(width - 160, height - 260), 40, ink).Font = "Nunito";
        for (int i = 0; i < ways.Length; i++)
        {
            var at = new Vector2((i - (ways.Length - 1) / 2f) * (buttonWidth + gap), -150);
            var image = Picture(panel, ways[i].Label, "button_green", at, new(buttonWidth, buttonHeight));
            Text(image.Node, ways[i].Label, new(0, 5), new(buttonWidth - 50, buttonHeight - 30), 42, Color.White).Outline = contour;
            var tapped = ways[i].Tapped;
            image.Node.Add<Button>().Tapped = () =>
            {
                root.Destroy();
                tapped();
            };
        }
        shown = root;
        root.Attach(null);
    }

    static Image Picture(Node parent, string name, string picture, Vector2 at, Vector2 size)
    {
        var image = new Node(name, parent) { Position = new(at, 0) }.Add<Image>();
        (image.PictureName, image.Size) = (picture, size);
        return image;
    }

    static Label Text(Node parent, string text, Vector2 at, Vector2 size, float fontSize, Color color)
    {
        var label = new Node("Text", parent) { Position = new(at, 0) }.Add<Label>();
        (label.Markup, label.Text, label.Size, label.FontSize, label.Color) = (false, text, size, fontSize, color);
        return label;
    }
}
