using System.Globalization;

namespace Nimbrook;

// How often each kind has opened today. A new day deletes the key.
public sealed partial class AutoPanelC
{
    static readonly int[] maxTimes = [1, 1, 2, 1, 1, 2, 2, 2, 2, 1, 1, 2, 1, 1, 1, 1, 1];

    public bool CanShowToday(OpenTimesKey from) => GetOpenTimes(from) < maxTimes[(int)from];
    public int GetOpenTimes(OpenTimesKey from) => Today().GetValueOrDefault(from);

    public void AddOpenTimes(OpenTimesKey from)
    {
        var today = Today();
        today[from] = today.GetValueOrDefault(from) + 1;
        LocalSaveManager.SetString(Consts.CKey_AutoOpenTimes, string.Concat(today.Select(static kind => string.Create(CultureInfo.InvariantCulture, $"{(int)kind.Key},{kind.Value},"))));
    }

    /// <summary>Kind and count in turn, each followed by a comma.</summary>
    static Dictionary<OpenTimesKey, int> Today()
    {
        int[] numbers = [.. LocalSaveManager.GetString(Consts.CKey_AutoOpenTimes, "").Split(',').Select(static piece => int.TryParse(piece, CultureInfo.InvariantCulture, out int number) ? number : 0)];
        var today = new Dictionary<OpenTimesKey, int>();
        for (int i = 0; i + 1 < numbers.Length; i += 2) today[(OpenTimesKey)numbers[i]] = numbers[i + 1];
        return today;
    }
}
