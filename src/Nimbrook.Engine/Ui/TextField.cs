using System.Globalization;
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A line that the player types into the first label below. It listens from a tap on it until Enter, Escape or a tap elsewhere.</summary>
public sealed class TextField : Component
{
    const float HintAlpha = 0.5f, BlinkSeconds = 1;

    static TextField? listening;
    string text = "", hint = "";
    Label? label;
    Caret? caret;
    Color ink;
    double since;

    public string Text { get => text; set { text = value; Show(); } }
    public string Hint { get => hint; set { hint = value; Show(); } }      // seen while there is no text; with "@" a term
    public int MaxLength { get; set; }                                      // in characters as the player sees them; 0: any
    public Action<string>? Changed { get; set; }                            // by the player
    public new Action<string>? Entered { get; set; }

    bool IsListening => listening == this;

    protected override void OnShown()
    {
        label = Node.Below<Label>(hidden: true);
        if (label == null) return;

        label!.Markup = false;
        ink = label.Color;
        Node.On().Taps = Listen;
        Show();
    }

    protected override void OnHidden() => StopListening();

    void Listen()
    {
        if (label == null || IsListening) return;

        if (listening) listening!.StopListening();
        listening = this;
        since = Time.RealNow;
        caret = new Node("Caret", label!.Node).Add<Caret>();
        App.Backend.TakeText(true, label.Bounds);
        Show();
    }

    void StopListening()
    {
        if (!IsListening) return;

        listening = null;
        caret.Alive()?.Node.Destroy();
        App.Backend.TakeText(false, default);
        Show();
    }

    protected override void OnFrame()
    {
        if (!IsListening) return;

        string typed = text;
        if (Input.WentDown(Key.Backspace) && typed != "") typed = Shortened(typed, Length(typed) - 1);
        typed += Input.Typed;
        if (MaxLength > 0 && Length(typed) > MaxLength) typed = Shortened(typed, MaxLength);
        if (typed != text)
        {
            Text = typed;
            since = Time.RealNow;
            Changed?.Invoke(text);
        }
        if (caret) caret!.Alpha = (Time.RealNow - since) % BlinkSeconds < BlinkSeconds / 2 ? 1 : 0;

        if (Input.WentDown(Key.Enter))
        {
            StopListening();
            Entered?.Invoke(text);
        }
        else if (Input.WentDown(Key.Escape) || Input.Touches.Length > 0 && Input.Touches[0].Phase == TouchPhase.Began && Ui.Pressed() != Node) StopListening();
    }

    void Show()
    {
        if (!label) return;

        bool isHint = text == "" && !IsListening;
        if (isHint && hint.StartsWith('@')) label!.Term = hint[1..];
        else label!.Text = isHint ? hint : text;
        label.Color = isHint ? ink with { A = ink.A * HintAlpha } : ink;
        if (caret && IsListening) caret!.StandAt(label);
    }

    static int Length(string text) => new StringInfo(text).LengthInTextElements;
    static string Shortened(string text, int length) => length > 0 ? new StringInfo(text).SubstringByTextElements(0, length) : "";

    /// <summary>The blinking line behind the last letter.</summary>
    sealed class Caret : Widget
    {
        public void StandAt(Label label)
        {
            var end = label.LastLetter;
            Node.Position = new(end.X + label.FontSize * 0.05f, end.Y + label.FontSize * 0.35f, 0);
            Size = new(label.FontSize * 0.08f, label.FontSize);
            Color = label.Color;
        }

        internal override void Build(QuadList quads) => quads.Add(Area.Left, Area.Bottom, Area.Right, Area.Top, Color.White);
    }
}
