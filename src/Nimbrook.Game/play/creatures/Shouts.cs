namespace Nimbrook;

public enum ShoutCategoryID { EnemyAppear, UserDirect, BattleCry, Hi, Hatched }

/// <summary>The speech bubbles. Their templates have these names.</summary>
public enum ShoutPrefabID { FloatingTextPro_ShoutRed, FloatingTextPro_ShoutYelloPurple }

/// <summary>What creatures and enemies call out.</summary>
public static class Shouts
{
    const float SecondsOfSpeech = 2.4f;

    static readonly Vector3 besideHead = new(0.34f, -0.1f, -1);

    static readonly Dictionary<ShoutCategoryID, List<string>> ShoutSets = [];

    public static void LoadShouts()
    {
        ShoutSets.Clear();
        foreach (var row in new ExcelTextDatabase().InitByResources("Shouts").Rows)
            if (row.Cell("Category") is { HasValue: true } category)
            {
                var id = category.Enum<ShoutCategoryID>();
                if (!ShoutSets.TryGetValue(id, out var keys)) ShoutSets[id] = keys = [];
                keys.Add(row.Cell("Loc Key").String);
            }
    }

    /// <summary>A joke is told again when most of the others have had their turn: what was said last stands at the end, and only the first are drawn.</summary>
    public static void Shout(ShoutCategoryID category, ShoutPrefabID bubble, DrawnObject above)
    {
        if (ShoutSets.GetValueOrDefault(category) is not { } keys)
        {
            Log.Error($"there are no shouts for {category}");
            return;
        }
        string key = Globals.RandomElement(keys[..(1 + (keys.Count - 1) / 3)])!;
        foreach (var said in ShoutSets.Values)
            if (said.Remove(key)) said.Add(key);
        Shout(LanguageManager.GetText(key), bubble, above);
    }

    public static void Shout(string text, ShoutPrefabID bubble, DrawnObject above)
    {
        if (PrefabDB.Find(bubble.ToString()) is not { } template || above.m_localPositionAnimTarget is not { } moved) return;

        above.ObjectLabel.Alive()?.ShowAfter(SecondsOfSpeech);      // there it would lie below the bubble
        FloatingText.CreateOverheadSpeech(text, template, above.PositionTopCenter + besideHead, moved);
    }
}
