using System.Globalization;
using System.Text;

namespace Nimbrook;

/// <summary>What a goods ship holds for one level.</summary>
public sealed class OwnedLevel
{
    public string levelId = "";
    public bool generated;   // a ball of this ship lies on that level's board
    public readonly OrderedDictionary<ShipCollectData, int> dataDict = [];

    public OwnedLevel(string levelId, bool generated, IEnumerable<ShipCollectData> dataList)
    {
        this.levelId = levelId;
        this.generated = generated;
        AddDataList(dataList);
    }

    public OwnedLevel(string text)
    {
        string[] parts = text.Split(';');
        if (parts.Length < 3) return;

        levelId = parts[0];
        generated = parts[1] == "y";
        for (int i = 2; i + 1 < parts.Length; i += 2)
        {
            var item = ShipCollectData.Read(parts[i]);
            if (!item.IsEmpty && int.TryParse(parts[i + 1], NumberStyles.Integer, CultureInfo.InvariantCulture, out int count) && count > 0) dataDict[item] = count;
        }
    }

    /// <summary>The older form.</summary>
    public OwnedLevel(Dictionary<string, object?> map)
    {
        if (map.Count < 2) return;

        levelId = map.GetValueOrDefault("1")?.ToString() ?? "";
        if (int.TryParse(map.GetValueOrDefault("2")?.ToString(), NumberStyles.Integer, CultureInfo.InvariantCulture, out int state)) generated = state > 0;
        else Log.Error("Parse Generated State Data Error");
        if (map.GetValueOrDefault("3") is List<object?> items) AddDataList(items.OfType<Dictionary<string, object?>>().Select(ShipCollectData.Read));
    }

    public bool HasData => dataDict.Count > 0;
    public int GetDataCount() => dataDict.Values.Sum();
    public List<ShipCollectData> GetDiffDataList() => [.. dataDict.Keys];
    public ShipCollectData GetOneData() => HasData ? dataDict.GetAt(0).Key : ShipCollectData.Empty;

    public void AddDataList(IEnumerable<ShipCollectData>? dataList)
    {
        foreach (var item in dataList ?? [])
            if (!item.IsEmpty) dataDict[item] = dataDict.GetValueOrDefault(item) + 1;
    }

    public void TakeAll(OwnedLevel other)
    {
        foreach (var (item, count) in other.dataDict) dataDict[item] = dataDict.GetValueOrDefault(item) + count;
        other.dataDict.Clear();
    }

    public void PopData(ShipCollectData scd)
    {
        if (scd.IsEmpty || !dataDict.TryGetValue(scd, out int count)) return;

        if (count > 1) dataDict[scd] = count - 1;
        else dataDict.Remove(scd);
    }

    /// <summary>Takes out all of that template, paid for or not, and says how many there were.</summary>
    public int RemoveData(string removePrefab)
    {
        var removed = dataDict.Where(entry => entry.Key.prefabName == removePrefab).ToArray();
        foreach (var (item, _) in removed) dataDict.Remove(item);
        return removed.Sum(static entry => entry.Value);
    }

    public OwnedLevel Copy()
    {
        var copy = new OwnedLevel(levelId, generated, []);
        foreach (var (item, count) in dataDict) copy.dataDict[item] = count;
        return copy;
    }

    public string GetDataDic()
    {
        var text = new StringBuilder($"{levelId};{(generated ? "y" : "n")};");
        foreach (var (item, count) in dataDict) text.Append(CultureInfo.InvariantCulture, $"{item.GetSaveData()};{count};");
        return text.ToString();
    }
}
