using System.Globalization;

namespace Nimbrook;

/// <summary>One object that waits in a goods ship. Two with the same values are counted together.</summary>
/// <param name="firstName">Of somebody who has lived on an islet; null for whoever has no name yet.</param>
public readonly record struct ShipCollectData(string prefabName, string shopBuildMenuItemDefSaveId, bool onTapCostPaid, string? firstName = null)
{
    public enum Keys { PrefabName = 1, BuildItemDefSaveId, OnTapCostPaid, FirstName }

    public static readonly ShipCollectData Empty = new("", "", false);

    public bool IsEmpty => string.IsNullOrEmpty(prefabName);

    /// <summary>A pack that is opened where it waited. Its name is the number under which it is sold.</summary>
    public bool IsPurchase => !IsEmpty && prefabName.All(char.IsAsciiDigit);

    public string GetSaveData() =>
        $"{(int)Keys.PrefabName},{prefabName},{(int)Keys.BuildItemDefSaveId},{shopBuildMenuItemDefSaveId},{(int)Keys.OnTapCostPaid},{(onTapCostPaid ? "y" : "n")}"
        + (firstName == null ? "" : $",{(int)Keys.FirstName},{Uri.EscapeDataString(firstName)}");

    public static ShipCollectData Read(string text)
    {
        var item = Empty;
        string[] parts = text.Split(',');
        for (int i = 0; i + 1 < parts.Length; i += 2)
            if (int.TryParse(parts[i], NumberStyles.Integer, CultureInfo.InvariantCulture, out int key))
                item = (Keys)key switch
                {
                    Keys.PrefabName => item with { prefabName = parts[i + 1] },
                    Keys.BuildItemDefSaveId => item with { shopBuildMenuItemDefSaveId = parts[i + 1] },
                    Keys.OnTapCostPaid => item with { onTapCostPaid = parts[i + 1] == "y" },
                    Keys.FirstName => item with { firstName = Uri.UnescapeDataString(parts[i + 1]) },
                    _ => item,
                };
        return item;
    }

    /// <summary>The older form.</summary>
    public static ShipCollectData Read(Dictionary<string, object?> map) =>
        new(map.GetValueOrDefault("1")?.ToString() ?? "", map.GetValueOrDefault("2")?.ToString() ?? "", map.GetValueOrDefault("3") is true);
}
