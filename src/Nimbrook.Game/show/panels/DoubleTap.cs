namespace Nimbrook;

/// <summary>Whoever taps twice means one thing: the second tap buys nothing more, and presses nothing that has come to its place.</summary>
sealed class DoubleTap
{
    const double Seconds = 0.5;

    double first = double.NegativeInfinity;

    /// <summary>The tap follows right after one that did something.</summary>
    public bool IsSecond => Time.RealNow - first < Seconds;

    public void NoteFirst() => first = Time.RealNow;
}
