using System.Security.Cryptography;
using System.Text;

namespace Nimbrook;

/// <summary>Fetches the pictures of offers and keeps them beside the saves, until nobody has wanted them for four days.</summary>
public sealed class CRMImageDownloader : SingletonClass<CRMImageDownloader>
{
    const string LastUsageKey = "crm_images_last_usages";
    const int MAX_ATTEMPT = 3, IMAGE_COOLDOWN_HOURS = 96;       // tried again so often
    const float Patience = 15;                          // real seconds

    readonly Dictionary<string, Task<Picture?>> textureCache = [];      // by address; who asks meanwhile waits for the same one
    readonly Dictionary<string, DateTime> lastUsages = QmJson.Deserialize<Dictionary<string, DateTime>>(LocalSaveManager.GetString(LastUsageKey, "{}")) ?? [];

    public CRMImageDownloader() => DeleteUnusedTextures();

    static string Folder => Path.Combine(App.DataFolder, "CRMImages");

    /// <summary>Null when there is none, or no way to it.</summary>
    public Task<Picture?> GetImage(string address)
    {
        if (GetImagePath(address) is not { } path) return Task.FromResult<Picture?>(null);

        lastUsages[address] = TimeC.Cn.Now;
        Keep();
        if (!textureCache.TryGetValue(address, out var picture) || picture is { IsCompleted: true, Result: null }) textureCache[address] = picture = Read(address, path);
        return picture;
    }

    /// <summary>Two addresses may end alike, so the whole of it makes the name. Null for what is no picture.</summary>
    internal static string? GetImagePath(string address) => Path.GetExtension(address).ToLowerInvariant() is var ending && ending is ".png" or ".jpg"
        ? Path.Combine(Folder, Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(address)))[..32] + ending) : null;

    static async Task<Picture?> Read(string address, string path)
    {
        if (!File.Exists(path) && !Save(path, await Download(address))) return null;
        if (Assets.ReadPicture(path) is { } picture) return picture;

        QmFileHandler.Delete(path);                     // half a file, or none
        return null;
    }

    static bool Save(string path, byte[]? data)
    {
        if (data == null) return false;

        Directory.CreateDirectory(Folder);
        return QmFileHandler.Write(path, data);
    }

    static async Task<byte[]?> Download(string address)
    {
        for (int attempt = 1; ; attempt++)
        {
            var answer = Web.Get(address);
            if (await Task.WhenAny(answer, GiveUp()) == answer && await answer is { } data) return data;

            Log.Warn($"the picture of an offer does not come: {address}");
            if (attempt > MAX_ATTEMPT) return null;

            await Wait.RealSeconds((attempt + 1) * (attempt + 1));
        }
    }

    static async Task GiveUp() => await Wait.RealSeconds(Patience);

    void DeleteUnusedTextures()
    {
        foreach (var (address, last) in lastUsages.ToArray())
        {
            if ((TimeC.Cn.Now - last).TotalHours <= IMAGE_COOLDOWN_HOURS) continue;

            if (GetImagePath(address) is { } path && File.Exists(path)) QmFileHandler.Delete(path);
            lastUsages.Remove(address);
        }
        Keep();
    }

    void Keep() => LocalSaveManager.SetString(LastUsageKey, QmJson.Serialize(lastUsages) ?? "{}");
}
