namespace Nimbrook;

public static partial class Features
{
    static Feature Merging() => new()
    {
        Tables = [new("merges", MatchRecipe.LoadRecipes, Reports: LoadScriptID.MatchRecipes)],
    };
}
