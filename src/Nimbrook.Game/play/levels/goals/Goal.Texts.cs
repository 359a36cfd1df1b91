namespace Nimbrook;

// What the player reads about it.
public sealed partial class Goal
{
    public string Text => GoalText.Fill(textKey, PrefabName, TargetCategory, TimesToComplete);
    public string HelpText => GoalText.MadeOf(PrefabName, GoalType) ?? GoalText.Fill(helpKey, PrefabName, TargetCategory, TimesToComplete);
}

/// <summary>Puts into the text of a goal or task what it is about.</summary>
static class GoalText
{
    public static string Fill(string key, string thing, CategoryID category, int times)
    {
        if (key == "") return "";

        string text = LanguageManager.GetText(key, times);
        if (!text.Contains('{')) return text;

        var target = MatchObjectDefinition.GetDefinition(thing);
        if (target != null)
        {
            string tier = target.HasVisibleLevel ? $"{target.VisibleLevel}" : "?";
            text = text.Replace("{NAME}", target.Name).Replace("{PLURAL}", target.NamePlural).Replace("{Lvl}", LanguageManager.GetText("Script/ObjectLevelLabel_WithNumber").With(tier));
        }
        return text.Replace("{#}", $"{times}")
            .Replace("{DNW}", LanguageManager.GetText("Script/Goal_DoesNotWork"))
            .Replace("{NAME4}", GetDefinitionNameByCategoryID(category))
            .Replace("{NAME5}", target?.ChainName ?? "")
            .Replace("{STT}", LanguageManager.GetText("Goals/Help_SomeTimeTap"));
    }

    /// <summary>What to merge for a thing that is to be made. Null where no chain tells.</summary>
    public static string? MadeOf(string thing, GameActionTypeID deed) =>
        deed is GameActionTypeID.Create or GameActionTypeID.Have && MatchObjectDefinition.GetDefinition(thing) is { ChainObj: { } chain } target && chain.GetPreNotNullBegin(target) is { } before
            ? LanguageManager.GetText("Goals/Help/MakeOf").Replace("{PLURAL}", before.NamePlural) : null;

    /// <summary>The first kind of its category stands for all.</summary>
    static string GetDefinitionNameByCategoryID(CategoryID category) =>
        MatchObjectDefinition.CategoryObjects.GetValueOrDefault(category.ToString())?[0].Name ?? "";
}
