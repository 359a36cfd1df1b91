using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>A small value that outlives the program. Features keep theirs beside their own tests.</summary>
/// <param name="Stored">Its key and what is then in the store.</param>
/// <param name="Ask">Asked after a restart.</param>
sealed record KeptValue(Action Change, string Stored, Func<object> Ask, object Expected)
{
    public static void Write(string path, KeptValue[] values)
    {
        using var store = new JournalStore(path);
        App.Settings = store;
        foreach (var value in values) value.Change();
    }

    public static void Read(string path, KeptValue[] values)
    {
        using var store = new JournalStore(path);
        App.Settings = store;
        foreach (var value in values)
        {
            string key = value.Stored.Split('=')[0];
            Assert.Equal(value.Stored, $"{key}={(store.TypeOf(key) == StoredType.Int ? store.GetInt(key, 0) : store.GetText(key, ""))}");
            Assert.Equal(value.Expected, value.Ask());
        }
    }
}
