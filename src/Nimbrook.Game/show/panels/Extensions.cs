namespace Nimbrook;

/// <summary>For things and words that are shown on panels.</summary>
public static partial class Extensions
{
    /// <summary>Where icons are that belong to no object.</summary>
    const string Icons = "Icons/";

    static void Rest(WidgetTween tweener, bool forward)
    {
        tweener.Play(forward);
        tweener.Finish();
        tweener.Reset();
    }

    /// <summary>The template of the icon for a word of a sheet.</summary>
    public static string GetPrefabName(this string s)
    {
        string name = UIHelper.GetPrefabNameByString(s) ?? "";
        if (MatchObjectDefinition.TryGetValue(name, out _)) return name;

        if (name == "") Log.Error("GetPrefabName s is Null!");
        return Icons + name;
    }
}
