/*
 * Turns strokes and touches into edits of the line. Take hands a frame's strokes to Write, which
 * inserts text, sends other keys to Edit, and lets Enter or Escape end the writing through Leave.
 * Press must come before the first PointAt of a press, for it sets the flag that tells placing the
 * caret from selecting. TellChange redraws and calls Changed only if the text differs from what
 * was last told.
 */
using System.Numerics;

namespace Nimbrook.Engine;

// What keys and fingers do to the text.
public sealed partial class TextField
{
    const float SecondPressSeconds = 0.3f;

    bool isFirstPoint;                                      // of a press; the others select
    double lastPress;

    /// <summary>The keys since the last frame, before the game hears of them. A handler that fails does not take the frame with it.</summary>
    internal void Take(ReadOnlySpan<Stroke> strokes)
    {
        try { Write(strokes); }
        catch (Exception error) { Log.Error(error, $"writing in {Node.Name}"); }
    }

    void Write(ReadOnlySpan<Stroke> strokes)
    {
        // A touch that begins elsewhere takes the focus first, so the strokes of the same frame
        // are no longer written.
        foreach (var touch in Input.Touches)
            if (touch.Phase == TouchPhase.Began && Ui.Pressed(touch.Finger) != Node) HasFocus = false;

        string before = Text;
        foreach (var stroke in strokes)
        {
            // Enter or Escape takes the focus in mid-loop; what was typed after it is dropped.
            if (!HasFocus) break;
            if (stroke.Text != "") line.Insert(stroke.Text);
            else if (stroke.Key is not (Key.Up or Key.Down or Key.Shift or Key.Control or Key.Console or Key.Desk or Key.Tab))
            {
                Input.Use(stroke.Key);
                if (stroke.Key is Key.Enter or Key.Escape) Leave(ref before, isEntered: stroke.Key == Key.Enter);
                else Edit(stroke);
            }
        }
        if (strokes.Length > 0) TellChange(ref before);
    }

    void Leave(ref string before, bool isEntered)
    {
        // Changed is heard before Entered or GivenUp. As before is updated by reference, the call
        // at the end of Write does not tell the same change twice.
        TellChange(ref before);
        HasFocus = false;
        (isEntered ? Entered : GivenUp)?.Invoke(Text);
    }

    void TellChange(ref string before)
    {
        Show();
        since = Time.RealNow;
        // Compares across the strokes, not one by one: a letter typed and removed in the same
        // frame raises nothing.
        if (Text == before) return;

        before = Text;
        Changed?.Invoke(Text);
    }

    void Edit(Stroke stroke)
    {
        // Without Shift an arrow key drops the selection at its own side: with 2 to 5 selected,
        // Left goes to 2 and Right to 5, not one sign further.
        bool isSelected = line.From != line.To, collapses = isSelected && !stroke.Shift;
        int before = stroke.Control ? line.WordBefore(line.Caret) : line.Before(line.Caret);
        int after = stroke.Control ? line.WordAfter(line.Caret) : line.After(line.Caret);
        switch (stroke.Key)
        {
            case Key.Left: line.MoveTo(collapses ? line.From : before, stroke.Shift); break;
            case Key.Right: line.MoveTo(collapses ? line.To : after, stroke.Shift); break;
            case Key.Home: line.MoveTo(0, stroke.Shift); break;
            case Key.End: line.MoveTo(Text.Length, stroke.Shift); break;
            case Key.Backspace: line.RemoveTo(before); break;
            case Key.Delete: line.RemoveTo(after); break;
            // Letters get here only from strokes without text; those with text were inserted by
            // Write.
            case Key.A: line.Select(0, Text.Length); break;
            case Key.C when isSelected: App.Backend.Clipboard = line.Selected; break;
            case Key.X when isSelected:
                App.Backend.Clipboard = line.Selected;
                line.RemoveTo(line.Caret);
                break;
            case Key.V: line.Insert(App.Backend.Clipboard); break;
        }
    }

    void Press(bool isDown)
    {
        if (!isDown) return;

        HasFocus = isFirstPoint = true;
    }

    /// <summary>Puts the caret there and selects as far as the finger goes; the second of two quick presses selects the word.</summary>
    void PointAt(Vector2 world)
    {
        int place = NearestTo(label!.Node.FromWorld(new(world, label.Node.WorldPosition.Z)).X);
        bool isSecond = isFirstPoint && Time.RealNow - lastPress < SecondPressSeconds;
        // Looks back from one sign further on, so that a press at the very start of a word starts
        // from inside it and not from its edge.
        if (isSecond) line.Select(line.WordBefore(line.After(place)), line.WordAfter(place));
        else line.MoveTo(place, select: !isFirstPoint || Input.IsDown(Key.Shift));
        // Only the first point counts as a press, so dragging does not shift the time that the
        // next press is measured against.
        if (isFirstPoint) lastPress = Time.RealNow;
        isFirstPoint = false;
        since = Time.RealNow;
        ShowCaret();
    }

    int NearestTo(float x)
    {
        int nearest = 0;
        // Walks by After, so only whole steps of the line can be chosen, and ends at exactly
        // Text.Length; empty text gives 0 at once. Ties go to the later place: between signs at 10
        // and 20, an x of 15 picks the one at 20.
        for (int place = 0; ; place = line.After(place))
        {
            if (MathF.Abs(label!.PlaceOf(place).X - x) <= MathF.Abs(label.PlaceOf(nearest).X - x)) nearest = place;
            if (place == Text.Length) return nearest;
        }
    }
}
