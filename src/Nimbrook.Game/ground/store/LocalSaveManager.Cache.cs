namespace Nimbrook;

public static partial class LocalSaveManager
{
    /// <summary>A stored value. Its text may still have to be made, so whoever skips a key should not look at it.</summary>
    public sealed record SaveStruct(string Key, SaveValueType Type)
    {
        public string StringValue => GetString(Key, "");
        public int IntValue => App.Settings.GetInt(Key, 0);
        public float FloatValue => App.Settings.GetFloat(Key, 0);
    }

    /// <summary>All keys that may leave this device.</summary>
    public static Dictionary<string, SaveStruct> GetCacheDict()
    {
        var cache = new Dictionary<string, SaveStruct>();
        foreach (var (key, type) in App.Settings.Entries())
            if (!OnlyLocal.Owns(key)) cache[key] = new SaveStruct(key, (SaveValueType)type);
        return cache;
    }
}
