namespace Nimbrook;

// What the player reads about it.
public sealed partial class Goal
{
    public string Text => Fill(textKey);
    public string HelpText => Fill(helpKey);

    string Fill(string key)
    {
        if (key == "") return "";

        string text = LanguageManager.GetText(key, TimesToComplete);
        if (!text.Contains('{')) return text;

        var target = MatchObjectDefinition.GetDefinition(PrefabName);
        if (target != null)
        {
            string tier = target.HasVisibleLevel ? $"{target.VisibleLevel}" : "?";
            text = text.Replace("{NAME}", target.Name).Replace("{PLURAL}", target.NamePlural).Replace("{Lvl}", $"{LanguageManager.GetText("Script/ObjectLevelLabel")} {tier}");
        }
        return text.Replace("{#}", $"{TimesToComplete}")
            .Replace("{DNW}", LanguageManager.GetText("Script/Goal_DoesNotWork"))
            .Replace("{NAME4}", GetDefinitionNameByCategoryID())
            .Replace("{NAME5}", target?.ChainName ?? "")
            .Replace("{STT}", LanguageManager.GetText("Goals/Help_SomeTimeTap"));
    }

    /// <summary>The first kind of its category stands for all.</summary>
    string GetDefinitionNameByCategoryID() =>
        MatchObjectDefinition.CategoryObjects.GetValueOrDefault(TargetCategory.ToString())?[0].Name ?? "";
}
