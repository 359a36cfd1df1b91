namespace Nimbrook;

// What could be meant, below the line.
public sealed partial class DeveloperConsole
{
    const int MostNames = 10;                           // of each list at once
    const float SecondsBetweenLooks = 5;                // at the scenes
    static readonly Vector2 autocompleteBox = new(420, 34);
    static readonly Color autocompleteSelectedColor = new(0.2f, 0.55f, 0.3f);

    readonly List<(string Title, List<string> Names)> found = [];
    List<string> gameObjectNames = [];
    double nextLook;
    int autocompleteIndex;                              // through all lists
    Node? boxes;

    void Suggest(string text)
    {
        found.Clear();
        autocompleteIndex = 0;
        if (text.StartsWith(Print, StringComparison.OrdinalIgnoreCase)) text = text[Print.Length..];
        string[] parts = text.Split('.');
        if (text != "" && !text.Contains(' '))
            switch (parts)
            {
                case [var name]:
                    FindAllGameObjects();
                    Add("Commands", Cheats.All.Select(static cheat => cheat.Name), name);
                    Add("GameObjects", gameObjectNames, name);
                    break;
                case [var node, var name]: Add("Components", SceneMembers.On(node).Select(static component => component.GetType().Name), name); break;
                case [var node, var type, var name] when SceneMembers.Find(node, type) is { } component:
                    Add("Methods", SceneMembers.MethodsOf(component).Select(static method => method.Name), name);
                    Add("Fields & Properties", SceneMembers.ValuesOf(component).Select(static value => value.Name), name);
                    break;
            }
        ShowBoxes();

        void Add(string title, IEnumerable<string> names, string begin)
        {
            List<string> fitting = [.. names.Where(name => name.StartsWith(begin, StringComparison.OrdinalIgnoreCase)).Distinct().Order(StringComparer.OrdinalIgnoreCase)];
            if (fitting.Count > 0) found.Add((title, fitting));
        }
    }

    /// <summary>There are thousands, so they are only looked for while somebody writes.</summary>
    void FindAllGameObjects()
    {
        if (Time.RealNow < nextLook) return;

        nextLook = Time.RealNow + SecondsBetweenLooks;
        gameObjectNames = [.. SceneMembers.Nodes.Select(static node => node.Name).Where(static name => !name.Contains(' ')).Distinct()];
    }

    void CloseSuggestions()
    {
        found.Clear();
        ShowBoxes();
    }

    bool MoveSelection(int step)
    {
        if (found.Count == 0) return false;

        autocompleteIndex = Math.Clamp(autocompleteIndex + step, 0, found.Sum(static list => list.Names.Count) - 1);
        ShowBoxes();
        return true;
    }

    void Complete()
    {
        if (found.Count > 0) Complete(found.SelectMany(static list => list.Names).ElementAt(autocompleteIndex));
    }

    void Complete(string name)
    {
        int begin = Math.Max(field.Text.LastIndexOf('.'), field.Text.LastIndexOf(' ')) + 1;
        field.Text = field.Text[..begin] + name;
        field.HasFocus = true;
        CloseSuggestions();
    }

    void ShowBoxes()
    {
        if (boxes.Alive() is { } old)
        {
            old.IsOn = false;
            old.Destroy();
        }
        boxes = new Node("Suggestions", window);
        int before = 0;
        for (int i = 0; i < found.Count; i++)
        {
            var (title, names) = found[i];
            int chosen = autocompleteIndex - before, first = Math.Clamp(chosen - MostNames + 1, 0, Math.Max(0, names.Count - MostNames));
            Box(i, 0, $"{title} ({names.Count})", dusk);
            for (int line = 0; line < Math.Min(MostNames, names.Count); line++)
            {
                string name = names[first + line];
                Box(i, line + 1, name, first + line == chosen ? autocompleteSelectedColor : night).On().Tapped = _ => Complete(name);
            }
            before += names.Count;
        }
    }

    Node Box(int column, int line, string text, Color color)
    {
        var at = new Vector2(-size.X / 2 + (column + 0.5f) * autocompleteBox.X + column * Edge, -size.Y / 2 - (line + 0.5f) * autocompleteBox.Y);
        var plate = PlateAt(boxes!, at, autocompleteBox, color).Node;
        TextAt(plate, default, autocompleteBox - new Vector2(Edge, 0)).Text = text;
        return plate;
    }
}
