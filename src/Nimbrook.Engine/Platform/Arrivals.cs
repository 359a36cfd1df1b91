namespace Nimbrook.Engine;

/// <summary>Keeps what comes from outside the game, on any thread, until the next frame begins. It is delivered in the order in which it came.</summary>
static class Arrivals
{
    static readonly Lock gate = new();
    static List<Action> arrived = [], taken = [];

    public static void Add(Action news)
    {
        lock (gate) arrived.Add(news);
    }

    public static void Deliver()
    {
        lock (gate) (arrived, taken) = (taken, arrived);
        foreach (var news in taken)
            try { news(); }
            catch (Exception error) { Log.Failure(error, null, "what came from outside"); }
        taken.Clear();
    }
}
