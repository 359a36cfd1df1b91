namespace Nimbrook;

/// <summary>For developers: one line for every cheat, and for whatever hangs in the scenes. It slides down over the running game and shows its log.</summary>
public sealed partial class DeveloperConsole : Component
{
    const float xSizePercent = 0.9f, ySizePercent = 0.5f, transitionTime = 0.2f;
    const float lineHeight = 28, textFieldHeight = 48, Edge = 16, FontSize = 22;
    const int MostOutput = 2000, LongestLine = 150;
    const char ConsoleKey = '`';                        // is written when the console is closed with it

    static readonly Color night = new(0.07f, 0.09f, 0.14f, 0.9f), dusk = new(0.16f, 0.2f, 0.29f);
    static DeveloperConsole? instance;

    readonly List<string> consoleOutput = [], previousTextEntries = [];
    readonly Queue<string> logged = [];                 // by any thread, until the next frame
    readonly List<Label> lines = [];
    Node window = null!;
    TextField field = null!;
    Vector2 size;
    float displayAmount;                                // 0 hidden, 1 down
    int previousEntriesIndex, scrolled;                 // the second in lines from the end
    bool showing;

    public static void Toggle()
    {
        var console = instance.Alive() ?? Overlay.Create("Console").Add<DeveloperConsole>();
        console.Show(!console.showing);
    }

    protected override void OnCreated()
    {
        instance = this;
        var root = Node.Get<UiRoot>()!;
        size = new(root.Width * xSizePercent, root.Height * ySizePercent);
        var panel = new Node("Panel", Node);
        panel.Add<Panel>();
        window = new Node("Window", panel);
        PlateAt(window, default, size, night).Node.On();
        for (float y = -size.Y / 2 + textFieldHeight + Edge + lineHeight / 2; y < size.Y / 2 - lineHeight / 2; y += lineHeight) lines.Add(TextAt(window, new(0, y), new(size.X - 2 * Edge, lineHeight)));

        var input = PlateAt(window, new(0, (textFieldHeight - size.Y) / 2), new(size.X, textFieldHeight), dusk);
        TextAt(input.Node, default, new(size.X - 2 * Edge, textFieldHeight));
        field = input.Node.Add<TextField>();
        field.Changed = _ => Changed();
        field.Entered = Enter;
        field.GivenUp = _ => GiveUp();
        Log.Written += CopyLogOutout;
        PrintToConsole("Tab completes, the arrows choose. Cheats have names; Camera. shows what hangs there.");
    }

    protected override void OnDestroyed() => Log.Written -= CopyLogOutout;

    static Plate PlateAt(Node parent, Vector2 at, Vector2 size, Color color)
    {
        var plate = new Node("Plate", parent) { Position = new(at, 0) }.Add<Plate>();
        (plate.Size, plate.Color) = (size, color);
        return plate;
    }

    static Label TextAt(Node parent, Vector2 at, Vector2 size)
    {
        var label = new Node("Text", parent) { Position = new(at, 0) }.Add<Label>();
        (label.Markup, label.Font, label.FontSize, label.Size, label.Align, label.Overflow) = (false, "Nunito", FontSize, size, Align.Left, Overflow.Shrink);
        return label;
    }

    void Show(bool isShown)
    {
        showing = isShown;
        if (isShown) Node.IsOn = true;
        field.HasFocus = isShown;
        if (!isShown) CloseSuggestions();
    }

    protected override void OnFrame()
    {
        displayAmount = Math.Clamp(displayAmount + (showing ? 1 : -1) * Time.RealDelta / transitionTime, 0, 1);
        window.Position = new(0, Node.Get<UiRoot>()!.Height / 2 + size.Y * (0.5f - displayAmount), 0);
        TakeLogged();
        if (showing) TakeKeys();
        else if (displayAmount == 0) Node.IsOn = false;
    }

    void TakeKeys()
    {
        if (Input.Touches.Length == 0) field.HasFocus = true;       // also after a tap into the game
        if (Input.Wheel != 0) Scroll(Math.Sign(Input.Wheel) * 3);
        if (Input.WentDown(Key.Tab)) Complete();
        if (Input.WentDown(Key.Up) && !MoveSelection(-1)) GoBack(-1);
        if (Input.WentDown(Key.Down) && !MoveSelection(1)) GoBack(1);
    }

    void Changed()
    {
        string text = field.Text.Trim(ConsoleKey);
        if (text != field.Text) field.Text = text;
        previousEntriesIndex = previousTextEntries.Count;
        Suggest(text);
    }

    void GoBack(int step)
    {
        previousEntriesIndex = Math.Clamp(previousEntriesIndex + step, 0, previousTextEntries.Count);
        field.Text = previousEntriesIndex < previousTextEntries.Count ? previousTextEntries[previousEntriesIndex] : "";
    }

    void Enter(string text)
    {
        CloseSuggestions();
        field.Text = "";
        if (text.Trim() == "") return;

        if (previousTextEntries.Count == MostOutput) previousTextEntries.RemoveAt(0);
        previousTextEntries.Add(text);
        previousEntriesIndex = previousTextEntries.Count;
        PrintToConsole("> " + text);
        PrintToConsole(RunLine(text));
    }

    /// <summary>First the proposals go, then the console.</summary>
    void GiveUp()
    {
        if (found.Count > 0) CloseSuggestions();
        else Show(false);
    }

    // Output

    void CopyLogOutout(string text)
    {
        lock (logged)
        {
            logged.Enqueue(text);
            if (logged.Count > MostOutput) logged.Dequeue();
        }
    }

    void TakeLogged()
    {
        lock (logged)
            while (logged.TryDequeue(out string? text)) PrintToConsole("Log Output: " + text);
    }

    public void PrintToConsole(string text)
    {
        foreach (string line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries))
            foreach (char[] piece in line.Chunk(LongestLine)) consoleOutput.Add(new(piece));
        consoleOutput.RemoveRange(0, Math.Max(0, consoleOutput.Count - MostOutput));
        Scroll(0);
    }

    void Scroll(int by)
    {
        scrolled = by == 0 ? 0 : Math.Clamp(scrolled + by, 0, Math.Max(0, consoleOutput.Count - lines.Count));
        for (int i = 0; i < lines.Count; i++) lines[i].Text = consoleOutput.ElementAtOrDefault(consoleOutput.Count - 1 - scrolled - i) ?? "";
    }
}
