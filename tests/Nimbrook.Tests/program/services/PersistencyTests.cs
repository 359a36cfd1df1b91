using CorvaneGames.Module.Services.GameBackend;
using Xunit;

namespace Nimbrook.Tests;

public class PersistencyTests
{
    /// <summary>A store behind the service: what it holds is written as "key=value", what it was told is told.</summary>
    sealed class Notes(params (string Key, object Value)[] entries) : IDataStoreAdapter
    {
        readonly Dictionary<object, object> values = entries.ToDictionary(static entry => (object)entry.Key, static entry => entry.Value);

        public int Flushed;
        public override string ToString() => string.Join(' ', values.Select(static entry => $"{entry.Key}={entry.Value}"));

        object IWDataStore.this[object key] { set => values[key] = value; }
        object? IRDataStore.this[object key, object? defaultValue] => values.GetValueOrDefault(key, defaultValue!);
        public bool HasKey(object key) => values.ContainsKey(key);
        public float GetFloat(object key, float def) => (float)values.GetValueOrDefault(key, def);
        public long GetLong(object key, long def) => (long)values.GetValueOrDefault(key, def);
        public int GetInt(object key, int def) => (int)values.GetValueOrDefault(key, def);
        public string GetString(object key, string def) => (string)values.GetValueOrDefault(key, def);
        public bool GetBool(object key, bool def) => (bool)values.GetValueOrDefault(key, def);
        public void SetFloat(object key, float value, bool flush) => Set(key, value, flush);
        public void SetLong(object key, long value, bool flush) => Set(key, value, flush);
        public void SetInt(object key, int value, bool flush) => Set(key, value, flush);
        public void SetString(object key, string value, bool flush) => Set(key, value, flush);
        public void SetBool(object key, bool value, bool flush) => Set(key, value, flush);
        public void Remove(object key) => values.Remove(key);
        public void DeleteAll() => values.Clear();
        public object[] GetKeys() => [.. values.Keys];
        public void PersistData() => Flushed++;

        void Set(object key, object value, bool flush)
        {
            values[key] = value;
            if (flush) Flushed++;
        }
    }

    [Fact]
    public void All_stores_hold_the_same()
    {
        Notes first = new(("level", 5), ("name", "Brook")), second = new(("level", 7));
        var service = new PersistencyService(first);
        service.SetInt("level", 6, flush: false);
        service.Awake();
        service.AddDatabase(second);
        Assert.Equal(("level=6 name=Brook", "level=6 name=Brook"), ($"{first}", $"{second}"));

        service.RemoveDatabase(second);
        service.DeleteAll();
        Assert.Equal(("", "level=6 name=Brook"), ($"{first}", $"{second}"));
        Assert.Empty(service.GetKeys());
    }

    [Fact]
    public void A_key_is_found_as_what_it_was_stored_and_gone_when_it_is_removed()
    {
        var store = new Notes();
        var service = new PersistencyService(store);
        var heard = new List<string>();
        service.AddListener("level", (key, value) => heard.Add($"{key}={value}"));
        service.SetInt("level", 5, flush: true);
        Assert.Equal((5, 0L, "none", 1), (service.GetInt("level", 0), service.GetLong("level", 0), service.GetString("level", "none"), store.Flushed));

        service.SetString("level", "five", flush: false);
        service["born"] = new DateTime(2026, 3, 7);
        Assert.Equal(["level=5", "level=five"], heard);
        Assert.Equal(["level", "level", "born"], service.GetKeys());

        service.Remove("level");
        Assert.Equal((false, 0), (service.HasKey("level"), service.GetInt("level", 0)));
        Assert.Equal("born=03/07/2026 00:00:00", store.ToString());
    }

    [Fact]
    public void The_backend_finds_what_the_service_read_when_it_awoke() => Fresh.Start(static () =>
    {
        Assert.Null(GameBackendServiceUtils.GetStoredDeviceID());
        ServiceLocator.Instance.LoadServices((typeof(IPersistencyService), new PersistencyService(new Notes(("gamesparksDeviceID", "d-1")))));
        Assert.Equal(("d-1", null), (GameBackendServiceUtils.GetStoredDeviceID(), GameBackendServiceUtils.GetGameSparksDeviceAuthPlayerID()));
    });
}
