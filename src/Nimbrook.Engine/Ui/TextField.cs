namespace Nimbrook.Engine;

/// <summary>A line that the player writes on the first label below, as in any window: with the mouse, the usual keys and the clipboard.</summary>
/// <remarks>It has the keys from a touch on it until Enter, Escape or a touch elsewhere, and then says so.</remarks>
public sealed partial class TextField : Component
{
    const float HintAlpha = 0.5f;

    readonly EditedLine line = new();
    string hint = "";
    Label? label;
    Color ink;
    Overflow overflow;                                      // of the hint

    public string Text { get => line.Text; set { line.Replace(value); Show(); } }
    public string Hint { get => hint; set { hint = value; Show(); } }       // seen while there is no text; with "@" a term
    public int MaxLength { get => line.MaxLength; set => line.MaxLength = value; }   // in characters as the player sees them; 0: any
    public Action<string>? Changed { get; set; }                            // by the player
    public new Action<string>? Entered { get; set; }                        // with Enter
    public Action<string>? GivenUp { get; set; }                            // with Escape
    public Action<string>? FocusLost { get; set; }                          // however that came; before these two

    /// <summary>Whether the keys are for it. Only one field has them.</summary>
    public bool HasFocus
    {
        get => Listening == this;
        set
        {
            if (value == HasFocus || value && !label) return;
            if (value) Listen();
            else StopListening();
        }
    }

    /// <summary>Between which characters; without a selection both are the place of the caret.</summary>
    internal (int From, int To) Selection => (line.From, line.To);

    internal static TextField? Listening { get; private set; }

    /// <summary>What the player writes next takes the place of it all.</summary>
    public void SelectAll()
    {
        HasFocus = true;
        line.Select(0, Text.Length);
        if (HasFocus) ShowCaret();
    }

    protected override void OnShown()
    {
        label = Node.Below<Label>(hidden: true);
        if (!label) return;

        label!.Markup = false;
        (ink, overflow) = (label.Color, label.Overflow);
        (Node.On().Dips, Node.On().Follows) = (Press, PointAt);
        Show();
    }

    protected override void OnHidden()
    {
        HasFocus = false;
        if (label) (label!.Color, label.Overflow) = (ink, overflow);
    }

    protected override void OnFrame()
    {
        if (HasFocus) ShowCaret();
    }

    void Listen()
    {
        if (Listening) Listening!.StopListening();
        Listening = this;
        lastPress = double.NegativeInfinity;
        since = Time.RealNow;
        place = default;
        caret = new Node("Caret", label!.Node).Add<Bar>();
        Show();
    }

    void StopListening()
    {
        Listening = null;
        caret.Alive()?.Node.Destroy();
        if (label) label!.Selected = default;
        App.Backend.TakeText(false, default);
        Show();
        FocusLost?.Invoke(Text);
    }

    void Show()
    {
        if (!label || !Node.IsShown) return;                // it would take the pale ink of the hint for its own

        bool isHint = Text == "" && !HasFocus;
        if (isHint && hint.StartsWith('@')) label!.Term = hint[1..];
        else label!.Text = isHint ? hint : Text;
        label.Overflow = isHint ? overflow : Overflow.Scroll;
        label.Color = isHint ? ink with { A = ink.A * HintAlpha } : ink;
        if (HasFocus) ShowCaret();
        else label.Scrolled = 0;
    }
}
