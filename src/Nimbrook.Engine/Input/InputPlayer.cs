using System.Globalization;
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Plays touches and keys as a player would make them. What a step names is waited for until it can be touched.</summary>
sealed class InputPlayer
{
    const double longestWait = 10;

    readonly Dictionary<int, Vector2> fingers = [];
    readonly IEnumerator<bool> play;
    double shift;                                           // seconds by which waiting has delayed everything

    /// <param name="forgives">A step that can't be played is left out. Otherwise it is the last one.</param>
    public InputPlayer(IEnumerable<InputStep> steps, bool forgives = false) => play = Play(steps, forgives);

    /// <summary>Whether a line could not be played.</summary>
    public bool HasFailed { get; private set; }

    /// <summary>Called before each frame; false when all is done.</summary>
    public bool GoOn() => play.MoveNext();

    IEnumerator<bool> Play(IEnumerable<InputStep> steps, bool forgives)
    {
        double began = Time.RealNow;
        foreach (var step in steps)
        {
            double due = began + step.Time;
            double start = step.Verb == "move" ? due - step.Seconds : due;
            while (Time.RealNow < start + shift - Time.Tolerance) yield return true;

            var place = fingers.GetValueOrDefault(step.Finger);
            if (step.Verb is "down" or "tap" or "move" || step.Verb == "up" && step.Place != "")
            {
                double asked = Time.RealNow;
                string? mistake;
                while (!TryFind(step, out place, out mistake))
                {
                    if (Time.RealNow - asked > longestWait) mistake ??= $"{step.Place} could not be touched within {longestWait} s: {Places.WhyNot(step.Place)}";
                    if (mistake != null) break;
                    yield return true;
                }
                shift += Time.RealNow - asked;
                if (mistake != null)
                {
                    Fail(step, mistake);
                    if (forgives) continue;
                    yield break;
                }
            }

            switch (step.Verb)
            {
                case "down": Press(step.Finger, place); break;
                case "up": Say(InputKind.TouchUp, step.Finger, place); break;
                case "tap":
                    Press(step.Finger, place);
                    yield return true;
                    yield return true;
                    Say(InputKind.TouchUp, step.Finger, place);
                    break;
                case "move":
                    var from = fingers.GetValueOrDefault(step.Finger);
                    while (Time.RealNow < due + shift - Time.Tolerance)
                    {
                        double left = due + shift - Time.RealNow;
                        Say(InputKind.TouchMove, step.Finger, Vector2.Lerp(place, from, (float)Math.Clamp(left / step.Seconds, 0, 1)));
                        yield return true;
                    }
                    Say(InputKind.TouchMove, step.Finger, place);
                    yield return true;                          // seen there before it is lifted
                    break;
                case "key":
                    if (Enum.TryParse<Key>(step.Place, out var key))
                    {
                        Input.Play(new(InputKind.KeyDown, 0, default, key, null));
                        Input.Play(new(InputKind.KeyUp, 0, default, key, null));
                    }
                    else Fail(step, $"there is no key {step.Place}, only {string.Join(", ", Enum.GetNames<Key>())}");
                    break;
                case "type": Input.Play(new(InputKind.Text, 0, default, default, step.Place)); break;
                case "wheel":
                    if (float.TryParse(step.Place, CultureInfo.InvariantCulture, out float turn)) Input.Play(new(InputKind.Wheel, 0, new(0, turn), default, null));
                    else Fail(step, $"{step.Place} is no number");
                    break;
                case "shot":
                    Shots.Take(step.Place);
                    yield return true;                          // the picture is there before the next step
                    break;
                case "look":
                    foreach (string seen in Places.InSight()) Console.WriteLine(seen);
                    break;
            }
        }
    }

    /// <summary>There may be a mistake in the place itself. Then nobody has to wait for it.</summary>
    static bool TryFind(InputStep step, out Vector2 place, out string? mistake)
    {
        (place, mistake) = (default, null);
        try { return Places.TryFind(step.Place, needsTouch: step.Verb is "down" or "tap", out place); }
        catch (FormatException error) { mistake = $"{step.Place}: {error.Message}"; }
        return false;
    }

    void Press(int finger, Vector2 place)
    {
        if (finger == 0) Input.Play(new(InputKind.Hover, 0, place, default, null));   // the mouse, which has to get there
        Say(InputKind.TouchDown, finger, place);
    }

    void Say(InputKind kind, int finger, Vector2 place)
    {
        fingers[finger] = place;
        Input.Play(new(kind, finger, place, default, null));
    }

    void Fail(InputStep step, string what)
    {
        Log.Error($"Line {step.Line} of the input: {what}.");
        HasFailed = true;
    }
}
