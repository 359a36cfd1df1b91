using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>What a channel counts of a player's deeds, by names that are its own.</summary>
sealed class Achievements(ISettingsStore store)
{
    const string Names = "achievements", Steps = "achievement ", Reached = "achievement reached ";

    string[] Known => store.GetText(Names, "").Split('\n', StringSplitOptions.RemoveEmptyEntries);

    public void AddSteps(string id, int steps) => SetSteps(id, store.GetInt(Steps + id, 0) + steps);
    public void SetSteps(string id, int steps) => Note(id, Steps, steps);
    public void Reach(string id) => Note(id, Reached, 1);

    void Note(string id, string what, int value) => store.Transaction(() =>
    {
        store.Set(Names, string.Join('\n', Known.Union([id])));
        store.Set(what + id, value);
    });

    /// <summary>A line each, for developers.</summary>
    public string Tell() => string.Join('\n', Known.Select(id => $"{id}: {(store.GetInt(Reached + id, 0) == 1 ? "reached" : $"{store.GetInt(Steps + id, 0)} so far")}"));
}
