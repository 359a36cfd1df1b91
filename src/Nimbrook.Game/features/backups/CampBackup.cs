using System.IO.Compression;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Nimbrook;

/// <summary>The whole camp as it was when the player kept it. What its card shows can be read by every version of the game.</summary>
sealed class CampBackup
{
    static readonly JsonSerializerOptions withFields = new() { IncludeFields = true };

    public int Number;                                  // the newest has the highest
    public string Version = "";                         // of the game that made it
    public DateTime Date;                               // UTC
    public int Glow, Stars, Coins, Gems;
    public string Packed = "";

    [JsonIgnore]
    public string Place = "";                           // where the services keep it

    [JsonIgnore]
    public bool IsFromNewerVersion => System.Version.TryParse(Version, out var theirs) && System.Version.TryParse(App.Version, out var ours) && theirs > ours;

    /// <summary>By the player's own clock.</summary>
    public string Day() => Date.ToLocalTime().ToString("yyyy-MM-dd HH:mm");

    /// <summary>Without what is packed.</summary>
    public static CampBackup OfNow() => new()
    {
        Version = App.Version, Date = Time.Utc, Glow = LocalDB.TryGetHomeDragonPower(), Stars = LevelDataManager.TotalStarsEarned, Coins = Currencies.Emblems, Gems = Currencies.Premium,
    };

    /// <summary>Null when it is none.</summary>
    public static CampBackup? Read(string place, string text)
    {
        try
        {
            var read = JsonSerializer.Deserialize<CampBackup>(text, withFields);
            read?.Place = place;
            return read;
        }
        catch (JsonException) { return null; }
    }

    public string Write() => JsonSerializer.Serialize(this, withFields);

    public void Pack(WholeSave save)
    {
        using var packed = new MemoryStream();
        using (var zip = new GZipStream(packed, CompressionLevel.Fastest)) JsonSerializer.Serialize(zip, save, withFields);
        Packed = Convert.ToBase64String(packed.ToArray());
    }

    /// <summary>Null when a single byte of it is wrong.</summary>
    public WholeSave? Unpack()
    {
        try
        {
            using var zip = new GZipStream(new MemoryStream(Convert.FromBase64String(Packed)), CompressionMode.Decompress);
            return JsonSerializer.Deserialize<WholeSave>(zip, withFields) is { Texts.Count: > 0 } save ? save : null;
        }
        catch (Exception error) when (error is FormatException or InvalidDataException or JsonException) { return null; }
    }
}
