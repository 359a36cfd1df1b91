using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>What the game wants to tell the player later, while he looks at something else. It is told only as long as the program runs.</summary>
sealed class Pushes : IDisposable
{
    readonly Dictionary<string, Timer> waiting = [];    // by their tag; the last one counts

    public void Add(string tag, string title, string text, long seconds)
    {
        Cancel(tag);
        waiting[tag] = new(_ => App.Notify(title, text), null, TimeSpan.FromSeconds(seconds), Timeout.InfiniteTimeSpan);
    }

    public void Cancel(string tag)
    {
        if (waiting.Remove(tag, out var timer)) timer.Dispose();
    }

    public void Dispose() => CancelAll();

    public void CancelAll()
    {
        foreach (string tag in waiting.Keys.ToArray()) Cancel(tag);
    }
}
