namespace Nimbrook;

/// <summary>Who listens to something that is told in the middle of the game. Each is told through <see cref="Log.Failure"/> what he did wrong, and keeps neither the others nor the game from going on.</summary>
public sealed class Listeners<T> where T : Delegate
{
    /// <summary>In the order in which they came. Who comes or goes while they are told changes the next time.</summary>
    public T[] All { get; private set; } = [];

    public void Add(T? listener)
    {
        if (listener != null) All = [.. All, listener];
    }

    public void Remove(T? listener)
    {
        int place = Array.LastIndexOf(All, listener);
        if (place >= 0) All = [.. All[..place], .. All[(place + 1)..]];
    }
}
