namespace Nimbrook.Engine;

/// <summary>Keeps what the SDK says on any thread until the next frame begins.</summary>
sealed class SdkMessages
{
    readonly Lock gate = new();
    List<(string Name, string Text)> arrived = [], taken = [];
    Platform.INativeSdk? source;

    public void ListenTo(Platform.INativeSdk? sdk)
    {
        if (source != null) source.Message -= Add;
        source = sdk;
        if (source != null) source.Message += Add;
    }

    /// <summary>In the order in which they came. The list is used again by the next call.</summary>
    public List<(string Name, string Text)> Take()
    {
        taken.Clear();
        lock (gate) (arrived, taken) = (taken, arrived);
        return taken;
    }

    void Add(string name, string text)
    {
        lock (gate) arrived.Add((name, text));
    }
}
