using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Things of one kind in rows, each above its name. A panel is opened by the game, behind the page.</summary>
sealed record GalleryPage(string Title, string[] Names, Vector2 Cell, Func<string, Node, Vector2> Create)
{
    const float Width = 1860, Height = 960, NameHeight = 26;
    const float UnitsOfInterface = 100;                 // for a unit of the world

    static readonly Vector2 thing = new(155, 160), widget = new(465, 320), picture = new(155, 137);

    // They are around every panel, or the game itself.
    static readonly string[] standing = ["start/", "hud/", "level/hud.txt", "gallery.txt"];

    public bool IsPanel => Names.Length == 0;

    /// <summary>But for panels.</summary>
    public static IEnumerable<GalleryPage> All()
    {
        foreach (var file in TemplateLibrary.Authored.Where(static address => !IsWhole(address)).GroupBy(FileOf).Where(IsShown).OrderBy(static file => file.Key, StringComparer.Ordinal))
        {
            var size = file.Key.StartsWith("styles/") ? widget : thing;
            foreach (var page in Pages(file.Key, [.. file], size, CreateTemplate)) yield return page;
            foreach (var page in Pages(file.Key + ", clips", [.. file.SelectMany(ClipsOf)], size, CreateClip)) yield return page;
        }
        foreach (var atlas in Assets.Atlases)
            foreach (var page in Pages(atlas.Address, [.. atlas.Pictures.Keys], picture, CreatePicture)) yield return page;
    }

    public static GalleryPage OfPanel(string address) => new(address, [], default, CreateTemplate);

    static string FileOf(string address) => TemplateLibrary.Source(address)!.File;
    static bool IsShown(IGrouping<string, string> file) => !Array.Exists(standing, file.Key.StartsWith);
    static bool IsWhole(string address) => address.StartsWith("Panels/") || address.Contains("UIPanel_");

    static IEnumerable<GalleryPage> Pages(string title, string[] names, Vector2 cell, Func<string, Node, Vector2> create) =>
        names.Chunk((int)(Width / cell.X) * (int)(Height / cell.Y)).Select(some => new GalleryPage(title, some, cell, create));

    public void Fill(Node page)
    {
        int columns = (int)(Width / Cell.X);
        for (int i = 0; i < Names.Length; i++)
        {
            var place = new Node(Names[i], page) { Position = new(-Width / 2 + Cell.X * (i % columns + 0.5f), Height / 2 - Cell.Y * (i / columns + 0.5f), 0) };
            var size = Create(Names[i], place);

            float fit = MathF.Min(1, MathF.Min((Cell.X - 16) / MathF.Max(size.X, 1), (Cell.Y - NameHeight - 16) / MathF.Max(size.Y, 1)));
            place.Children[0].Scale *= new Vector3(fit, fit, 1);
            var name = new Node("Name", place) { Position = new(0, -Cell.Y / 2 + NameHeight / 2, 0) }.Add<Label>();
            (name.Text, name.FontSize, name.Size, name.Font, name.Outline) = (Names[i], 15, new(Cell.X - 8, NameHeight), "Nunito", new(0.17f, 0.13f, 0.25f));
        }
    }

    static Vector2 CreateTemplate(string address, Node place)
    {
        var node = Assets.Get<Template>(address)!.Create(place);
        if (address.StartsWith("Styles/")) FillIn(node);
        if (node.Get<Widget>() is { } own) return own.Size;
        if (node.Below<Widget>(hidden: true)) return default;

        // A thing of the world: its pivot is on the ground.
        node.Scale *= new Vector3(UnitsOfInterface, UnitsOfInterface, 1);
        var size = node.Below<Sprite>() is { } sprite && sprite.Picture is { } picture ? picture.Size * new Vector2(node.Scale.X, node.Scale.Y) : default;
        node.Position = new(0, -size.Y / 4, 0);
        return size;
    }

    static IEnumerable<string> ClipsOf(string address) => TemplatePlanner.Plan(address) is { } plan ? NamesIn(plan).Distinct().Select(clip => $"{address} {clip}") : [];
    static IEnumerable<string> NamesIn(NodePlan plan) => plan.Clips.Select(static clip => clip.Name).Concat(plan.Below.SelectMany(NamesIn));

    /// <summary>One clip of a template, again and again.</summary>
    static Vector2 CreateClip(string name, Node place)
    {
        var (address, clip) = (name[..name.LastIndexOf(' ')], name[(name.LastIndexOf(' ') + 1)..]);
        var size = CreateTemplate(address, place);
        var clips = new List<Clips>();
        place.AllBelow(clips);
        foreach (var one in clips) one.Play(clip, loop: true);
        return size;
    }

    /// <summary>Styles get their words and pictures from those who use them.</summary>
    static void FillIn(Node node)
    {
        var widgets = new List<Widget>();
        node.AllBelow(widgets, hidden: true);
        foreach (var widget in widgets)
            if (widget is Label { Text: "", Term: "" } label) label.Text = label.Node.Name == "Text" ? "Sample" : "Sample 123";
            else if (widget is Image { PictureName: "" } image) image.PictureName = "icon_gift";
    }

    static Vector2 CreatePicture(string name, Node place)
    {
        var image = new Node(name, place) { Position = new(0, NameHeight / 2, 0) }.Add<Image>();
        image.PictureName = name;
        if (image.Size.Y < 12) image.Size *= UnitsOfInterface;
        return image.Size;
    }
}
