using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

// What the player reads about it.
public sealed partial class Goal
{
    public string Text => GoalText.Fill(textKey, PrefabName, TargetCategory, TimesToComplete);
    public string HelpText => Errand is { } errand ? LanguageManager.GetText("Info/From/Place").With(LanguageManager.GetText(errand.Place)) : GoalText.MadeOf(PrefabName, GoalType, isHere: LevelID == "" || LevelID == Game.CurrentLevelID) ?? GoalText.Fill(helpKey, PrefabName, TargetCategory, TimesToComplete);
}

/// <summary>Puts into the text of a goal or task what it is about.</summary>
static class GoalText
{
    public static string Fill(string key, string thing, CategoryID category, int times)
    {
        if (key == "") return "";

        string text = LanguageManager.GetText(key).With(times);
        if (!text.Contains('{')) return text;

        var target = MatchObjectDefinition.GetDefinition(thing);
        if (target != null)
        {
            string tier = target.HasVisibleLevel ? $"{target.VisibleLevel}" : "?";
            text = text.Replace("{NAME}", target.Name).Replace("{PLURAL}", target.NamePlural).Replace("{Lvl}", LanguageManager.GetText("Script/ObjectLevelLabel_WithNumber").With(tier));
        }
        return text.Replace("{DNW}", LanguageManager.GetText("Script/Goal_DoesNotWork"))
            .Replace("{NAME4}", GetDefinitionNameByCategoryID(category))
            .Replace("{NAME5}", target?.ChainName ?? "")
            .Replace("{NEXT}", LevelManager.Instance.FirstToWin?.LevelBanner)
            .Replace("{STT}", LanguageManager.GetText("Goals/Help_SomeTimeTap"));
    }

    /// <summary>What to merge for a thing that is to be made, and where the first of it comes from. Null where no chain tells.</summary>
    /// <param name="isHere">Else nobody sees what gives it.</param>
    public static string? MadeOf(string thing, GameActionTypeID deed, bool isHere = true)
    {
        if (deed is not (GameActionTypeID.Create or GameActionTypeID.Have) || MatchObjectDefinition.GetDefinition(thing) is not { ChainObj: { } chain } target || chain.GetPreNotNullBegin(target) is not { } before) return null;

        if (isHere && Sources.SitesOf(target) > 0) return LanguageManager.GetText("Info/From/Site");
        if (before.MatchRecipe == null && Game.InDemonIsland) return null;

        string merge = LanguageManager.GetText("Goals/Help/MakeOf").Replace("{PLURAL}", before.NamePlural);
        if (!isHere) return merge;
        if (Ways.PartFor(target) is not { } first) return merge;

        string needed = first == before ? "" : LanguageManager.GetText("Info/First").With(first.Name) + " ";
        return $"{merge}\n{needed}{(Ways.HasThree(first) ? LanguageManager.GetText("Info/Three") : Sources.Tell(first) ?? Sources.TellWhereItWaits(first))}";
    }

    /// <summary>In one line, for whoever looks at a thing in the camp.</summary>
    public static string? WayTo(MatchObjectDefinition kind) => (MadeOf(kind.PrefabName, GameActionTypeID.Create) ?? Sources.Tell(kind) ?? Sources.TellWhereItWaits(kind))?.Replace('\n', ' ');

    /// <summary>The first kind of its category stands for all.</summary>
    static string GetDefinitionNameByCategoryID(CategoryID category) =>
        MatchObjectDefinition.CategoryObjects.GetValueOrDefault(category.ToString())?[0].Name ?? "";
}
