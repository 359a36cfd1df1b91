using Nimbrook.Engine;

namespace Nimbrook.Tests;

/// <summary>Keeps a copy of itself and of the local backend after each transaction: what a program would find that was stopped there.</summary>
sealed class StoppableStore(string folder) : MemoryStore
{
    string latest = "";
    int copies;

    public bool IsCopying;

    /// <summary>What the player has whenever the place where he is is saved. It lies beside each copy as "camp".</summary>
    public Func<string>? Telling;
    string camp = "";

    protected override void Changed(string key, object? value)
    {
        if (Telling != null && key == QmSaveLoad.GetLevelFileName(Game.CurrentLevelID)) camp = Telling();
    }

    protected override void Begin(bool keepBefore)
    {
        if (depth == 0) Copy();                             // loose values before it are written by themselves
    }

    protected override void End() => Copy();

    void Copy()
    {
        if (!IsCopying) return;

        const string stamp = LocalSaveManager.DataCalibration.LocalKey_ToCalibration;    // changes each time
        string now = string.Join('\n', Entries().Where(static entry => entry.Key != stamp).Select(Line));
        if (now == latest) return;

        latest = now;
        string stop = Path.Combine(folder, $"stop {++copies:00}"), backend = Path.Combine(folder, "platform");
        Directory.CreateDirectory(stop);
        foreach (string file in Directory.GetFiles(backend, "*", SearchOption.AllDirectories))
        {
            if (Path.GetFileName(file) == "lock") continue;

            string copy = Path.Combine(stop, "platform", Path.GetRelativePath(backend, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        File.WriteAllText(Path.Combine(stop, "camp"), camp);
        File.WriteAllText(Path.Combine(stop, "clock"), $"{Time.Ahead}");
        File.WriteAllText(Path.Combine(stop, "store"), $"{now}\n{Line((stamp, StoredType.Text))}");
    }

    string Line((string Key, StoredType Type) entry) =>
        $"{entry.Key}\t{entry.Type}\t{(entry.Type == StoredType.Text ? GetText(entry.Key, "") : entry.Type == StoredType.Int ? (object)GetInt(entry.Key, 0) : GetFloat(entry.Key, 0))}";

    /// <summary>The clock of this moment, for tests in which hours pass.</summary>
    public static void SetClock(string stop) => Time.Ahead = TimeSpan.Parse(File.ReadAllText(Path.Combine(stop, "clock")));

    public static MemoryStore Read(string stop)
    {
        var store = new MemoryStore();
        foreach (string line in File.ReadLines(Path.Combine(stop, "store")))
            if (line.Split('\t') is [var key, var type, var value])
                if (type == nameof(StoredType.Text)) store.Set(key, value);
                else if (type == nameof(StoredType.Int)) store.Set(key, int.Parse(value));
                else store.Set(key, float.Parse(value));
        return store;
    }

    /// <summary>The same stops once more, as if all that was saved later were damaged here: the cloud copy still has it.</summary>
    public static string[] BehindTheCloud(string[] stops) => [.. stops.SkipLast(1).Select(stop =>
    {
        string behind = stop + " behind";
        Directory.CreateDirectory(Path.Combine(behind, "platform"));
        foreach (string file in Directory.GetFiles(Path.Combine(stops[^1], "platform"))) File.Copy(file, Path.Combine(behind, "platform", Path.GetFileName(file)));
        File.Copy(Path.Combine(stop, "store"), Path.Combine(behind, "store"));
        return behind;
    })];
}
